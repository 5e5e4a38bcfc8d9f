/*
 * Builds the start-up text that tells visitors where the demo is open and how to sign in: the
 * shared password for the email accounts, and a PIN link for the first pupil.
 */
import { demoFamilies } from "./families";
import { DEMO_PIN } from "./people";
import { staffRoleAccounts } from "./staff";

/** The text about the demo accounts that the server prints when it starts. */
export function demoAccountsText(origin: string, password: string): string {
  const pupil = demoFamilies[0]?.children[0];
  // Parent and pupil are not among the staff roles, so their names are appended here.
  const emails = [...staffRoleAccounts.map(({ key }) => key), "parent", "student"].map(
    (name) => `  ${name}@demo.example`,
  );
  return `
VovazEzozer is open: ${origin}

School code: DEMO   Password: ${password}
${emails.join("\n")}
(school_admin sets up an authenticator app first)

The pupil signs in with the PIN ${DEMO_PIN} at:
  ${origin}/logowanie?school=DEMO&student=${pupil?.id}
`;
}
