/** "sala 12". The gym is no numbered room in every language, so it has a text of its own. */
export const roomText = (room: string): string =>
  room === "gimnastyczna" ? "sala gimnastyczna" : `sala ${room}`;
