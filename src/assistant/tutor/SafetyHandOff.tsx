import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { AiChatMessage } from "./tutor";

interface SafetyHandOffProps {
  /** The answer that the server has flagged; empty if there is none. */
  answer: string;
  /** The messages on the screen. */
  messages: readonly AiChatMessage[];
}

/**
 * Links to the page for asking the school for help. Passes on nothing from the conversation. Also
 * shows the answer if the user has left the panel before it arrived, or after it.
 */
export function SafetyHandOff({ answer, messages }: SafetyHandOffProps) {
  const isOnScreen = messages.some(({ content }) => content === answer);
  return (
    // Always there, so that screen readers announce a late answer.
    <div className="safety-hand-off" aria-live="polite">
      {answer && (
        <div className="note">
          {!isOnScreen && (
            <p className="written" translate="no">
              {answer}
            </p>
          )}
          <p>
            Jeśli chcesz przekazać szkole prośbę o kontakt, wpisz krótko, w czym potrzebujesz
            pomocy. Rozmowa nie zostanie automatycznie wysłana.
          </p>
          <Link className="button" to="/app/pomoc">
            <Icon name="HandHeart" size={18} />
            Poproś o pomoc
          </Link>
        </div>
      )}
    </div>
  );
}
