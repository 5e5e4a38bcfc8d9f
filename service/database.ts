/** The database file of the server on this machine. */
export const database = process.env.SCHOOL_DB || "data/school.sqlite";
