import { useSchool } from "./SchoolContext";

interface PupilNameProps {
  id: string;
  /** The pupils whom the response names; the bootstrap may lack them. */
  named?: readonly { id: string; name: string }[];
}

/** The pupil's name, if the user may know it. */
export function PupilName({ id, named = [] }: PupilNameProps) {
  const { students, children } = useSchool().b;
  const pupil = [...named, ...students, ...children].find((one) => one.id === id);
  return <span translate={pupil ? "no" : undefined}>{pupil?.name ?? "Uczeń"}</span>;
}
