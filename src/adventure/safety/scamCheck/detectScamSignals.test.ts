/*
 * Runs whole messages through the detector and compares both the risk and the exact list of
 * signals. Many rows come in pairs around a boundary, such as a word ending, a distance, a number
 * of links or the text length, so loosening or tightening a pattern shows up here.
 */
import { expect, it } from "vitest";
import { detectScamSignals } from "./detectScamSignals";

/**
 * The space after each address separates it from the next one, since a link has to follow
 * whitespace, an opening bracket or the start of the text. These addresses cause no signal by
 * themselves.
 */
const links = (count: number) => "https://szkola.pl ".repeat(count);

// The columns are the name, the message, the risk and the signals, which must stand in the order
// of the checks. For the length limit, 5995 spaces and the 5 letters of "pilne" make exactly 6000
// characters; with one more space the cut leaves "piln", which matches nothing. Likewise, 39 links
// leave room for a shortened one as the 40th, while after 40 it is not examined.
it.each([
  ["an empty message", "", "unknown", ""],
  ["an ordinary message", "Jutro gramy o piątej, weź piłkę.", "unknown", ""],
  ["a payment code", "Podaj kod BLIK", "strong", "code"],
  ["a code in a text message", "Podaj numer z kodu SMS", "strong", "code"],
  ["codes in a grammatical case that is not recognised", "Podaj ile kodów SMS masz", "unknown", ""],
  ["a code without a request for it", "Twój kod SMS to 1234", "unknown", ""],
  ["a verb inside a longer word", "Podajnik na kod PIN", "unknown", ""],
  [
    "a password for a blocked account",
    "Konto zablokowane. Podaj hasło",
    "strong",
    "credentials account",
  ],
  ["a blocked account and a link", "Konto wygasa, kliknij https://a.pl", "caution", "account link"],
  ["invisible characters", "Konto zablo\u200Bkowane", "caution", "account"],
  [
    "a parcel with a small charge",
    "Paczka zatrzymana: dopłać 1,99 zł na paczka.top/x",
    "strong",
    "fee parcel link",
  ],
  ["a small charge in words", "Przelew: niewielka opłata", "caution", "fee"],
  ["a charge with another ending", "Przelew: niewielką opłatę", "unknown", ""],
  ["a payment word after a digit", "2przelew 10.00 PLN", "caution", "fee"],
  ["a payment word with another ending", "Nie zrobił przelewu 10,00 zł", "unknown", ""],
  ["a buyer who pays", "Kupujący czeka, potwierdź przelew", "caution", "payment"],
  ["a prize", "Wygrałeś! Kliknij", "caution", "prize"],
  ["remote access", "Zainstaluj AnyDesk", "strong", "remote"],
  ["a sure profit", "Risk-free crypto", "caution", "investment"],
  ["capitals", "PILNE", "caution", "pressure"],
  ["a time limit", "Masz czas w ciągu 15 minut", "caution", "pressure"],
  ["a secret", "Zachowaj to w tajemnicy", "caution", "secrecy"],
  [
    "a new number 90 characters after a relative",
    `Mamo${"\n".repeat(90)}nowy numer`,
    "caution",
    "impersonation",
  ],
  [
    "a new number 91 characters after a relative",
    `Mamo${"\n".repeat(91)}nowy numer`,
    "unknown",
    "",
  ],
  ["a disguised link", "Kliknij hxxp://bank[.]pl", "strong", "link masked-address unencrypted"],
  ["a disguised link alone", "bank(.)pl", "caution", "masked-address"],
  ["a shortened link", "https://www.bit.ly/abc", "caution", "shortener"],
  ["a user name before the host", "https://bank.pl@zly.top", "caution", "masked-address"],
  ["an IPv4 address", "http://192.168.0.1/a", "caution", "masked-address unencrypted"],
  ["an IPv6 address", "https://[::1]/", "caution", "masked-address"],
  ["a host with a letter of another script", "https://b\u0430nk.pl", "caution", "masked-address"],
  ["an invalid address", "Kliknij https://[x", "caution", "link"],
  ["a known domain with another ending after it", "Kliknij bank.pl.exe", "caution", "link"],
  ["a file name", "Kliknij plik.plx", "unknown", ""],
  ["the 40th link", `${links(39)}https://bit.ly/a`, "caution", "shortener"],
  ["the 41st link", `${links(40)}https://bit.ly/a`, "unknown", ""],
  ["a signal just within the length limit", `${" ".repeat(5995)}pilne`, "caution", "pressure"],
  ["a signal just beyond the length limit", `${" ".repeat(5996)}pilne`, "unknown", ""],
])("rates %s", (_what, text, risk, signals) => {
  // Splitting an empty string gives a list with one empty string, which the filter removes so that
  // the row expects no signals.
  expect(detectScamSignals(text)).toEqual({ risk, signals: signals.split(" ").filter(Boolean) });
});
