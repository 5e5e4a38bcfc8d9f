/** The letters of a question's options, in order. */
export const optionLetters = ["A", "B", "C", "D", "E", "F"] as const;
