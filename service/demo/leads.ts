/*
 * Fills the operators' inbox with a fixed set of enquiries whose dates are counted back from the
 * current day. An inbox that already holds a lead is left alone. Otherwise the list is walked from
 * the oldest entry to the newest, and each lead is stored before its reply, because the reply
 * refers to the lead's id.
 */
import type { Lead, LeadStatus } from "../../src/business/lead";
import { addDays } from "../../src/core/time/dates";
import { leadsIn } from "../administration/contact/leadStore";
import type { Store } from "../store/openStore";
import { timestampOf } from "./demoContext";
import { staffIdOf } from "./ids";
import { demoId } from "./seeded";

/**
 * Fields of Lead that aren't repeated here may be left out of an entry. `number`, `daysAgo`,
 * `status` and `reply` steer how the lead is added, and everything else goes into the stored
 * `data`.
 */
interface DemoLead extends Partial<Lead> {
  number: string;
  daysAgo: number;
  status: LeadStatus;
  name: string;
  school: string;
  email: string;
  role: string;
  topic: Lead["topic"];
  message: string;
  reply?: string;
}

/**
 * The newest entry comes first, and `number` falls as `daysAgo` rises. Keep this order when adding
 * entries, because addLeads relies on it when it reverses the list. Each number must be unique,
 * since the ids of the lead and of its reply are derived from it.
 */
const leads: readonly DemoLead[] = [
  {
    number: "0418",
    daysAgo: 1,
    status: "NEW",
    name: "Katarzyna Listek",
    school: "Szkoła Podstawowa w Brzozówce",
    email: "k.listek@sp-brzozowka.example",
    phone: "600 100 341",
    role: "Dyrektor",
    students: 410,
    topic: "Prezentacja dla szkoły",
    message:
      "Mamy 18 oddziałów i dziennik, którego nikt nie lubi. Czy można zobaczyć Państwa program na najbliższej radzie pedagogicznej?\n\nPotrzebujemy też wiedzieć, jak przenieść oceny z pierwszego półrocza.",
    plan: "cala-szkola",
    billing: "annual",
  },
  {
    number: "0417",
    daysAgo: 2,
    status: "NEW",
    name: "Tomasz Jeżyk",
    school: "indywidualnie",
    email: "t.jezyk@poczta.example",
    role: "Nauczyciel",
    students: 1,
    topic: "Konto nauczyciela",
    message: "Uczę fizyki w dwóch szkołach. Czy jedno konto wystarczy?",
  },
  {
    number: "0412",
    daysAgo: 6,
    status: "CONTACTED",
    name: "Anna Rzeczka",
    school: "Gmina Dębowo",
    email: "oswiata@debowo.example",
    phone: "600 100 356",
    role: "Samorząd / organ prowadzący",
    students: 1130,
    topic: "Wdrożenie wielu szkół",
    message: "Prowadzimy sześć szkół i szukamy wspólnego rozwiązania.",
    reply:
      "Dzień dobry, dziękujemy za wiadomość. Proponujemy zacząć od dwóch szkół i po miesiącu wspólnie ocenić, jak się sprawdza. Kiedy możemy zadzwonić?",
  },
  {
    number: "0409",
    daysAgo: 8,
    status: "CONTACTED",
    name: "Laura Whitfield",
    school: "indywidualnie",
    email: "laura.w@post.example",
    role: "Rodzic",
    students: 2,
    topic: "Konto rodziny",
    message:
      "We have just moved to Miłogród with two children, nine and twelve. Can they practise at home before they start at their new school?",
    locale: "en",
    reply:
      "Welcome to Miłogród! Yes: with a family account each child gets a place of their own, and everything can be read in English or Polish.",
  },
  {
    number: "0398",
    daysAgo: 20,
    status: "PILOT",
    name: "Marek Wiaterek",
    school: "Szkoła Podstawowa „Pod Lipą”",
    email: "sekretariat@podlipa.example",
    phone: "600 100 362",
    role: "Szkoła",
    students: 240,
    topic: "Prezentacja dla szkoły",
    message: "Zaczniemy od klas 4–6, a w następnym półroczu dołączy reszta szkoły.",
    reply: "Świetnie. Konta dla klas 4–6 są gotowe, a karty logowania wydrukuje sekretariat.",
  },
  {
    number: "0385",
    daysAgo: 33,
    status: "CONTACTED",
    name: "Piotr Wrzos",
    school: "Szkoła Podstawowa w Lipowie",
    email: "dyrektor@sp-lipowo.example",
    phone: "600 100 370",
    role: "Dyrektor",
    students: 175,
    topic: "Prezentacja dla szkoły",
    message: "Rada jest za. Wrócimy do rozmowy, gdy gmina zatwierdzi budżet.",
  },
  {
    number: "0371",
    daysAgo: 47,
    status: "WON",
    name: "Ewa Zorza",
    school: "Szkoła „Latawiec”",
    email: "ewa.zorza@latawiec.example",
    phone: "600 100 377",
    role: "Dyrektor",
    students: 28,
    topic: "Prezentacja dla szkoły",
    message: "Prosimy o umowę na dwa lata.",
    plan: "szkola-start",
    billing: "annual",
  },
  {
    number: "0366",
    daysAgo: 52,
    status: "CLOSED",
    name: "Hubert Kalina",
    school: "Szkoła Podstawowa nr 3 w Wierzbinach",
    email: "ksiegowosc@sp3-wierzbiny.example",
    role: "Administrator",
    topic: "Rozliczenia i faktury",
    message: "Na fakturze jest stary adres szkoły. Prosimy o korektę.",
    reply: "Korekta z nowym adresem jest już wystawiona. Przepraszamy za kłopot.",
  },
];

/** Adds the leads only once, since operators work on them afterwards. */
export function addLeads(store: Store, now: string): void {
  const inbox = leadsIn(store);
  // Even one lead, whether from this list or not, stops the filling. Entries added to the list
  // later therefore don't reach a store that has been filled before.
  if (inbox.all().length) return;
  const today = now.slice(0, 10);
  // Oldest first, in the order in which they arrived.
  for (const { number, daysAgo, status, reply, ...lead } of leads.toReversed()) {
    // If today is 2026-10-07, lead 0412 with `daysAgo` 6 arrives on 2026-10-01 at 16:40, and its
    // reply is dated 2026-10-02 at 07:52.
    const day = addDays(today, -daysAgo);
    const id = demoId(`lead:${number}`);
    // The answer falls on the day after the enquiry. An entry that is closed or has a reply
    // therefore needs a `daysAgo` of at least 2, or its answer could lie in the future early in
    // the morning.
    const answeredAt = timestampOf(`${addDays(day, 1)} 07:52`);
    // The reference takes the year in which the lead arrived, not the current one: on 2027-01-10,
    // lead 0366 is dated 2026-11-19 and becomes VE-2026-0366. In `data`, the entry is spread last,
    // so its own values replace the defaults, as `locale` "en" does for lead 0409.
    inbox.add({
      id,
      reference: `VE-${day.slice(0, 4)}-${number}`,
      status,
      version: 1,
      createdAt: timestampOf(`${day} 16:40`),
      closedAt: status === "CLOSED" ? answeredAt : "",
      data: { phone: "", application: "VovazEzozer", locale: "pl", ...lead },
    });
    // The status doesn't decide this: lead 0385 is CONTACTED but has no reply text, so only the
    // lead itself is stored.
    if (!reply) continue;
    // staffIdOf derives the id from the key, as addPeople does for the staff, so the author
    // needn't be looked up.
    inbox.addReply({
      id: demoId(`reply:${number}`),
      leadId: id,
      authorId: staffIdOf("super_admin"),
      message: reply,
      createdAt: answeredAt,
    });
  }
}
