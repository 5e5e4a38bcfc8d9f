/**
 * Words that find a module although they are not in its title, by module id: phrases as users type
 * them, separated by commas. English ones let an English query find a Polish title.
 */
// untranslated: compared with what users type, and never shown.
const phrases = {
  progress: `
    rozwój ucznia, postępy dziecka, mocne strony, obszary do ćwiczeń, raport rodzica,
    historia nauki, student progress, child progress, strengths, parent report,
    learning history, postępy, jak idzie dziecku, mocne strony ucznia, raport postępów,
    podsumowanie tygodnia`,
  clubs: `
    zajęcia dodatkowe, koła zainteresowań, świetlica, lista rezerwowa, zapisy na zajęcia,
    zajęcia wyrównawcze, additional classes, clubs, after school, waiting list, kółko,
    kółko zainteresowań, zajęcia pozalekcyjne, zajęcia rozwijające, chór, zajęcia sportowe,
    basen`,
  "school-years": `
    zamknięcie roku, świadectwa, arkusze ocen, promocja uczniów, nowy rok szkolny,
    archiwum roku, ukończenie szkoły, kolejny rok, school year, year closure, certificates,
    year archive, next school year, koniec roku, zakończenie roku szkolnego,
    promocja do następnej klasy`,
  organizations: `
    sieci szkół, wiele szkół, samorząd, organ prowadzący, ministerstwo, raport zbiorczy,
    wieloszkolny, multiple schools, school network, district, ministry, aggregate report`,
  commerce: `
    dane firmy, stripe, przelewy24, p24, fakturownia, nip, integracja płatności, sprzedawca,
    company details, billing settings, payments, seller`,
  classification: `
    klasyfikacja, oceny roczne, oceny śródroczne, zestawienie klasyfikacji, rada pedagogiczna,
    ocena opisowa, publikacja ocen, annual grades, end of year assessment, classification,
    oceny końcowe, oceny semestralne, zachowanie roczne, oceny na półrocze, oceny półroczne,
    wystawianie ocen, rada klasyfikacyjna, nieklasyfikowany`,
  pomoc: `
    poproś o pomoc, potrzebuję pomocy, porozmawiaj z pedagogiem, zgłoś problem w szkole,
    prośba o rozmowę, ktoś mnie krzywdzi, ask for help, school support, talk to a counsellor,
    potrzebuję wsparcia, smutno mi, boję się, telefon zaufania`,
  consultations: `
    konsultacje, spotkanie z nauczycielem, dyzur nauczyciela, rezerwacja terminu,
    rozmowa z wychowawca, consultations, teacher meeting, appointment booking, wywiadówka,
    zebranie z rodzicami, zebranie, spotkanie z rodzicami, dzień otwarty, drzwi otwarte szkoły,
    umówienie spotkania, termin rozmowy, rozmowa z nauczycielem, parent teacher meeting`,
  exams: `
    sprawdziany online, testy online, kartkówki online, moje sprawdziany, wyniki sprawdzianów,
    sesje egzaminacyjne, online tests, online exams, test results, egzamin online,
    test na komputerze, sprawdzian na platformie, wyniki testu, moje wyniki z testów`,
  dashboard: "start, pulpit, strona główna, home, dashboard, ekran główny, menu główne",
  notifications: `
    dzwonek, alerty, powiadomienia, nowości, notifications, alerts, bell, powiadomienia push,
    ciche godziny, push`,
  centrum: "moduły, funkcje, skróty, centrum możliwości, features, modules, feature centre",
  studio: `
    głos, mikrofon, rozmowa, awatar, asystent głosowy, voice, microphone, avatar,
    conversation studio, sterowanie głosem, polecenia głosowe, mów do aplikacji`,
  planner: `
    plan lekcji, grafik, rozkład zajęć, kalendarz lekcji, co mam dzisiaj, harmonogram,
    timetable, schedule, lesson plan, what do I have today, plan zajęć, rozkład lekcji, dzwonki,
    godziny lekcji, tygodniowy plan, co mam jutro, lekcje jutro, grafik zajęć, terminarz`,
  attendance: `
    obecność, nieobecności, frekwencja, lista obecności, attendance, absences,
    register attendance, spóźnienia, spóźnienie, sprawdzanie obecności,
    godziny nieusprawiedliwione, procent obecności, statystyka frekwencji, kto był nieobecny`,
  grades: `
    stopnie, wyniki, oceny, grades, marks, results, stopień, ocena, jedynka, szóstka, średnia,
    nowe oceny, poprawa oceny, plusy i minusy`,
  gradebook: `
    dziennik, e dziennik, librus, mobidziennik, tabela ocen, gradebook, school register,
    dziennik elektroniczny, edziennik, e-dziennik, vulcan, uonet, synergia, idziennik,
    dziennik szkolny, średnia ocen, przewidywane, proponowane, ocena przewidywana, zagrożenie,
    zagrożenia`,
  assignments: `
    praca domowa, zadanie domowe, zadania, terminy prac, homework, assignments, due dates,
    zadane, co jest zadane, zadanie na jutro, prace domowe, termin oddania, pd`,
  materials: `
    biblioteka, pliki, materiały, scenariusze, karty pracy, materials, library, files,
    worksheets, materiały dydaktyczne, pomoce dydaktyczne, zasoby dla nauczyciela`,
  lab: `
    stwórz ręcznie, bez ai, szablony, pracownia lekcji, kreator lekcji, lesson workspace,
    manual lesson, without ai, templates, stwórz lekcję, zaprojektuj lekcję, scenariusz od zera`,
  questionbank: `
    gotowe zestawy, gotowe sprawdziany, biblioteka testów, biblioteka kartkówek, materiały zpe,
    zpe, bank pytań, kartkówka, sprawdzian, test, egzamin, question bank, ready made tests,
    test library, quiz bank, klasówka, sprawdzian wiadomości, test wiedzy, zestaw pytań,
    gotowa kartkówka, gotowy test, pytania testowe, arkusz egzaminacyjny, egzamin ósmoklasisty,
    próbny egzamin`,
  review: `
    ocenianie, oddane prace, do sprawdzenia, informacja zwrotna, marking, submissions, feedback,
    sprawdzanie prac, poprawa prac, komentarz do pracy, ocena pracy domowej`,
  excuses: `
    usprawiedliwienia, usprawiedliw nieobecność, wniosek rodzica, absence excuse,
    excuse an absence, parent application, usprawiedliwienie, usprawiedliwienie nieobecności,
    usprawiedliwka, zwolnienie z lekcji, zwolnienie lekarskie, zwolnienie z wf,
    wcześniejsze wyjście ze szkoły, zgłoś nieobecność dziecka, dziecko jest chore, absence note,
    sick note`,
  messages: `
    pocztę, poczta, kontakt, wiadomości, skrzynka, messages, inbox, mail, napisz do nauczyciela,
    napisz do wychowawcy, czat, korespondencja, kontakt z wychowawcą, odpowiedz rodzicowi`,
  trips: `
    wycieczki, zgody na wyjazd, lista uczestników, wyjazd szkolny, decyzja opiekuna,
    school trips, trip consent, participants, wycieczka, wycieczka klasowa, zielona szkoła,
    biwak, wyjazd, zgoda na wycieczkę, permission slip`,
  announcements: `
    ogłoszenia, komunikaty, tablica ogłoszeń, announcements, noticeboard, ogłoszenie, komunikat,
    komunikat dyrektora, aktualności, informacje dla rodziców`,
  projects: `
    projekty, zespoły, praca grupowa, projects, teams, group work, veltaproject,
    projekt edukacyjny, projekt klasowy`,
  practice: `
    ćwiczenia, nauka, trening, powtórka, practice, exercises, daily learning, codzienna ścieżka,
    tabliczka mnożenia, ortografia, dyktando, ó czy u, rz czy ż, ch czy h, angielskie słówka,
    czytanie ze zrozumieniem, zegar, pieniądze i reszta`,
  quests: `
    misje, quest, odznaki, missions, badges, veltaquest, las liczb, kraina słów, planeta wiedzy,
    strefa ai, przygoda, gra edukacyjna, punkty doświadczenia`,
  safe: `
    cyberbezpieczeństwo, bezpieczeństwo w internecie, phishing, cyber safety, online safety,
    dazirodur, cybermiasto, bezpieczne hasła, oszustwo w internecie, fałszywa reklama, deepfake,
    fake news, hejt, cyberprzemoc, prywatność w sieci, nieznajomy w internecie`,
  classes: `
    uczniowie, klasy, grupy, students, classes, groups, lista uczniów, moja klasa, wychowankowie`,
  users: `
    konta, użytkownicy, uprawnienia, users, accounts, permissions, dodaj konto, konto ucznia,
    konto rodzica, role, dostępy`,
  settings: `
    ustawienia szkoły, konfiguracja szkoły, school settings, school configuration,
    preferencje szkoły, polityka ai`,
  profile: `
    konto, hasło, mój profil, sesje, profile, password, sessions, zmiana hasła, zmień hasło,
    weryfikacja dwuetapowa, logowanie dwuetapowe, 2fa`,
  subscription: "abonament, subskrypcja, pakiet, cennik, subscription, plan, pricing",
  reports: `
    raporty, statystyki, analizy, reports, statistics, analytics, zestawienia, wykresy,
    statystyki klasy`,
  ai: `
    sztuczna inteligencja, velta, tutor, openai, claude, tavenor, generator,
    artificial intelligence, ai tutor, ai generator, czat ai, asystent ai, zapytaj veltę`,
  providers: `
    dostawcy ai, klucze api, konfiguracja ai, anthropic, ai providers, api keys,
    ai configuration`,
  substitutions: `
    zastępstwa, zastępstwo, odwołane lekcje, odwołana lekcja, zmiany w planie, zmiana planu,
    nieobecny nauczyciel, substitution, timetable change`,
  submissions: "oddaj pracę, moje oddane prace, przesłane prace, załącz pracę",
  events: `
    kalendarz szkolny, wydarzenia szkolne, imprezy szkolne, dni wolne, dzień wolny, ferie,
    ferie zimowe, wakacje, przerwa świąteczna, akademia, apel, school calendar`,
  consents: `
    zgody, zgoda rodzica, zgoda na wizerunek, zgoda na zdjęcia, rodo, oświadczenie rodzica`,
  notes: "uwaga, uwagi, pochwała, pochwały, zachowanie, punkty z zachowania, wpis do dziennika",
  documents: `
    statut, statut szkoły, regulamin, procedury, wzory dokumentów, druki, dokumenty szkolne`,
  curriculum: `
    rozkład materiału, podstawa programowa, program nauczania, plan wynikowy,
    wymagania edukacyjne, kryteria oceniania`,
  duties: "dyżur, dyżury na przerwach, dyżur na korytarzu, grafik dyżurów",
  register: `
    sekretariat, legitymacja, duplikat legitymacji, zaświadczenie, zaświadczenie o uczęszczaniu,
    księga uczniów, rekrutacja`,
  tickets: "zgłoszenie, zgłoś awarię, pomoc techniczna, problem z logowaniem, helpdesk",
  specialist: `
    psycholog, logopeda, pedagog specjalny, terapeuta, opinia poradni, orzeczenie, poradnia`,
  safety: `
    bezpieczeństwo w szkole, zgłoszenie incydentu, wypadek w szkole, ewakuacja,
    procedura bezpieczeństwa`,
  lessons: "dziennik lekcyjny, tematy lekcji, temat lekcji, realizacja programu",
  imports: `
    import uczniów, eksport danych, csv, przeniesienie danych, import z innego dziennika`,
  audit: "historia zmian, dziennik zdarzeń, kto zmienił",
};

export const searchKeywords: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  Object.entries(phrases).map(([id, text]) => [id, text.trim().split(/,\s+/)]),
);
