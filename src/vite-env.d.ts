interface ImportMetaEnv {
  /** The HTTPS origin of the public server, for the phone app and public links. */
  readonly VITE_PUBLIC_ORIGIN: string;
  /** The e-mail address on the public site. */
  readonly VITE_CONTACT_EMAIL: string;
  /** The domain of the invoicing service. Each of its customers has a subdomain there. */
  readonly VITE_INVOICING_DOMAIN: string;
  /** The website of the company that makes VovazEzozer, in Polish and in English. */
  readonly VITE_MAKER_SITE: string;
  readonly VITE_MAKER_SITE_EN: string;
  /** The same company's website for business customers. */
  readonly VITE_MAKER_ENTERPRISE_SITE: string;
}
