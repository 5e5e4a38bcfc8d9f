interface ImportMetaEnv {
  /** The HTTPS origin of the service's public server, for the phone app and for search engines. */
  readonly VITE_PUBLIC_ORIGIN: string;
  /** Where people write who cannot sign in. */
  readonly VITE_CONTACT_EMAIL: string;
  /** Where the invoicing service keeps its clients' accounts, each at a name of its own. */
  readonly VITE_INVOICING_DOMAIN: string;
  /** Where the maker presents itself, in Polish and in English. */
  readonly VITE_MAKER_SITE: string;
  readonly VITE_MAKER_SITE_EN: string;
  /** What the maker offers to companies. */
  readonly VITE_MAKER_ENTERPRISE_SITE: string;
}
