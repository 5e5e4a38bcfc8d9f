interface ImportMetaEnv {
  /** The HTTPS origin of the service's public server, for the phone app and for search engines. */
  readonly VITE_PUBLIC_ORIGIN: string;
  /** The e-mail address for people who can't sign in. */
  readonly VITE_CONTACT_EMAIL: string;
  /** The domain of the invoicing service. Each of its clients has a subdomain there. */
  readonly VITE_INVOICING_DOMAIN: string;
  /** The maker's website, in Polish and in English. */
  readonly VITE_MAKER_SITE: string;
  readonly VITE_MAKER_SITE_EN: string;
  /** The maker's website for companies. */
  readonly VITE_MAKER_ENTERPRISE_SITE: string;
}
