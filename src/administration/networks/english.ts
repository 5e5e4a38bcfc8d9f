export const english: Record<string, string> = {
  "WSPÓLNA PERSPEKTYWA": "A SHARED VIEW",
  "i organy prowadzące": "and school authorities",
  "Kontrolowane udostępnianie danych zbiorczych między placówkami.":
    "Summary figures from several schools, shared only with each school’s consent.",
  "Nowa organizacja": "New organisation",
  "Dostęp potwierdza każda szkoła": "Every school confirms access itself",
  "Zaproszenie nie daje dostępu. Dyrekcja sprawdza podstawę udostępnienia i podejmuje decyzję. Operatorzy sieci widzą wyłącznie dane zbiorcze aktywnie powiązanych szkół. Ten panel nie udostępnia dzienników poszczególnych dzieci, czatów ani dokumentacji specjalisty.":
    "An invitation doesn’t give access. The school’s leaders check the basis for sharing and decide. Network operators only see summary figures of schools that have agreed. This page never shares individual children’s records, chats or specialists’ notes.",
  "Panel sieci szkół jest dostępny dla uprawnionej dyrekcji i organu prowadzącego.":
    "The school networks page is open to authorised school leaders and school authorities.",
  "Uprawnienia i historia zostały zapisane.": "Access and its history have been saved.",
  "Wybierz organizację": "Choose an organisation",
  "Nie masz przypisanej sieci szkół": "You aren’t part of a school network yet",
  "Administrator platformy przygotuje organizację i imienne uprawnienia. Potwierdzenie szkoły nie przyznaje automatycznie uprawnień operatora całej sieci.":
    "The platform’s administrator sets up the organisation and gives access to named people. A school’s consent does not by itself make anyone an operator of the whole network.",

  // What schools share
  "Oczekuje na szkołę": "Waiting for the school",
  "Udostępnianie aktywne": "Sharing",
  "Dostęp cofnięty": "Access withdrawn",
  "Udostępnianie przez Twoją szkołę": "What your school shares",
  "Zakres i podstawa": "Scope and basis",
  "Tylko zbiorcze dane szkoły": "Summary figures of the school only",
  "Zmień / cofnij dostęp": "Change or withdraw access",
  "Zweryfikuj zaproszenie": "Check the invitation",
  "Frekwencja dotyczy wpisów od początku bieżącego miesiąca. Małe próby są ukrywane; brak danych nie oznacza zerowej frekwencji.":
    "Attendance covers entries since the start of this month. Small samples are hidden; missing figures do not mean that nobody attended.",
  "Klasy w bieżącym roku": "Classes this year",
  "Za mała próba / brak wpisów": "Too few or no entries",
  "Zaproś szkołę": "Invite a school",
  "Eksportuj widoczne dane zbiorcze": "Export the figures shown",

  // Operators
  "Imienne uprawnienia operatorów": "Operators and their access",
  "Nowe konto operatora": "New operator account",
  "Nadaj dostęp": "Give access",
  "Zmiana uprawnienia jest sprawdzana na serwerze przy każdym odczycie. Role zarządcze wymagają weryfikacji dwuetapowej.":
    "The server checks access every time data is opened, so a change takes effect at once. Management roles need two-step verification.",
  Operator: "Operator",
  "Dostęp odebrany": "No access",
  "Zmień dostęp": "Change access",

  // Dialogs
  "Nowa organizacja edukacyjna": "New educational organisation",
  "Zaproszenie szkoły": "Invite a school",
  "Decyzja szkoły o udostępnianiu": "The school’s decision on sharing",
  "Imienny dostęp do sieci": "Access to the network",
  "Nowe konto organu prowadzącego": "New school authority account",
  "Zapisz decyzję": "Save decision",
  "Podstawa i uzasadnienie": "Basis and reason",
  "Nazwa organizacji": "Organisation’s name",
  "Organizacja TEST z fikcyjnymi danymi": "TEST organisation with made-up data",
  "Szkoła do zaproszenia": "School to invite",
  "Wybierz szkołę": "Choose a school",
  "Zweryfikuj umowę, uprawnienia organu i podstawę przetwarzania. Udostępniasz dane zbiorcze, bez indywidualnej dokumentacji uczniów.":
    "Check the agreement, the authority’s powers and the legal basis for processing. You share summary figures, without any pupil’s own records.",
  "Włącz udostępnianie danych zbiorczych": "Share summary figures",
  "Odmów / cofnij udostępnianie": "Refuse or stop sharing",
  "Mam uprawnienie do podjęcia tej decyzji i zweryfikowano jej podstawę.":
    "I am authorised to make this decision, and its basis has been checked.",
  "Konto służy wyłącznie obsłudze uprawnionych sieci i własnych ustawień. Nie daje wglądu w dzienniki uczniów. Operator potwierdzi drugi składnik przy pierwszym logowaniu. Przekaż hasło prywatnie.":
    "This account is only for the networks it has access to and its own settings. It doesn’t show pupils’ records. The operator sets up a second factor at the first sign-in. Pass the password on privately.",
  "Placówka logowania": "School to sign in with",
  "Wybierz kod logowania": "Choose a sign-in code",
  "Utwórz imienne konto i przyznaj dostęp do tej sieci szkół.":
    "Create this person’s account and give it access to this network.",
  "Wybierz osobę": "Choose a person",
  "Przyznaj aktywny dostęp do danych zbiorczych": "Give access to summary figures",
};
