/** The id of a ready set is the key of its topic, a hyphen and a number. */
export const topicKeyFromSetId = (id: string): string => id.replace(/-\d+$/, "");

/** The key for finding the lesson plan of a ready set. */
export const lessonTopicKey = ({ id, topicId }: { id: string; topicId?: string }): string =>
  topicId || topicKeyFromSetId(id);
