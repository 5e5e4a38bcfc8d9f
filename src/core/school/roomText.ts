/** "sala 12". The gym has no number, so it needs a text of its own to be translated. */
export const roomText = (room: string): string =>
  room === "gimnastyczna" ? "sala gimnastyczna" : `sala ${room}`;
