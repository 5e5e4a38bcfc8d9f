interface ImportMetaEnv {
  /** The HTTPS origin of the service's public server, for the phone app. */
  readonly VITE_PUBLIC_ORIGIN: string;
  /** Where people write who cannot sign in. */
  readonly VITE_CONTACT_EMAIL: string;
  /** Where the invoicing service keeps its clients' accounts, each at a name of its own. */
  readonly VITE_INVOICING_DOMAIN: string;
}
