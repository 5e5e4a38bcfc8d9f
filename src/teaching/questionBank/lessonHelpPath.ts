/** The lesson library, at a class and at a topic where they are known. */
export function lessonHelpPath(wanted: { classId?: string; topic?: string }): string {
  const parameters = new URLSearchParams(Object.entries(wanted).filter(([, value]) => value));
  return parameters.size ? `/app/lekcje?${parameters}` : "/app/lekcje";
}
