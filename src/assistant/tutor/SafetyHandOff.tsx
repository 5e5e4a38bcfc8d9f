import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

/** The way to an adult of the school. Nothing of the conversation goes with it. */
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
