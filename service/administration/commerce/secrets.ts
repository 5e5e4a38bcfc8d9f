import type { Store } from "../../store/openStore";

type Vault = Store["vault"];

/** A secret whose key is gone has to be typed again. */
export const isReadable = (vault: Vault, sealed: string): boolean =>
  sealed !== "" && vault.open(sealed) !== undefined;

/** A new secret takes the stored one's place, also where that was to be removed. */
export function changedSecret(
  vault: Vault,
  sealed: string,
  typed: string | undefined,
  isRemoved: boolean,
): string {
  if (!typed) return isRemoved ? "" : sealed;
  return sealed && vault.open(sealed) === typed ? sealed : vault.seal(typed);
}
