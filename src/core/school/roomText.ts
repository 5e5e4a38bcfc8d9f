/** "sala 12". The gym has no number, so its full name is a text that can be translated. */
export const roomText = (room: string): string =>
  room === "gimnastyczna" ? "sala gimnastyczna" : `sala ${room}`;
