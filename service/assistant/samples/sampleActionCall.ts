import { foldSearchText } from "../../../src/core/search/searchText";

interface SampleCall {
  name: string;
  arguments: Record<string, string>;
}

/** By screen: the beginnings of words that ask for it. */
const screens: Record<string, readonly string[]> = {
  schedule: ["plan"],
  gradebook: ["ocen", "dziennik"],
  assignments: ["zadan"],
  excuses: ["usprawiedliw"],
  materials: ["material"],
  messages: ["wiadomosc"],
};

/**
 * Returns the action for a message such as "Otwórz plan", "Otwórz zadanie Zielnik", "Usprawiedliw
 * 2026-12-01 choroba" or "Pomoc: szablony". Undefined if the page doesn't offer this action.
 */
export function sampleActionCall(
  message: string,
  offered: readonly { name: string }[],
): SampleCall | undefined {
  const call = requestedCall(message);
  return offered.some(({ name }) => name === call?.name) ? call : undefined;
}

function requestedCall(message: string): SampleCall | undefined {
  const task = message.match(/^otw[óo]rz zadanie\s+(.+)$/i)?.[1];
  if (task) return { name: "open_assignment", arguments: { title: task } };
  const excuse = message.match(/^usprawiedliw\s+(\S+)\s*(.*)$/i);
  if (excuse) {
    const [, date = "", reason = ""] = excuse;
    return { name: "draft_excuse_request", arguments: { date, reason } };
  }
  const topic = message.match(/^pomoc:\s*(.+)$/i)?.[1];
  if (topic) return { name: "open_help", arguments: { topic } };
  if (!/^otw[óo]rz\s/i.test(message)) return undefined;
  const words = ` ${foldSearchText(message)}`;
  const screen = Object.keys(screens).find((id) =>
    screens[id]?.some((word) => words.includes(` ${word}`)),
  );
  return screen ? { name: "navigate_to", arguments: { screen } } : undefined;
}

/**
 * Converts the result of an action, which is written for the assistant, to a sentence for the user.
 */
export function sampleActionResult({ ok, summary }: { ok: boolean; summary: string }): string {
  if (ok) return summary;
  // The user has declined the action, or has returned to their unsaved changes.
  if (summary.includes("Użytkownik")) return "Dobrze, zostaje tak, jak jest.";
  return `To się nie udało. ${summary.replace(/^Błąd: /, "")}`;
}
