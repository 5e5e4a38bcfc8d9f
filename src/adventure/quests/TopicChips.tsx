/*
 * Offers a row of toggle buttons that narrow the missions to one safety topic. The parent holds
 * the choice: it passes `topic` in and gets the next id through `onChoose`. Only topics that a
 * listed mission belongs to are offered.
 */
import { Icon } from "../../core/kit/Icon";
import { missionStoryWithTopic } from "../safety/stories/missionStories";
import { safetyTopics } from "../safety/stories/safetyTopics";
import type { MissionSummary } from "./learning";
import "./TopicChips.css";

interface TopicChipsProps {
  missions: readonly MissionSummary[];
  /** Empty for all topics. */
  topic: string;
  onChoose: (topic: string) => void;
}

/** The topics that have missions. */
export function TopicChips({ missions, topic, onChoose }: TopicChipsProps) {
  // Missions with no topic add `undefined` to the set, which is harmless because it equals no
  // entry of `safetyTopics`.
  const topicsWithMissions = new Set(missions.map(({ id }) => missionStoryWithTopic(id)?.topic));
  // Filtering `safetyTopics` instead of the set keeps its fixed order and drops duplicates. The
  // set compares objects by identity, so a story must refer to the same topic object as the list.
  const topics = safetyTopics.filter((one) => topicsWithMissions.has(one));
  // Without any topic the button for all topics would have nothing to switch from, so the whole
  // row disappears.
  if (!topics.length) return null;
  // Shaped like a topic so that the loop below can treat it as one. Its id follows the convention
  // of the `topic` prop, so the same comparison marks it as pressed.
  const all = { id: "", label: "Wszystkie tematy", icon: "ShieldCheck" };

  return (
    <fieldset className="topics" aria-label="Temat bezpieczeństwa">
      {[all, ...topics].map(({ id, label, icon }) => (
        <button
          key={id}
          type="button"
          className="topic"
          aria-pressed={id === topic}
          onClick={() => onChoose(id)}
        >
          <Icon name={icon} size={18} />
          {label}
        </button>
      ))}
    </fieldset>
  );
}
