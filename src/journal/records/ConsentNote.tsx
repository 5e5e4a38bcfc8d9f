import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

const privacyPage = "/prywatnosc";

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
        <Link className="button text" to={privacyPage}>
          {link}
        </Link>
      </div>
    </div>
  );
}
