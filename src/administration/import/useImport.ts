import { type RefObject, useEffect, useRef, useState } from "react";
import { ApiError, errorText, wasRefused } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { unsentWork } from "../../core/api/unsentWork";
import { forgetSharedFile, saveOrShareFile } from "../../core/files/saveOrShareFile";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { confirmLeave, type LeaveWords } from "../../core/unsaved/leaving";
import { useUnsaved } from "../../core/unsaved/useUnsaved";
import { type Faults, faultsIn } from "./faultyLines";
import type { ImportPreview, ImportResult } from "./pupilImport";

const LARGEST_FILE = 500_000;
const PASSWORD_FILE = "VovazEzozer-prywatne-dostepy.json";

const unsavedPasswords: LeaveWords = {
  title: "Początkowe hasła są tylko tutaj",
  text: "Nikt nie odczyta ich drugi raz. Najpierw pobierz prywatne dane dostępowe.",
  leave: "Porzuć hasła",
  stay: "Zostań",
};

const lostResponse: LeaveWords = {
  title: "Nie wiadomo, czy import się udał",
  text: "Zatwierdź ten sam podgląd jeszcze raz. Bez niego początkowe hasła przepadną.",
  leave: "Porzuć podgląd",
  stay: "Zostań",
};

const noFaults: Faults = new Map();

/** The state that survives the end of a session: the list, its preview and the new passwords. */
interface UnfinishedImport {
  csv: string;
  isTyped: boolean;
  delimiter: string;
  preview?: ImportPreview;
  faults: Faults;
  result?: ImportResult;
  /**
   * `unanswered`: the import was sent, but no response has arrived. `unsaved`: the passwords exist
   * only on this screen.
   */
  passwordState: "none" | "unanswered" | "unsaved";
}

/** Only in the tab's memory, since it contains passwords. */
const unfinishedImports = unsentWork<UnfinishedImport>();
const KEY = "import";

/** The import of a list of pupils: edit, check, import, save the passwords. */
export function useImport(page: RefObject<Element | null>) {
  const { b, refresh, toast } = useSchool();
  const userId = b.user.id;
  const [restored] = useState(() => unfinishedImports.read(userId, KEY));
  const action = useAction();
  const [csv, setCsv] = useState(restored?.csv ?? "");
  const [fileName, setFileName] = useState("");
  const [delimiter, setDelimiter] = useState(restored?.delimiter ?? ";");
  const [preview, setPreview] = useState(restored?.preview);
  const [faults, setFaults] = useState(restored?.faults ?? noFaults);
  const [result, setResult] = useState(restored?.result);
  const [passwordState, setPasswordState] = useState(restored?.passwordState ?? "none");
  const [isTyped, setTyped] = useState(restored?.isTyped ?? false);
  const [isCommitting, setCommitting] = useState(false);
  const latestCsv = useRef(csv);
  const mayReplace = () => confirmLeave(page.current ?? undefined);

  const forget = () => unfinishedImports.drop(userId, KEY);
  useUnsaved(page, passwordState === "unsaved", unsavedPasswords, forget);
  useUnsaved(page, passwordState === "unanswered", lostResponse, forget);
  useUnsaved(page, isTyped, undefined, forget);
  useEffect(() => {
    if (passwordState === "none" && !isTyped) unfinishedImports.drop(userId, KEY);
    else
      unfinishedImports.keep(userId, KEY, {
        csv,
        isTyped,
        delimiter,
        preview,
        faults,
        result,
        passwordState,
      });
  }, [userId, csv, isTyped, delimiter, preview, faults, result, passwordState]);

  useEffect(() => {
    // The app may have been closed before the cleanup below could run.
    void forgetSharedFile(PASSWORD_FILE);
    return () => void forgetSharedFile(PASSWORD_FILE);
  }, []);

  function showText(text: string, typed: boolean): void {
    latestCsv.current = text;
    setCsv(text);
    setTyped(typed && text !== "");
    setPreview(undefined);
  }

  async function edit(text: string) {
    // Only the preview of the old text can repeat the import whose response was lost.
    if (passwordState === "unanswered") {
      if (!(await mayReplace())) return;
      setPasswordState("none");
    }
    showText(text, true);
  }

  async function readFile(file: File) {
    if (file.size > LARGEST_FILE) {
      action.showError("Maksymalny rozmiar to 500 KB.");
      return;
    }
    if (!(await mayReplace())) return;
    action.showError("");
    // Use the line breaks of a text field: otherwise the first typed letter would change every
    // line.
    showText((await file.text()).replace(/\r\n?/g, "\n"), false);
    setFaults(noFaults);
    setFileName(file.name);
    setResult(undefined);
    setPasswordState("none");
  }

  async function check() {
    if (passwordState !== "none" && !(await mayReplace())) return;
    const checked = await action.run(() =>
      apiSend<ImportPreview>("/import/preview", { csv, delimiter }),
    );
    // The text was edited during the check, so the result no longer fits.
    if (!checked || latestCsv.current !== csv) return;
    setPreview(checked.result);
    setFaults(faultsIn(csv, checked.result.items));
    setResult(undefined);
    setPasswordState("none");
  }

  async function commit({ id }: ImportPreview) {
    setCommitting(true);
    setPasswordState("unanswered");
    const done = await action.run(async () => {
      try {
        return await apiSend<ImportResult>(apiPath`/import/${id}/commit`, {});
      } catch (error) {
        const { status = 0 } = error instanceof ApiError ? error : {};
        // After 404 and 409 this preview can no longer return the passwords. After other refusals,
        // such as an ended session, their state is the same as before this attempt.
        if (status === 404 || status === 409) setPasswordState("none");
        else if (wasRefused(status)) setPasswordState(passwordState);
        throw error;
      }
    });
    setCommitting(false);
    if (!done) return;
    const { count, access } = done.result;
    setResult(done.result);
    setPasswordState(access.length ? "unsaved" : "none");
    showText("", false);
    setFileName("");
    void refresh();
    toast(`Zaimportowano ${count} uczniów.`);
  }

  async function savePasswords({ access }: ImportResult) {
    const text = JSON.stringify(access, undefined, 2);
    const file = new Blob([text], { type: "application/json" });
    try {
      if (await saveOrShareFile(file, PASSWORD_FILE)) setPasswordState("none");
    } catch (error) {
      action.showError(errorText(error));
    }
  }

  return {
    csv,
    fileName,
    delimiter,
    setDelimiter,
    preview,
    faults,
    result,
    action,
    isCommitting,
    edit,
    readFile,
    check,
    commit,
    savePasswords,
  };
}
