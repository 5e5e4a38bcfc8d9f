/** A grade as a teacher enters it. */
export const newGrade = {
  subject: "Matematyka",
  value: "5",
  category: "Aktywność",
  weight: 1,
  description: "Dobra praca",
  day: "2026-12-10",
};
