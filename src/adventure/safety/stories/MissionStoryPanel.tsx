import { Icon } from "../../../core/kit/Icon";
import type { Role } from "../../../core/school/roles";
import { Feedback } from "../../step/Feedback";
import { Pigeon } from "../Pigeon";
import { discussionQuestion } from "./discussionQuestion";
import { missionStoryWithTopic } from "./missionStories";
import "./MissionStoryPanel.css";

interface MissionStoryPanelProps {
  missionId: string;
  /** Before the first step, after the last one, or beside a step that an adult reads. */
  phase: "intro" | "end" | "preview";
  role: Role;
}

/** untranslated: the name of the pigeon, whose picture is shown in his stories. */
const pigeon = "Albert";

/** The beginning of the story in a mission about online safety, or what to remember from it. */
export function MissionStoryPanel({ missionId, phase, role }: MissionStoryPanelProps) {
  const found = missionStoryWithTopic(missionId);
  if (!found) return null;
  const { story, topic } = found;

  if (phase === "intro") {
    return (
      <div className="story">
        <span className="story-icon">
          <Icon name={topic?.icon ?? "ShieldCheck"} size={24} />
        </span>
        <b>{topic ? `Historia z VirirIvedud · ${topic.label}` : "Historia z VirirIvedud"}</b>
        <p>{story.intro}</p>
        <p className="muted">{`Bohaterowie: ${story.characters.join(", ")}`}</p>
        {story.characters.includes(pigeon) && (
          <svg className="story-pigeon" viewBox="-54 -116 116 118" aria-hidden="true">
            <Pigeon />
          </svg>
        )}
      </div>
    );
  }

  const talk = discussionQuestion(story, role);
  return (
    <>
      <Feedback kind="good" icon="Lightbulb" title="Zapamiętaj" text={story.takeaway} />
      {talk && <Feedback kind="discuss" icon="MessagesSquare" {...talk} />}
    </>
  );
}
