import { type Role, teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import { useUiWords } from "../../core/translation/useUiWord";
import type { StudioTab } from "./ConversationRunner";

interface StartContent {
  title: string;
  text: string;
  suggestions: readonly string[];
}

const forPupils: StartContent = {
  title: "Zacznijmy od jednego pytania.",
  text: "Velta pomoże Ci znaleźć własny sposób. Nie odrobi zadania za Ciebie.",
  suggestions: ["Nie rozumiem ułamków", "Jak zacząć opowiadanie?"],
};

const forOthers: StartContent = {
  title: "Co dziś przygotujemy?",
  text: "Porządkuj pomysły, planuj lekcję i szukaj sposobów na wspólną naukę.",
  suggestions: ["Pomóż mi zaplanować lekcję", "Zaproponuj ćwiczenie bez ekranu"],
};

const commands = ["Otwórz plan lekcji", "Otwórz centrum możliwości", "Otwórz zadania"];
const teacherCommand = "Przygotuj kartkówkę dla klasy 4A z ułamków";
const otherCommand = "Otwórz codzienną naukę";

/**
 * In English, this command is shown with the translation of the second text, which names the screen
 * as the menu does.
 */
const commandMeanings = { "Otwórz plan lekcji": "Otwórz mój plan lekcji" };

function startContentFor(tab: StudioTab, role: Role): StartContent {
  if (tab === "conversation") return role === "STUDENT" ? forPupils : forOthers;
  const isTeacher = teachingStaffRoles.includes(role);
  return {
    title: "Powiedz, dokąd przechodzimy.",
    text: "Sprawdź treść polecenia przed wykonaniem. Publikowanie, usuwanie i ocenianie pozostają pod Twoją kontrolą.",
    suggestions: [...commands, isTeacher ? teacherCommand : otherCommand],
  };
}

interface StudioSuggestionsProps {
  tab: StudioTab;
  onChoose: (text: string) => void;
}

/** Suggestions for the first message. A click only fills the field and does not send. */
export function StudioSuggestions({ tab, onChoose }: StudioSuggestionsProps) {
  const { role } = useSchool().b.user;
  const uiText = useUiText();
  const uiWord = useUiWords(commandMeanings);
  const { title, text, suggestions } = startContentFor(tab, role);
  return (
    <div className="studio-start">
      <h2>{title}</h2>
      <p>{text}</p>
      <ul>
        {suggestions.map((suggestion) => (
          <li key={suggestion}>
            <button
              type="button"
              className="button"
              onClick={() => onChoose(uiText(uiWord(suggestion)))}
            >
              {uiWord(suggestion)}
            </button>
          </li>
        ))}
      </ul>
    </div>
  );
}
