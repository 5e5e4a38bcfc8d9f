let sent = 0;

/** Call this just before a write leaves for the server. */
export function countSentWrite(): void {
  sent += 1;
}

/** Tells whether a failed write had been sent at all: the number is the same before and after. */
export const sentWrites = () => sent;
