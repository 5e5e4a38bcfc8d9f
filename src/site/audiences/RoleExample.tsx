import { Icon } from "../../core/kit/Icon";
import { NotebookSteps } from "../blocks/NotebookSteps";
import { SectionHeading } from "../blocks/SectionHeading";
import type { SiteAudience } from "./audiencePages";
import "./RoleExample.css";

/** An example request and its result. */
export const RoleExample = ({ title, prompt, result }: SiteAudience["example"]) => (
  <section className="vx-soft">
    <div className="vx-wide">
      <SectionHeading tag="W PRAKTYCE" title={title} />
      <div className="vx-example">
        <figure>
          <Icon name="MessageCircle" size={34} />
          <blockquote>{prompt}</blockquote>
          <figcaption>Przykładowy scenariusz</figcaption>
        </figure>
        <NotebookSteps items={result} />
      </div>
    </div>
  </section>
);
