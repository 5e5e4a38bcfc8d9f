/** The database file of the server on this machine. */
export const databaseFile = process.env.SCHOOL_DB || "data/school.sqlite";
