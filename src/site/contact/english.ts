/**
 * Maps the Polish texts of the contact page, form and receipt to English. The Polish text itself
 * is the key, so rewording it in a component means changing the key here as well. Text that spans
 * several lines in JSX appears as one line with single spaces, and keys carry no outer spaces:
 * "Sprawy danych: " in the component is "Sprawy danych:" here. Placeholders such as {p0} must
 * survive translation. "Wyślij zgłoszenie z formularza" is the meaning that the submit button
 * passes along, not the label written in the component.
 */
export const english: Record<string, string> = {
  "CORVANTA · JESTEŚMY W KONTAKCIE": "CORVANTA · GET IN TOUCH",
  Porozmawiajmy: "Let’s talk",
  "o Twoich potrzebach.": "about what you need.",
  "Szkoła, własna pracownia, rodzina lub sieć placówek.":
    "A school, a teacher’s own space, a family or a group of schools.",
  "Wybierz aplikację i temat, aby skierować sprawę do właściwego obszaru. Możesz zapytać o prezentację, zgłosić problem techniczny, reklamację albo sprawę dotyczącą danych.":
    "Choose the app and the topic, and your enquiry will go to the right place. You can ask for a demo, report a technical problem, make a complaint or ask about your data.",
  "Prezentacja dopasowana do Twojej roli": "A demo to suit your role",
  "Osobne tematy rozliczeń i dokumentów": "Separate topics for billing and documents",
  "Numer sprawy po zapisaniu formularza": "A case number as soon as your form is saved",
  "Nie wpisuj danych uczniów, haseł ani kluczy API. Numer zamówienia i opis ekranu zwykle wystarczą na początek.":
    "Please leave out pupils’ data, passwords and API keys. An order number and a description of the screen are usually enough to begin with.",
  "Pomoc w dostępie do szkoły": "Help with access to your school",

  // Whom it reaches
  "Kontakt z zespołem VovazEzozer": "The VovazEzozer team",
  "Każde zgłoszenie z formularza otrzymuje numer sprawy.":
    "Every enquiry sent with the form gets a case number.",
  "Dane usługodawcy": "Who provides the service",
  "Sprawy danych:": "Questions about data:",

  // The form
  "Jak możemy pomóc?": "How can we help?",
  "Wybrany pakiet": "Your chosen plan",
  "Usuń wybór pakietu": "Remove the plan",
  "Twoja rola": "Your role",
  "Samorząd / organ prowadzący": "Local council / school authority",
  "Ministerstwo / instytucja": "Ministry / public institution",
  Administrator: "Administrator",
  Inna: "Other",
  "Szkoła / organizacja albo „indywidualnie”": "School / organisation, or “individual”",
  "Preferowana forma kontaktu": "How should we reply?",
  "E-mail do odpowiedzi": "Your e-mail",
  "Telefon do kontaktu": "Your phone number",
  "Telefon (opcjonalnie)": "Phone (optional)",
  "Oddzwonimy w dzień roboczy na podany numer.": "We’ll call this number on a working day.",
  "Podaj numer telefonu (co najmniej {p0} cyfr), jeśli wybierasz kontakt telefoniczny.":
    "Enter a phone number (at least {p0} digits) if you would like us to call you.",
  "Liczba uczniów / użytkowników (opcjonalnie)": "Number of pupils / users (optional)",
  "np. 450": "e.g. 450",
  "Wiadomość / numer zamówienia": "Message / order number",
  "Opisz potrzeby lub problem. Nie wpisuj haseł, kluczy ani danych uczniów.":
    "Describe what you need, or the problem. Please leave out passwords, keys and pupils’ data.",
  "Strona internetowa": "Website",
  "informacją o przetwarzaniu danych": "information on how my data is processed",
  ". Podane dane posłużą obsłudze tej sprawy. Nie jest to zgoda na marketing.":
    ". What I enter here is used to deal with this case. This is not consent to marketing.",
  "Zachowaliśmy treść tego żądania. Ponów ten sam zapis, aby uniknąć dwóch zgłoszeń. Po potwierdzeniu otrzymasz numer sprawy.":
    "We’ve kept what you wrote. Send it again without changes and it will still count as one enquiry. You’ll get a case number when it is confirmed.",
  "Zmień treść zgłoszenia": "Change the enquiry",
  "Wyślij zgłoszenie z formularza": "Send enquiry",
  "Zapisuję zgłoszenie…": "Saving your enquiry…",
  "Ponów zapis tego zgłoszenia": "Send the same enquiry again",
  "W sprawie szkolnych danych zwróć się również do administratora placówki. W nagłym zagrożeniu nie czekaj na ten formularz — skontaktuj się z odpowiednimi służbami.":
    "If it’s about school data, please contact the school’s administrator too. In an emergency don’t wait for this form: call the emergency services.",

  // The receipt
  "Twoje zgłoszenie": "Your enquiry",
  "Zgłoszenie zostało zapisane.": "Your enquiry has been saved.",
  "Numer Twojej sprawy:": "Your case number:",
  "Kopiuj numer sprawy": "Copy case number",
  "Numer skopiowany": "Number copied",
  "Preferowany kontakt": "Preferred contact method",
  "Zgłoszenie jest zapisane. Wysyłka potwierdzeń e-mail jest chwilowo niedostępna, dlatego zachowaj numer sprawy.":
    "Your enquiry has been saved. We can’t send confirmations by e-mail at the moment, so please keep the case number.",
  "Potwierdzenie z numerem sprawy trafi na adres": "A confirmation with the case number will go to",
  "Numer sprawy potwierdza zapis zgłoszenia. Nie jest obietnicą terminu ani potwierdzeniem zwrotu lub usunięcia danych — obsługa zweryfikuje sprawę i odpowie we wskazany sposób.":
    "The case number confirms that your enquiry has been saved. It doesn’t promise a reply by a set date, or confirm a refund or the erasure of data: our team will look into the case and reply in the way you chose.",
  "Zachowaj potwierdzenie": "Save the confirmation",
  "Pobierz dane (JSON)": "Download the data (JSON)",
  "Nowe zgłoszenie": "New enquiry",
  "Poznaj funkcje": "See the features",
  "Potwierdzenie zgłoszenia VovazEzozer": "VovazEzozer enquiry confirmation",
  "Numer sprawy": "Case number",
  "Data zapisu": "Saved on",
  "Status wysyłki potwierdzenia": "Confirmation e-mail",
  "w kolejce wysyłki": "queued for sending",
  "wysyłka e-mail chwilowo niedostępna": "e-mail is unavailable at the moment",
};
