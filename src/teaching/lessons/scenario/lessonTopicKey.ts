/** Removes the number at the end of a ready set's id. What remains is the key of its topic. */
export const topicKeyFromSetId = (id: string): string => id.replace(/-\d+$/, "");

/** The key for finding the lesson plan of a ready set. */
export const lessonTopicKey = ({ id, topicId }: { id: string; topicId?: string }): string =>
  topicId || topicKeyFromSetId(id);
