/** The typed reason for a change, and its setter. */
export interface ClubReason {
  value: string;
  onValue: (reason: string) => void;
}

export const isValidReason = (text: string) => text.trim().length >= 3;
