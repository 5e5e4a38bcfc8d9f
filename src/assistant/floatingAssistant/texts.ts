/*
 * Holds the Polish texts of the floating assistant, in groups by the part that uses them. Entries
 * that depend on a name, a label or a reason are functions; the others are fixed strings. Limits
 * are inserted from `assistantLimits` when the module loads, so a message states the same number
 * that `buildPanel` and `buildReportForm` put into `maxlength`. `feedbackTexts.kinds` needs a key
 * for each value of `assistantReportKinds`, because the report form looks up its option labels
 * there.
 */
import { actionNamePattern } from "../protocol/checks";
import { assistantLimits } from "../protocol/limits";

// untranslated: the floating assistant speaks Polish, whatever the language of the page.
export const elementTexts = {
  wrongContext: "setContext oczekuje obiektu, funkcji albo null.",
  wrongActionName: `Nazwa akcji musi pasować do ${actionNamePattern}.`,
  noHandler: "Akcja wymaga funkcji handler.",
  tooManyActions: `Można zarejestrować najwyżej ${assistantLimits.actions} akcji.`,
  nothing: "brak",

  tooLong: `Wiadomość jest zbyt długa (maksymalnie ${assistantLimits.message} znaków).`,
  noAnswer: "Brak odpowiedzi.",
  goOn: "Kontynuuj.",
  // Inserts the name unchanged: `unknownAction("zoom")` gives "Odrzucono nieznaną akcję: zoom".
  // The fixed text below it names no action.
  unknownAction: (name: string) => `Odrzucono nieznaną akcję: ${name}`,
  unknownActionResult: "Nieznana akcja – nie została wykonana.",
  declinedResult: "Użytkownik anulował akcję.",
  doneResult: "Wykonano.",
  // Unlike the fixed `doneResult`, this names the action by its label: "Zapisz" gives "Wykonano:
  // Zapisz".
  done: (label: string) => `Wykonano: ${label}`,
  // Carries the reason but not the action, while `failed` carries the label but not the reason.
  // Whoever needs both has to use both.
  failedResult: (reason: string) => `Błąd: ${reason}`,
  // The label comes after a colon, so it needs no Polish case ending and fits in any grammatical
  // form.
  failed: (label: string) => `Nie udało się wykonać: ${label}`,
};

// untranslated: as above.
export const panelTexts = {
  app: "Aplikacja",
  // The app's name stands after the dash in its basic form: "Ułamki" gives "Otwórz asystenta AI –
  // Ułamki".
  open: (app: string) => `Otwórz asystenta AI – ${app}`,
  subtitle: "Asystent AI",
  speaker: "Czytaj odpowiedzi na głos",
  speakerOn: "Odpowiedzi będą czytane na głos.",
  speakerOff: "Czytanie na głos wyłączone.",
  reset: "Nowa rozmowa",
  close: "Zamknij asystenta",
  closeTip: "Zamknij (Esc)",
  log: "Rozmowa z asystentem",
  input: "Wiadomość do asystenta",
  placeholder: "Napisz wiadomość…",
  send: "Wyślij",
  sendTip: "Wyślij (Enter)",
  stop: "Zatrzymaj odpowiedź",
  writing: "Asystent pisze…",
  busy: {
    reply: "Asystent odpowiada…",
    action: "Potwierdź lub anuluj akcję asystenta.",
  },

  card: "Potwierdzenie akcji asystenta",
  cardQuestion: "Asystent chce wykonać:",
  allow: "Wykonaj",
  decline: "Anuluj",
  allowed: "Zatwierdzono.",
  declined: "Anulowano.",
};

// untranslated: as above.
export const voiceTexts = {
  record: "Nagraj wiadomość głosową",
  stop: "Zatrzymaj nagrywanie",
  recording: "Nagrywanie… kliknij mikrofon ponownie, aby zakończyć.",
  transcribing: "Rozpoznawanie mowy…",
  tooLong: "Nagranie jest zbyt długie.",
  nothingHeard: "Nie rozpoznano wypowiedzi. Spróbuj ponownie.",
  failures: {
    unsupported: "Nagrywanie głosu nie jest obsługiwane w tej przeglądarce.",
    refused: "Brak dostępu do mikrofonu.",
    broken: "Nie udało się uruchomić nagrywania.",
  },
};

// untranslated: as above.
export const feedbackTexts = {
  up: "Pomogło",
  down: "Nie pomogło",
  reportLink: "Zgłoś problem",
  groupLabel: "Oceń odpowiedź asystenta",
  reportTitle: "Zgłoszenie problemu z odpowiedzią",
  kind: "Rodzaj problemu",
  kinds: { wrong: "Błędna odpowiedź", unsafe: "Niebezpieczna treść", other: "Inne" },
  note: `Opis (opcjonalnie, do ${assistantLimits.reportNote} znaków)`,
  consent:
    "Zgadzam się, aby administrator zobaczył to pytanie i odpowiedź, żeby poprawić asystenta",
  privacy:
    "Ocena „Pomogło / Nie pomogło” jest anonimowym licznikiem. Pytanie i odpowiedź trafią do administratora tylko po zaznaczeniu zgody powyżej.",
  send: "Wyślij zgłoszenie",
  cancel: "Anuluj",
  sending: "Wysyłanie…",
};
