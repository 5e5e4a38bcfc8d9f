import { Refusal } from "../../http/refusal";

/** Refuses a change of what its author has not seen as it now is; a first one has no version. */
export function refuseOutdated(current: number | undefined, read: number | undefined): void {
  if (current === read) return;
  const { status, message } = Refusal.stale();
  throw new Refusal(status, message, "CONFLICT");
}
