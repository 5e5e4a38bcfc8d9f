import { useEffect, useState } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useLocale } from "../../core/locale/LocaleProvider";
import { TwoLineHead } from "../../core/school/TwoLineHead";
import { LessonLibrary } from "./library/LessonLibrary";
import { usePickedTopics } from "./progress/usePickedTopics";
import { loadEnglishLessons } from "./readLibrary";
import { TopicView } from "./topic/TopicView";
import { useTopicSearch } from "./useTopicSearch";
import "./LessonHelpPage.css";

/** Helps a teacher to find a topic, adapt its lesson, print it, plan it and set its homework. */
export function LessonHelpPage() {
  const topicSearch = useTopicSearch();
  const picked = usePickedTopics(topicSearch);
  const [lastTopic, setLastTopic] = useState(topicSearch.topicId);
  if (topicSearch.topicId && topicSearch.topicId !== lastTopic) setLastTopic(topicSearch.topicId);
  const locale = useLocale();
  useEffect(() => {
    if (locale === "en") void loadEnglishLessons();
  }, [locale]);

  return (
    <>
      <TwoLineHead
        overline="VOVAZEZOZER · POMOC W LEKCJI"
        title={["Scenariusz, zadania i praca domowa", "w jednym miejscu"]}
        text="Wybierz klasę, przedmiot i temat. Zobaczysz plan 45-minutowej lekcji, propozycje pracy domowej na trzech poziomach, wskazówki do różnicowania oraz gotowe kartkówki i sprawdzian."
      >
        <div className="page-actions">
          <Link className="button" to="/app/questionbank">
            <Icon name="Layers" size={18} />
            Gotowe zestawy
          </Link>
          <Link className="button" to="/app/lab">
            <Icon name="FlaskConical" size={18} />
            Pracownia lekcji
          </Link>
        </div>
      </TwoLineHead>
      {topicSearch.topicId ? (
        <TopicView key={topicSearch.topicId} topicSearch={topicSearch} />
      ) : (
        <LessonLibrary topicSearch={topicSearch} picked={picked} lastTopic={lastTopic} />
      )}
    </>
  );
}
