import { Icon } from "../../core/kit/Icon";

/** The arrow after the text of a link or button. */
export const LinkArrow = () => (
  <>
    {" "}
    <Icon name="ArrowRight" size={17} className="vx-arrow" />
  </>
);
