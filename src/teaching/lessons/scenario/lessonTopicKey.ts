/** The topic of a ready set whose id is made of the topic's key and a number. */
export const topicKeyFromSetId = (id: string): string => id.replace(/-\d+$/, "");

/** Under this key the lesson plan of a ready set is found. */
export const lessonTopicKey = ({ id, topicId }: { id: string; topicId?: string }): string =>
  topicId || topicKeyFromSetId(id);
