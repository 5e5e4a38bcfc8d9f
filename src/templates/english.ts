export const english: Record<string, string> = {
  // Categories
  "Zgody i oświadczenia rodziców": "Parents’ consents and statements",
  "Zgody, upoważnienia do odbioru dziecka, usprawiedliwienia i oświadczenia rodziców.":
    "Consents, permission to collect a child, absence notes and statements by parents.",
  "Wnioski i deklaracje": "Applications and declarations",
  "Zwolnienia z zajęć, religia i etyka, edukacja domowa, egzaminy, legitymacja i świetlica.":
    "Exemptions from lessons, religion and ethics, home education, exams, pupil card and after-school care.",
  "Zaświadczenia, potwierdzenia, pisma, dyplomy i rejestry.":
    "Certificates, confirmations, letters, diplomas and registers.",
  "Decyzje i zarządzenia dyrektora": "The head teacher’s decisions and orders",
  "Decyzje administracyjne, zarządzenia, komisje egzaminacyjne i zawiadomienia.":
    "Administrative decisions, orders, exam panels and notifications.",
  "Rada pedagogiczna": "Teachers’ council",
  "Protokoły zebrań i egzaminów, uchwały, porządek obrad i listy obecności.":
    "Minutes of meetings and exams, resolutions, agendas and attendance lists.",
  "Wycieczki i wyjścia": "Trips and outings",
  "Karta wycieczki, lista uczestników, regulamin, program, instruktaż i rozliczenie.":
    "Trip form, list of participants, rules, programme, safety briefing and accounts.",
  "Wychowawca klasy": "Form tutor",
  "Pisma do rodziców, plan pracy wychowawczej, godziny wychowawcze i zebrania.":
    "Letters to parents, the tutor’s plan for the year, form time and meetings.",
  "Pomoc psychologiczno-pedagogiczna": "Learning and wellbeing support",
  "WOPFU, IPET, dostosowania, opinie o uczniu i ochrona małoletnich.":
    "Needs assessments, education plans, adjustments, reports on pupils and safeguarding.",
  "Dla uczniów": "For pupils",
  "Prośby do nauczycieli, konkursy, samorząd uczniowski i wolontariat.":
    "Requests to teachers, competitions, pupil council and volunteering.",
  "Organizacja szkoły": "Running the school",
  "Regulaminy, procedury bezpieczeństwa, harmonogramy, plan pracy i ogłoszenia.":
    "Rules, safety procedures, schedules, the school’s plan and notices.",
  "Ocena opisowa (klasy I–III)": "Descriptive assessment (years 1–3)",
  "Gotowe sformułowania według obszarów edukacji i trzech poziomów osiągnięć.":
    "Ready sentences for each area of learning at three levels of achievement.",
  "Pochwały, informacje i uwagi": "Praise, information and remarks",
  "Rzeczowe wpisy o zachowaniu do dziennika lub wiadomości do rodziców.":
    "Factual notes on behaviour for the register or for messages to parents.",

  // Kinds of document
  Zgody: "Consents",
  Upoważnienia: "Authorisations",
  Usprawiedliwienia: "Absence notes",
  Oświadczenia: "Statements",
  Wnioski: "Applications",
  Zaświadczenia: "Certificates",
  Pisma: "Letters",
  Decyzje: "Decisions",
  Zarządzenia: "Orders",
  Protokoły: "Minutes",
  Uchwały: "Resolutions",
  Regulaminy: "Rules",
  Harmonogramy: "Schedules",
  Plany: "Plans",
  Karty: "Forms",
  Listy: "Lists",
  Procedury: "Procedures",
  "Ocena opisowa": "Descriptive assessment",
  Pochwały: "Praise",
  Informacje: "Information",
  Uwagi: "Remarks",

  // For whom
  Wychowawca: "Form tutor",
  Dyrekcja: "School leaders",
  Specjalista: "Specialist",

  // Counts
  wzór: "template",
  wzory: "templates",
  wzorów: "templates",
};
