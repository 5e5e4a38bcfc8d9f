import { OutsideLink } from "../lessons/scenario/OutsideLink";
import type { ReadySetDetail } from "./readySet";

/** The authors of the set, and the licences that apply. */
export function SetSources({ set }: { set: ReadySetDetail }) {
  const { sources, source, data } = set;
  return (
    <section className="set-sources">
      <h3>Autorzy i źródła</h3>
      {sources.map(({ title, author, url, license, licenseUrl, changes }) => (
        <div key={url + title}>
          <p>
            <b translate="no">{author}</b>
            {" · "}
            <span translate="no">{license}</span>
          </p>
          <OutsideLink to={url} plain>
            {title}
          </OutsideLink>
          <p translate="no">{changes}</p>
          <OutsideLink to={licenseUrl}>Warunki licencji</OutsideLink>
        </div>
      ))}
      {!sources.length &&
        (source === "BANK" ? (
          <p translate="no">{data.sourceAttribution}</p>
        ) : (
          <p>Materiał autorski Corvanta VovazEzozer.</p>
        ))}
    </section>
  );
}
