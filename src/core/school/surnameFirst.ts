/**
 * Puts the surname of each pupil first, as in a class register. Teachers type it in an open list, where
 * browsers compare typed letters only with the start of each option.
 */
export const surnameFirst = <Named extends { name: string }>(pupils: readonly Named[]): Named[] =>
  pupils.map((pupil) => ({
    ...pupil,
    name: pupil.name.replace(/^([^·]+) ([^·\s]+)/, "$2 $1"),
  }));
