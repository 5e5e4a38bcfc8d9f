/**
 * Finds the topic of a ready-made set of questions by the set's id: returns "mat-ulamki" for
 * "mat-ulamki-12".
 */
export const topicKeyFromSetId = (id: string): string => id.replace(/-\d+$/, "");

/** The key for finding the lesson plan that belongs to a set of questions. */
export const lessonTopicKey = ({ id, topicId }: { id: string; topicId?: string }): string =>
  topicId || topicKeyFromSetId(id);
