import { useEffect, useRef, useState } from "react";
import { apiJson, apiSend } from "../../core/api/client";
import { withDefaults } from "../../core/api/withDefaults";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import type { Role } from "../../core/school/roles";
import { SponsoredMaterial } from "./SponsoredMaterial";
import { SponsorReportDialog } from "./SponsorReportDialog";
import type { SponsoredItem, SponsorFeed } from "./sponsoredItem";
import { usePrefersReducedMotion } from "./usePrefersReducedMotion";
import "./SponsorSpotlight.css";

const sponsorReloadInterval = 30_000;

const addFeedDefaults = (response: SponsorFeed) =>
  withDefaults<SponsorFeed>({ items: [{ sponsor: "", title: "", description: "" }] }, response);

/** Rotates the sponsored materials, until the user is busy with one or switches them off. */
export function SponsorSpotlight({ role }: { role: Role }) {
  const latestRequest = useRef<Promise<SponsorFeed>>(undefined);
  // The role is part of the key, so that a change of the role loads the materials again.
  const feed = useLoad<SponsorFeed>(`/sponsors#${role}`, {
    read(signal) {
      latestRequest.current = apiJson<SponsorFeed>("/sponsors", { signal });
      return latestRequest.current;
    },
    addDefaults: addFeedDefaults,
    onFailure: "silent",
  });
  const choice = useAction();
  const [position, setPosition] = useState(0);
  const [isPaused, setPaused] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const [hasFocus, setFocus] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  const [reported, setReported] = useState<SponsoredItem>();
  const prefersReducedMotion = usePrefersReducedMotion();

  const { items = [], hidden = false } = feed.data ?? {};
  const count = items.length;
  const index = count ? position % count : 0;
  const item = items[index];
  const { id, version, seconds = 0 } = item ?? {};

  const { reload } = feed;
  useEffect(() => {
    // While the user's choice is being saved, `toggleSponsors` reloads the feed itself and needs to
    // know if that failed.
    if (choice.busy) return;
    const timer = setInterval(reload, sponsorReloadInterval);
    return () => clearInterval(timer);
  }, [reload, choice.busy]);

  // The next material has a new player, which is not playing yet.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it must run when the material changes.
  useEffect(() => () => setPlaying(false), [id, version]);

  const isBusy = isPaused || isHovered || hasFocus || reported !== undefined || isPlaying;
  const isStopped = isBusy || prefersReducedMotion || count < 2;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each material starts with its full time.
  useEffect(() => {
    if (isStopped) return;
    const timer = setTimeout(() => setPosition((index + 1) % count), seconds * 1000);
    return () => clearTimeout(timer);
  }, [isStopped, index, id, seconds, count]);

  function step(by: number) {
    setPlaying(false);
    setPosition((index + by + count) % count);
  }

  const toggleSponsors = () =>
    choice.run(async () => {
      await apiSend("/sponsors/preference", { hidden: !hidden }, "PUT");
      // Load again: the response to an earlier request would bring back what the user has switched
      // off. `reload` never rejects, so await the request too: the user must see its error.
      const loaded = reload();
      await latestRequest.current;
      await loaded;
      setPosition(0);
    });

  useFocusAfterRemoval();

  if (!item && !hidden) return null;
  return (
    <>
      <section
        className="sponsors"
        aria-label="Materiały sponsorowane"
        onPointerEnter={() => setHovered(true)}
        onPointerLeave={() => setHovered(false)}
        // Ignore focus from a mouse click: it stays after the user has moved on.
        onFocus={({ target }) => setFocus(target.matches(":focus-visible"))}
        onBlur={() => setFocus(false)}
      >
        {item && <SponsoredMaterial key={`${id} ${version}`} item={item} onPlaying={setPlaying} />}
        <div className="sponsor-actions">
          {count > 1 && (
            <div>
              <button
                type="button"
                className="icon-button"
                aria-label="Poprzednia reklama"
                onClick={() => step(-1)}
              >
                <Icon name="ChevronLeft" size={18} />
              </button>
              <span>
                {index + 1}/{count}
              </span>
              <button
                type="button"
                className="icon-button"
                aria-label="Następna reklama"
                onClick={() => step(1)}
              >
                <Icon name="ChevronRight" size={18} />
              </button>
              {!prefersReducedMotion && (
                <button type="button" className="button text" onClick={() => setPaused(!isPaused)}>
                  {isPaused ? "Wznów rotację" : "Wstrzymaj rotację"}
                </button>
              )}
            </div>
          )}
          <div>
            <button
              key={hidden ? "show" : "hide"}
              type="button"
              className="button text"
              disabled={choice.busy}
              onClick={toggleSponsors}
            >
              {hidden ? "Pokaż reklamy" : "Wyłącz reklamy"}
            </button>
            {item && (
              <button type="button" className="button text" onClick={() => setReported(item)}>
                Zgłoś reklamę
              </button>
            )}
          </div>
        </div>
        <ErrorNotice error={choice.error} />
      </section>
      {reported && <SponsorReportDialog item={reported} onClose={() => setReported(undefined)} />}
    </>
  );
}
