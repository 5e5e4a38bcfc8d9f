/**
 * Puts the surname of each pupil first, as in a class register, and sorts by it. In an open list,
 * browsers compare typed letters only with the start of each option, and staff type the surname.
 */
export const surnameFirst = <Named extends { name: string }>(pupils: readonly Named[]): Named[] =>
  pupils
    .map((pupil) => ({ ...pupil, name: pupil.name.replace(/^([^·(]+) ([^·(\s]+)/, "$2 $1") }))
    // The server may sort "Jan Piotr Lis" by "Piotr Lis".
    .sort((one, other) => one.name.localeCompare(other.name, "pl"));
