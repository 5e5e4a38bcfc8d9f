/**
 * Pairs each sign of a possible scam with a Polish explanation of it. The union of signal names is
 * derived from the object's keys, so a new entry widens the type by itself, and typed code that
 * uses a removed or renamed key stops compiling.
 */
export type ScamSignal = keyof typeof scamSignalLabels;

/**
 * `as const` keeps the exact texts in the type and makes the entries read-only for the compiler;
 * nothing is frozen at run time.
 */
export const scamSignalLabels = {
  code: "Prośba o kod płatności, PIN lub kod z wiadomości",
  credentials: "Żądanie danych logowania lub danych osobowych",
  fee: "Mała dopłata, która może skłonić do szybkiej płatności",
  parcel: "Pretekst związany z przesyłką lub adresem",
  payment: "Nietypowa instrukcja płatności albo zmiana numeru konta",
  prize: "Wygrana lub nagroda wymagająca działania",
  account: "Groźba blokady lub wygaśnięcia konta",
  remote: "Prośba o instalację programu do zdalnego dostępu",
  investment: "Obietnica pewnego zysku albo inwestycji bez ryzyka",
  pressure: "Presja czasu",
  secrecy: "Prośba o tajemnicę lub unikanie weryfikacji",
  impersonation: "Wiadomość od znajomego lub bliskiego z nowego numeru",
  link: "Link połączony z prośbą o działanie",
  shortener: "Skrócony link ukrywa adres docelowy",
  "masked-address": "Adres ma zapis utrudniający rozpoznanie domeny",
  unencrypted: "Adres zaczyna się od HTTP",
} as const;
