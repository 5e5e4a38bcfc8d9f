let sent = 0;

/** Call this just before a write is sent. */
export function countSentWrite(): void {
  sent += 1;
}

/**
 * The number of writes sent so far. If it is the same before and after a failed write, that write
 * was never sent.
 */
export const sentWrites = () => sent;
