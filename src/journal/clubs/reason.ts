/** The reason for a change, as it is being typed. */
export interface ClubReason {
  value: string;
  onValue: (reason: string) => void;
}

export const isReason = (text: string) => text.trim().length >= 3;
