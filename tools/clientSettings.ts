import { publicOrigin } from "../service/publicOrigin.ts";

/** Settings of the client's build. Environment variables with these names override them. */
export const clientSettings = {
  VITE_PUBLIC_ORIGIN: publicOrigin,
  VITE_CONTACT_EMAIL: "kontakt@vovazezozer.example",
  VITE_INVOICING_DOMAIN: "fakturownia.pl",
  VITE_MAKER_SITE: "https://corvanta.example",
  VITE_MAKER_SITE_EN: "https://corvanta.example/en",
  VITE_MAKER_ENTERPRISE_SITE: "https://firmy.corvanta.example",
};

for (const name of Object.keys(clientSettings) as (keyof typeof clientSettings)[]) {
  clientSettings[name] = process.env[name] ?? clientSettings[name];
}

/** The settings in the form in which the bundler inserts them into the code. */
export const settingsInCode = Object.fromEntries(
  Object.entries(clientSettings).map(([name, value]) => [
    `import.meta.env.${name}`,
    JSON.stringify(value),
  ]),
);
