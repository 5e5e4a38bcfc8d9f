import { Icon } from "../../core/kit/Icon";
import { PageLink } from "../../core/kit/PageLink";

interface ConsentNoteProps {
  /** The words that lead to the school's privacy information. */
  link: string;
  children: string;
}

/** What a guardian should know before they consent. */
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
