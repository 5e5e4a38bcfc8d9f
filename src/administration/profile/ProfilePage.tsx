import { lazyScreen } from "../../core/loading/lazyScreen";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { DevicesCard } from "./DevicesCard";

/** Only pupils fetch the artwork. */
const AvatarEditor = lazyScreen(
  async () => (await import("../../adventure/avatar/editor/AvatarEditor")).AvatarEditor,
);

/** The user's own account. */
export function ProfilePage() {
  const { role } = useSchool().b.user;
  const isPupil = role === "STUDENT";
  return (
    <>
      <PageHead
        title={isPupil ? "Ja i mój świat" : "Mój profil"}
        text="Twoje konto i bezpieczny dostęp do szkoły."
      />
      {isPupil && <AvatarEditor />}
      <DevicesCard />
    </>
  );
}
