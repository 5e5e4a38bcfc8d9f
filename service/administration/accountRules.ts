import { z } from "zod";
import { accountLimits } from "../../src/administration/accounts/schoolAccount";

export const personName = z.string().trim().min(accountLimits.name).max(200);

export const emailAddress = z
  .string()
  .trim()
  .max(254)
  .pipe(z.email("Podaj pełny adres e-mail, na przykład anna.nowak@szkola.pl."));

export const newPassword = z.string().min(accountLimits.password).max(200);
