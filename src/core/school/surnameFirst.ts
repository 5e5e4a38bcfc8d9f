/**
 * Puts the surname of each pupil first, as in a class register. In an open list, browsers compare typed
 * letters only with the start of each option, and staff type the surname.
 */
export const surnameFirst = <Named extends { name: string }>(pupils: readonly Named[]): Named[] =>
  pupils.map((pupil) => ({
    ...pupil,
    name: pupil.name.replace(/^([^·(]+) ([^·(\s]+)/, "$2 $1"),
  }));
