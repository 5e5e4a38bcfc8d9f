import type { Store } from "../../store/openStore";

type Vault = Store["vault"];

/**
 * False if there is no secret, or if the key that encrypted it is lost. Then the operator has to
 * enter the secret again.
 */
export const isReadable = (vault: Vault, encrypted: string): boolean =>
  encrypted !== "" && vault.decrypt(encrypted) !== undefined;

/**
 * Returns the encrypted secret to store. A newly typed one wins, even if the old one was to be
 * removed. If it is the same secret, its encrypted text stays, so that a repeated request changes
 * nothing.
 */
export function changedSecret(
  vault: Vault,
  encrypted: string,
  typed: string | undefined,
  isRemoved: boolean,
): string {
  if (!typed) return isRemoved ? "" : encrypted;
  return encrypted && vault.decrypt(encrypted) === typed ? encrypted : vault.encrypt(typed);
}
