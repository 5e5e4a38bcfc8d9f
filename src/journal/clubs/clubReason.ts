/** The reason that the user gives for a change to a club, and its setter. */
export interface ClubReason {
  value: string;
  onValue: (reason: string) => void;
}

export const isValidReason = (text: string) => text.trim().length >= 3;
