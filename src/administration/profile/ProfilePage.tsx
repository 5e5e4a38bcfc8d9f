import { lazyScreen } from "../../core/loading/lazyScreen";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { DevicesCard } from "./DevicesCard";

/** Each role fetches only its own part. */
const AvatarEditor = lazyScreen(
  async () => (await import("../../adventure/avatar/editor/AvatarEditor")).AvatarEditor,
);

const PracticeOverviewCard = lazyScreen(
  async () => (await import("../../adventure/practice/PracticeOverviewCard")).PracticeOverviewCard,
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
      {teachingStaffRoles.includes(role) && <PracticeOverviewCard />}
      <DevicesCard />
    </>
  );
}
