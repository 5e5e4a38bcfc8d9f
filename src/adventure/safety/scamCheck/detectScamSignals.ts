/*
 * Rates a message by fixed patterns. The text is first normalised, then a second copy with its
 * disguised links restored is searched for addresses. Phrase checks on the normalised text and
 * address checks on the links found feed one set of signals, and the risk is derived from that set
 * alone. A new signal therefore leads to `caution` unless a combination in the risk rule makes it
 * strong.
 */
import { findLinks, undisguiseLinks } from "./findLinks";
import { linkSignals } from "./linkSignals";
import type { ScamSignal } from "./scamSignals";

/**
 * Counted in UTF-16 units before normalisation, which can change the length. The text field uses
 * the same limit, so what a user can enter is checked in full.
 */
export const scamCheckMaxLength = 6000;
/**
 * Limits how many addresses are parsed; later links add no address signals.
 */
const MAX_LINKS = 40;

export interface ScamCheckResult {
  /** In the order of the checks, not of the text. */
  signals: ScamSignal[];
  /**
   * Strong needs one of the fixed combinations, caution any other signal, and unknown means that
   * there is none.
   */
  risk: "strong" | "caution" | "unknown";
}

// `\b` does not know Polish letters, so these patterns check for whole words themselves.
const scamActionPattern =
  /(?:^|\P{L})(?:podaj|prześlij|wyślij|potwierdź|wpisz|udostępnij|zaloguj|zweryfikuj|wprowadź|kliknij|submit|provide|send|enter|verify|confirm|log in|click)(?!\p{L})/u;
/**
 * Only letters count as part of a word here, so "2przelew" matches, but "przelewu" does not.
 */
const scamPaymentPattern =
  /(?:^|\P{L})(?:zapłać|opłać|dopłać|przelew|płatność|dopłata|dopłaty|dopłatę|pay|payment|transfer|fee)(?!\p{L})/u;

/**
 * Cuts a text to the maximum length, converts it to lower case and removes invisible characters,
 * which senders put into words to pass filters.
 */
const normalizeScamCheckText = (text: string): string =>
  text
    .slice(0, scamCheckMaxLength)
    .normalize("NFKC")
    .replace(/[\u200B-\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g, "")
    .toLocaleLowerCase("pl-PL");

/** Finds known signs of a scam, on the device only. */
export function detectScamSignals(message: string): ScamCheckResult {
  const text = normalizeScamCheckText(message);
  // The phrase checks keep using `text`. Any difference between the two copies shows that a link
  // notation was rewritten.
  const plain = undisguiseLinks(text);
  const links = findLinks(plain);
  // Several links can give the same signal, and a masked address can be found by both kinds of
  // check. The set keeps one of each, in the order of first insertion.
  const signals = new Set([
    ...textSignals(text, links.length > 0, plain !== text),
    ...links.slice(0, MAX_LINKS).flatMap(linkSignals),
  ]);
  return { signals: [...signals], risk: riskOf(signals) };
}

function textSignals(text: string, hasLink: boolean, isDisguised: boolean): ScamSignal[] {
  // The patterns must not get the `g` flag: `test` would then remember a position between calls,
  // and the shared patterns could miss a match in the next message.
  const has = (pattern: RegExp) => pattern.test(text);
  const asks = has(scamActionPattern);
  const pays = has(scamPaymentPattern);

  // The order of this list is the order of the result. "Paczka zatrzymana: dopłać 1,99 zł na
  // paczka.top/x" gives `fee` through the payment verb and the amount, `parcel` through "paczk"
  // and "zatrzym", and `link` through the address and the verb. In these patterns `\w` covers no
  // Polish letters, so "kodu sms" matches but "kodów sms" does not.
  const tests: [ScamSignal, boolean][] = [
    [
      "code",
      asks &&
        has(
          /\b(?:kod\w*\s+(?:blik|sms|otp|pin|weryfikacyjny|autoryzacyjny)|verification code|one.time code|pin code)\b/u,
        ),
    ],
    [
      "credentials",
      asks &&
        has(
          /hasł|login|numer karty|dane karty|pesel|cvv|cvc|password|card details|account credentials/,
        ),
    ],
    [
      "fee",
      pays && has(/\d{1,3}[,.]\d{2}\s*(?:zł|pln|eur)|(?:niewielk|dodatkow)\w+ opłat|small fee/),
    ],
    [
      "parcel",
      has(/przesyłk|paczk|dostaw|parcel|delivery/) &&
        has(/dopłat|adres|nie doręcz|zatrzym|fee|address|undelivered/),
    ],
    [
      "payment",
      pays &&
        has(
          /odbierz pieniądze|odbiór pieniędzy|kupujący|kurier|nowy numer konta|collect your money|new bank account/,
        ),
    ],
    ["prize", (asks || pays) && has(/wygrał|wygran|nagrod|loteri|prize|lottery|winner/)],
    [
      "account",
      has(/zablok|wygas|suspend|blocked|expire/) && has(/konto|konta|hasł|account|password/),
    ],
    [
      "remote",
      has(/anydesk|teamviewer|rustdesk|zdalny dostęp|remote access/) &&
        has(/zainstaluj|pobierz|udostępnij|install|download|share/),
    ],
    [
      "investment",
      has(/zysk|inwestyc|krypto|bitcoin|profit|investment|crypto/) &&
        has(/gwarant|bez ryzyka|podwoi|guaranteed|risk.free|double your/u),
    ],
    [
      "pressure",
      has(
        /natychmiast|ostatnia szansa|w ciągu \d+ (?:min|godzin)|do końca dnia|pilne|urgent|immediately|within \d+ (?:minutes|hours)|last chance/,
      ),
    ],
    [
      "secrecy",
      has(
        /nie mów|nie dzwoń|nie pytaj|zachowaj (?:to )?w tajemnicy|don't tell|do not call|keep (?:it|this) secret/,
      ),
    ],
    [
      "impersonation",
      has(
        /(?:to ja|mamo|tato|hi mom|hi dad)[\s\S]{0,90}(?:nowy numer|telefon mi się|new number|lost my phone)/u,
      ),
    ],
    ["link", hasLink && (asks || pays)],
    ["masked-address", hasLink && isDisguised],
  ];
  return tests.flatMap(([signal, holds]) => (holds ? [signal] : []));
}

function riskOf(signals: ReadonlySet<ScamSignal>): ScamCheckResult["risk"] {
  const all = (...ids: ScamSignal[]) => ids.every((id) => signals.has(id));
  // A code request or a remote access program is enough alone, since their checks already demand a
  // second clue. The others need company: "bank(.)pl" alone is only `caution`, but with "Kliknij"
  // before it, `link` joins `masked-address` and the risk is strong.
  const isStrong =
    all("code") ||
    all("remote") ||
    all("credentials", "link") ||
    all("credentials", "account") ||
    all("masked-address", "link") ||
    all("fee", "parcel", "link");
  if (isStrong) return "strong";
  return signals.size ? "caution" : "unknown";
}
