/** The file that holds the school which runs on this machine. */
export const database = process.env.SCHOOL_DB || "data/school.sqlite";
