import { useEffect, useEffectEvent, useRef } from "react";
import { useLocation, useNavigate } from "react-router";
import { tabStorage } from "../../../core/api/tabStorage";
import { filterState } from "../../../core/lists/keptFilters";
import { stripLocalePrefix } from "../../../core/locale/locale";
import { useSchool } from "../../../core/school/SchoolContext";
import { confirmLeave } from "../../../core/unsaved/leaving";
import { assistantEndpoint } from "../../schoolAssistant";
import { coversPage } from "../panelKeys";
import {
  assistantActionLabel,
  assistantActionsForRole,
  runAssistantAction,
} from "./assistantActions";
import { assistantAppName, buildAssistantPageContext } from "./assistantPageContext";
import { useAssistant } from "./useAssistant";

const assistantAccent = "#4f46e5";

const noFilter = filterState({ classId: "", studentId: "", since: "" });

/** The open panel could cover the page that has just opened. */
function uncoverPage(): void {
  if (coversPage()) window.CorvantaAssistant?.close();
}

/**
 * Adds the floating assistant while the user is signed in. Renders nothing itself: the assistant is
 * a separate script, which gets the user's current screen and the allowed actions from here.
 */
export function AssistantHost() {
  const { id, role } = useSchool().b.user;
  const isReady = useAssistant(id);
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  const element = useRef<HTMLElement>(null);
  // The assistant's button would cover the message field.
  const isHidden = pathname === "/app/messages";

  // Right after an action, React may not have rendered the new page yet: ask the browser.
  const describePage = useEffectEvent(() =>
    buildAssistantPageContext(role, stripLocalePrefix(location.pathname)),
  );
  const act = useEffectEvent(async (name: string, given: Record<string, unknown>) => {
    const outcome = runAssistantAction(role, name, given);
    if (!outcome.ok) throw new Error(outcome.summary);
    const { path, draft, summary } = outcome;
    if (path !== pathname + search && !(await confirmLeave())) {
      // untranslated: the assistant speaks Polish in either language.
      throw new Error("Użytkownik wrócił do niezapisanych zmian.");
    }
    if (draft) tabStorage.write("vs_excuse_draft", JSON.stringify(draft));
    // A search must cover all classes, so clear the screen's filters.
    const isSearch = path.includes("?");
    void navigate(path, { state: isSearch ? noFilter : undefined });
    uncoverPage();
    return summary;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the Back button also changes the page.
  useEffect(uncoverPage, [pathname]);

  useEffect(() => {
    const assistant = window.CorvantaAssistant;
    if (!isReady || !assistant) return;
    assistant.setContext(() => describePage());
    const actions = assistantActionsForRole(role);
    for (const { name, ...declared } of actions) {
      assistant.registerAction(name, {
        ...declared,
        confirm: true,
        label: (given) => assistantActionLabel(name, given),
        handler: (given) => act(name, given),
      });
    }
    return () => {
      for (const { name } of actions) assistant.unregisterAction(name);
      assistant.setContext(null);
    };
  }, [isReady, role]);

  useEffect(() => {
    if (!isReady) return;
    const assistant = document.createElement("corvanta-assistant");
    const attributes = {
      lang: "pl",
      endpoint: assistantEndpoint,
      "app-name": assistantAppName,
      accent: assistantAccent,
      position: "right",
    };
    for (const [name, value] of Object.entries(attributes)) assistant.setAttribute(name, value);
    document.body.append(assistant);
    element.current = assistant;

    // The phone app also sends Escape for the Back button. If the key has already closed something
    // else, the assistant stays open.
    const closeByKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape" || event.defaultPrevented) return;
      if (!assistant.classList.contains("open")) return;
      event.preventDefault();
      window.CorvantaAssistant?.close();
    };
    window.addEventListener("keydown", closeByKey);
    return () => {
      window.removeEventListener("keydown", closeByKey);
      assistant.remove();
      element.current = null;
    };
  }, [isReady]);

  useEffect(() => {
    if (!isReady || !element.current) return;
    element.current.hidden = isHidden;
    // While the assistant is hidden, the user could not stop its speech or recording.
    if (isHidden) window.CorvantaAssistant?.close();
  }, [isReady, isHidden]);

  // Must come after the effect that removes the element: until then, the element may store the
  // conversation again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the conversation belongs to one user.
  useEffect(() => () => tabStorage.remove(`corvanta-assistant:${assistantEndpoint}`), [id]);

  return null;
}
