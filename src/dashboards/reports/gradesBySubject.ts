interface Grade {
  data: { subject: string; value: string };
}

interface SubjectGrades {
  subject: string;
  /** In the order of the list, as the subjects are by their first grade. */
  values: string[];
}

export function gradesBySubject(grades: readonly Grade[]): SubjectGrades[] {
  const bySubject = new Map<string, string[]>();
  for (const { data } of grades) {
    const values = bySubject.get(data.subject);
    if (values) values.push(data.value);
    else bySubject.set(data.subject, [data.value]);
  }
  return [...bySubject].map(([subject, values]) => ({ subject, values }));
}
