import { useRef, useState } from "react";
import { flushSync } from "react-dom";
import { useLocation } from "react-router";
import { apiJson } from "../../core/api/client";
import { tabStorage } from "../../core/api/tabStorage";
import { hasKeptInput, idInDraftKey, prefillForm } from "../../core/forms/keptInput";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import type { Bootstrap } from "../../core/school/bootstrap";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { addDays, schoolYearStart, warsawToday } from "../../core/time/dates";
import { AbsenceList } from "./AbsenceList";
import { ExcuseDecisionDialog, excuseDecisionDraftKey } from "./ExcuseDecisionDialog";
import { ExcuseRequestDialog, excuseDraftKey } from "./ExcuseRequestDialog";
import { ExcuseRequestList } from "./ExcuseRequestList";
import { readExcuseDraft } from "./excuseDraft";
import { type Absence, type ExcuseRequest, hasPendingRequest, matchingRequests } from "./excuses";
import "./ExcusesPage.css";

interface Excuses {
  absences: Absence[];
  requests: ExcuseRequest[];
  /** Why the request that the assistant has prepared was not opened. */
  notOpened?: string;
}

/** Unexcused absences, the parents' requests to excuse them, and the school's decisions. */
export function ExcusesPage() {
  const { b, toast } = useSchool();
  const { key: visit } = useLocation();
  const lists = useRef<HTMLDivElement>(null);
  const [absenceToExcuse, setAbsenceToExcuse] = useState<Absence>();
  const [requestToDecide, setRequestToDecide] = useState<ExcuseRequest>();

  // The assistant opens this address again for each request that it has prepared.
  const excuses = useLoad<Excuses>(`excuses ${visit}`, {
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
    async read(signal) {
      const loaded = await readExcuses(signal, b);
      return signal.aborted ? loaded : { ...loaded, notOpened: openDraft(loaded) };
    },
  });

  useDropSavedInput(excuses.data?.requests, (requests, draftKey, body) => {
    const decided = requests.find(({ id }) => draftKey === excuseDecisionDraftKey(id));
    if (decided) return decided.status !== "PENDING";
    return idInDraftKey(draftKey, "excuse") !== undefined && matchingRequests(body, requests);
  });

  /**
   * Opens the request that the assistant has prepared, only once. Returns the reason if that is not
   * possible.
   */
  function openDraft({ absences, requests }: Excuses): string | undefined {
    const draft = readExcuseDraft(tabStorage.read("vs_excuse_draft"));
    tabStorage.remove("vs_excuse_draft");
    if (!draft) return undefined;
    const { date, reason } = draft;
    const ofDay = absences.filter(({ data }) => data.day === date);
    if (!ofDay.length) {
      return `Nie znaleziono nieobecności z dnia ${date}. Wybierz nieobecność z listy.`;
    }
    // Several children may have been absent on that day. Choose one without a pending request.
    const absence = ofDay.find((one) => !hasPendingRequest(one, requests));
    if (!absence) return `Wniosek o usprawiedliwienie z dnia ${date} już czeka na decyzję.`;
    const draftKey = excuseDraftKey(absence);
    if (reason && !hasKeptInput(b.user.id, draftKey)) prefillForm(b.user.id, draftKey, { reason });
    setAbsenceToExcuse(absence);
    return undefined;
  }

  async function close(notice?: string) {
    flushSync(() => {
      setAbsenceToExcuse(undefined);
      setRequestToDecide(undefined);
    });
    // The button that opened the dialog may disappear, and focus would be lost with it.
    if (notice) lists.current?.focus({ preventScroll: true });
    // Reload even after an error: the response may have been lost after the server saved the
    // request.
    await excuses.reload();
    if (notice) toast(notice);
  }

  return (
    <>
      <PageHead
        title="Usprawiedliwienia"
        text="Nieobecność, wniosek rodzica i decyzja wychowawcy — w jednym miejscu."
      />
      <ErrorNotice error={excuses.data?.notOpened} />
      {!absenceToExcuse && (
        <UnsentForms of="excuse" items={excuses.data?.absences} onOpen={setAbsenceToExcuse} />
      )}
      <LoadedPart from={excuses}>
        {({ absences, requests }) => (
          <div className="excuses" ref={lists} tabIndex={-1}>
            <AbsenceList absences={absences} requests={requests} onRequest={setAbsenceToExcuse} />
            <ExcuseRequestList requests={requests} onDecide={setRequestToDecide} />
          </div>
        )}
      </LoadedPart>
      {absenceToExcuse && (
        <ExcuseRequestDialog
          key={absenceToExcuse.id}
          absence={absenceToExcuse}
          requests={excuses.data?.requests ?? []}
          onClose={() => close()}
          onSent={() => close("Wniosek przekazany do rozpatrzenia.")}
        />
      )}
      {requestToDecide && (
        <ExcuseDecisionDialog
          request={requestToDecide}
          onClose={() => close()}
          onDecided={(accepted) =>
            close(
              accepted
                ? "Decyzja zapisana. Frekwencja została zaktualizowana."
                : "Decyzja zapisana.",
            )
          }
        />
      )}
    </>
  );
}

async function readExcuses(signal: AbortSignal, { school, classes }: Bootstrap): Promise<Excuses> {
  const [attendance, excuses] = await Promise.all([
    apiJson<{ items: Absence[] }>("/records/attendance", { signal }),
    apiJson<{ items: ExcuseRequest[] }>("/records/excuses", { signal }),
  ]);
  // Absences of earlier school years can no longer be excused. The year in the settings is typed by
  // hand, perhaps in spring for the next year. It counts only if a class has it, and from July.
  const today = warsawToday();
  const year = classes.find(({ year }) => year === school.settings.year)?.year;
  const start = year && `${year.slice(0, 4)}-09-01`;
  const yearStart = start && start <= addDays(today, 62) ? start : schoolYearStart(today);
  return {
    absences: attendance.items.filter(
      ({ data }) => data.status === "Nieobecny" && data.day >= yearStart,
    ),
    requests: excuses.items.filter(
      ({ status, data }) => status !== "PENDING" || data.to >= yearStart,
    ),
  };
}
