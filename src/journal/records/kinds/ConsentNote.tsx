import { Icon } from "../../../core/kit/Icon";
import { PageLink } from "../../../core/kit/PageLink";

interface ConsentNoteProps {
  /** The text of the link to the privacy information. */
  link: string;
  children: string;
}

/** Information that a parent should read before they consent. */
export function ConsentNote({ link, children }: ConsentNoteProps) {
  return (
    <div className="note info">
      <Icon name="ShieldCheck" />
      <div>
        <b>Świadomy wybór opiekuna</b>
        <p>{children}</p>
        <PageLink className="button text" to="/prywatnosc">
          {link}
        </PageLink>
      </div>
    </div>
  );
}
