/** The address of the lesson help page, with class, subject and topic if they are known. */
export function lessonHelpPath(
  wanted: Partial<Record<"classId" | "subject" | "topic", string>>,
): string {
  const query = new URLSearchParams(Object.entries(wanted).filter(([, value]) => value)).toString();
  return `/app/lekcje${query && `?${query}`}`;
}
