import { z } from "zod";
import { accountLimits } from "../../src/administration/accounts/schoolAccount";
import { warsawToday } from "../../src/core/time/dates";
import { Refusal } from "../http/refusal";

export const personName = z
  .string()
  .trim()
  .min(accountLimits.minNameLength)
  .max(200)
  .refine(
    (name) => !/\p{Cc}/u.test(name),
    "Imię i nazwisko wpisz w jednym wierszu, bez tabulatorów.",
  );

export const emailAddress = z
  .string()
  .trim()
  .max(254)
  .pipe(z.email("Podaj pełny adres e-mail, na przykład anna.nowak@szkola.pl."));

/** Allows an empty value, for forms that are filled in step by step. */
export const postalCode = z
  .string()
  .trim()
  .refine((code) => !code || /^\d{2}-\d{3}$/.test(code), "Kod pocztowy wpisz w formacie 00-000.");

export const newPassword = z.string().min(accountLimits.minPasswordLength).max(200);

export function checkBirthYear(year: number): void {
  if (year <= Number(warsawToday().slice(0, 4))) return;
  throw Refusal.field("birthYear", "Podaj rok, który już się zaczął.");
}
