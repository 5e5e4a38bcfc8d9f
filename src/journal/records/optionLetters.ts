/** How the options of a question are called, in their order. */
export const optionLetters = ["A", "B", "C", "D", "E", "F"] as const;
