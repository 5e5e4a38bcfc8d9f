import { useSchool } from "./SchoolContext";

/** The pupil's name, if the user may know it. */
export function PupilName({ id }: { id: string }) {
  const { students, children } = useSchool().b;
  const pupil = [...students, ...children].find((one) => one.id === id);
  return <span translate={pupil ? "no" : undefined}>{pupil?.name ?? "Uczeń"}</span>;
}
