import { Icon } from "../../core/kit/Icon";

/** Ends the words of a link or a button that leads on. */
export const LinkArrow = () => (
  <>
    {" "}
    <Icon name="ArrowRight" size={17} className="vx-arrow" />
  </>
);
