import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

/** Links to the page for asking the school for help. Passes on nothing from the conversation. */
export const SafetyHandOff = () => (
  <div className="note tutor-help">
    <p>
      Jeśli chcesz przekazać szkole prośbę o kontakt, wpisz krótko, w czym potrzebujesz pomocy.
      Rozmowa nie zostanie automatycznie wysłana.
    </p>
    <Link className="button" to="/app/pomoc">
      <Icon name="HandHeart" size={18} />
      Poproś o pomoc
    </Link>
  </div>
);
