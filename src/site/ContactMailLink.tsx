import { contactEmail } from "./siteSettings";

const domainStart = contactEmail.indexOf("@") + 1;

/** With larger text, the address may need two lines. */
export const ContactMailLink = () => (
  <a className="vx-mail" href={`mailto:${contactEmail}`} translate="no">
    <span>
      {contactEmail.slice(0, domainStart)}
      <wbr />
      {contactEmail.slice(domainStart)}
    </span>
  </a>
);
