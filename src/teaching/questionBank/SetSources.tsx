import { ExternalLink } from "../lessons/scenario/ExternalLink";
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
          <ExternalLink to={url} untranslated>
            {title}
          </ExternalLink>
          <p translate="no">{changes}</p>
          <ExternalLink to={licenseUrl}>Warunki licencji</ExternalLink>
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
