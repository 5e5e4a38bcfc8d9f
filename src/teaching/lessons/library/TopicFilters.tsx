/*
 * Draws the search form above the topic list: a switch for topics with a lesson plan, selects for
 * class and level, and a text search. It holds no state, because each value comes from
 * `topicSearch` and each change goes back to one of its functions. The selects work with strings,
 * so the numeric level is converted here on its way in. A button to show all topics appears only
 * while `showsTopics` is false.
 */
import { CheckField } from "../../../core/forms/CheckField";
import { FilterBar } from "../../../core/lists/FilterBar";
import { FilterSelect } from "../../../core/lists/FilterSelect";
import { FoldedFilters } from "../../../core/lists/FoldedFilters";
import { SearchField } from "../../../core/lists/SearchField";
import { useSchool } from "../../../core/school/SchoolContext";
import { classAndLevelChoices } from "../classAndLevelChoices";
import { schoolLevelName, schoolLevels } from "../schoolLevels";
import type { TopicSearch } from "../useTopicSearch";
import "./TopicFilters.css";

/**
 * Built once when the module loads, since the levels do not depend on props. The values are
 * strings so that they can equal the `String(level)` that is passed as the selected value, for
 * example "4" for level 4.
 */
const levelChoices = schoolLevels.map((level) => ({
  value: String(level),
  label: schoolLevelName(level),
}));

export function TopicFilters({ topicSearch }: { topicSearch: TopicSearch }) {
  // The class select is left out if the school has no classes. The level select is always there,
  // so the list can still be narrowed.
  const { classes } = useSchool().b;
  // Level 0 stands for no level: it gives the select an empty value and does not count as a chosen
  // filter. A missing `schoolClass` becomes an empty value in the same way. The folded part is
  // marked as chosen by a level or by the lesson switch, not by the class alone.
  const { schoolClass, level, searchText, withLesson, showsTopics } = topicSearch;
  return (
    <search className="card topic-filters" aria-labelledby="topic-filters">
      <h2 id="topic-filters">Wybór klasy i przedmiotu</h2>
      <CheckField
        label="Tylko ze scenariuszem"
        checked={withLesson}
        onChecked={topicSearch.filterByLesson}
      />
      <FilterBar>
        <FoldedFilters isChosen={level > 0 || withLesson}>
          {classes.length > 0 && (
            <FilterSelect
              label="Klasa"
              short="Klasa"
              all="Bez wyboru klasy"
              choices={classAndLevelChoices(classes)}
              value={schoolClass?.id ?? ""}
              onValue={topicSearch.chooseClass}
            />
          )}
          <FilterSelect
            label="Poziom klasy"
            short="Poziom"
            all="Wszystkie poziomy"
            choices={levelChoices}
            value={level ? String(level) : ""}
            onValue={topicSearch.changeLevel}
          />
        </FoldedFilters>
        <SearchField
          label="Szukaj tematu"
          placeholder="np. ułamki, rozgrzewka, Present Simple"
          maxLength={160}
          value={searchText}
          onValue={topicSearch.search}
        />
      </FilterBar>
      {!showsTopics && (
        <button type="button" className="button text" onClick={topicSearch.showAll}>
          Pokaż wszystkie tematy
        </button>
      )}
    </search>
  );
}
