import { useSchool } from "./SchoolContext";

/** A pupil by name, as far as the user knows them. */
export function PupilName({ id }: { id: string }) {
  const { students, children } = useSchool().b;
  const pupil = [...students, ...children].find((one) => one.id === id);
  return <span translate={pupil ? "no" : undefined}>{pupil?.name ?? "Uczeń"}</span>;
}
