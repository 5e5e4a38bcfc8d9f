export const english: Record<string, string> = {
  // One's own review
  "TWOJA OPINIA": "YOUR REVIEW",
  "Oceń VovazEzozer": "Rate VovazEzozer",
  "Opinia pomaga innym szkołom i rodzinom. Po zatwierdzeniu pojawi się na stronie VovazEzozer z wybranym podpisem — bez adresu e-mail.":
    "Your review helps other schools and families. Once approved, it appears on the VovazEzozer website with the signature you choose, and never with your e-mail address.",
  "Opinie dodają dorośli użytkownicy": "Reviews are written by adults",
  "Konto szkoły jest obecnie nieaktywne, dlatego nie można dodać opinii.":
    "Your school’s account is not active at the moment, so you can’t write a review.",
  "Opinię o aplikacji może dodać rodzic, nauczyciel lub pracownik szkoły. Konta uczniów i operatorów platformy nie publikują opinii.":
    "Parents, teachers and school staff can review the application. Pupils and platform operators don’t publish reviews.",
  "Edytuj swoją opinię": "Edit your review",
  Tytuł: "Title",
  "np. Wszystko o szkole w jednym miejscu": "e.g. Everything about school in one place",
  "Treść opinii": "Review text",
  "Co działa dobrze, a co warto poprawić?": "What works well, and what could be better?",
  "Podpis (imię)": "Signature (first name)",
  "Rola lub szkoła (opcjonalnie)": "Role or school (optional)",
  "np. Nauczycielka, SP nr 12": "e.g. Teacher, Primary School No. 12",
  "Nie podawaj nazwisk uczniów, adresów e-mail ani numerów telefonu. Opinie z wulgaryzmami są odrzucane automatycznie, a linki i dane kontaktowe trafiają do ręcznej moderacji.":
    "Leave out pupils’ surnames, e-mail addresses and phone numbers. Reviews with swearing are turned down automatically; links and contact details go to a moderator.",
  "Wybierz ocenę od 1 do 5 gwiazdek.": "Choose a rating from 1 to 5 stars.",
  "Wyślij opinię": "Send review",
  "Wycofaj opinię": "Withdraw review",
  "Dziękujemy za opinię.": "Thank you for your feedback.",
  "Dziękujemy! Opinia jest już widoczna na stronie VovazEzozer.":
    "Thank you! Your review is now on the VovazEzozer website.",
  "Opinia nie została opublikowana: filtr treści wykrył niedozwolone słowa. Popraw treść i wyślij ponownie.":
    "Your review was not published: the content filter found words that are not allowed. Change the text and send it again.",
  "Zapisano zmianę oceny. Opinia pozostaje ukryta przez moderatora.":
    "Your new rating is saved. The review remains hidden by a moderator.",
  "Dziękujemy! Opinia trafiła do moderacji i pojawi się po zatwierdzeniu.":
    "Thank you! Your review has gone to a moderator and will appear once approved.",
  "Opinia została wycofana i usunięta ze strony.":
    "Your review has been withdrawn and removed from the website.",
  "Wycofać opinię?": "Withdraw your review?",
  "Opinia zostanie usunięta z VovazEzozer i ze strony publicznej. Możesz później dodać nową.":
    "It will be removed from VovazEzozer and from the public website. You can write a new one later.",
  "Tak, wycofaj opinię": "Yes, withdraw it",
  "Stan opinii": "Review status",
  "Filtr treści zatrzymał tę wersję. Usuń niedozwolone słowa i zapisz opinię ponownie.":
    "The content filter stopped this version. Remove the words that are not allowed and save your review again.",
  "Moderator ukrył opinię. Po zmianie treści wróci do moderacji.":
    "A moderator has hidden your review. When you change the text, it goes back to a moderator.",
  "Opublikowana {p0}. Zmiana treści ponownie wyśle ją do moderacji.":
    "Published on {p0}. Changing the text sends it to a moderator again.",
  "Moderator sprawdzi opinię przed publikacją. Każda zmiana treści wymaga ponownego sprawdzenia.":
    "A moderator checks your review before it is published. Every change to the text needs another check.",
  "Zobacz opinie na stronie": "See reviews on the website",

  // Moderation
  "Moderacja opinii": "Review moderation",
  "Dostęp mają wyłącznie operatorzy platformy Corvanta.":
    "Only operators of the Corvanta platform have access.",
  "PANEL CORVANTA": "CORVANTA PANEL",
  "Opinie i moderacja": "Reviews and moderation",
  "Zatwierdzaj, ukrywaj i odpowiadaj na opinie użytkowników VovazEzozer. Każda zmiana trafia do historii zmian.":
    "Approve, hide and answer what users say about VovazEzozer. Every change goes into the change history.",
  "Eksport JSON": "Export JSON",
  "Zakres: opinie produkcyjne": "Scope: live reviews",
  "Opinie autorów z rzeczywistych szkół. Opublikowane trafiają na stronę VovazEzozer.":
    "Written by people at real schools. Published ones appear on the VovazEzozer website.",
  "Zakres: szkoła przykładowa": "Scope: example school",
  "Opinie z kont szkoły przykładowej. Nie trafiają na publiczną stronę VovazEzozer.":
    "From accounts of the example school. They don’t appear on the public VovazEzozer website.",
  "· opublikowane: {p0}": "· published: {p0}",
  "Publikuj automatycznie opinie bez sygnałów filtra":
    "Publish reviews automatically when the filter finds nothing",
  "Opinie z linkami, danymi kontaktowymi lub innymi sygnałami zawsze czekają na decyzję moderatora.":
    "Reviews with links, contact details or other warnings always wait for a moderator.",
  "Ukrywaj lub usuwaj opinie naruszające zasady (wulgaryzmy, dane osobowe, reklamy, nieprawdziwe treści). Nie ukrywaj opinii wyłącznie dlatego, że są negatywne.":
    "Hide or delete reviews that break the rules (swearing, personal data, advertising, untrue content). Never hide a review only because it is negative.",
  Oczekujące: "Waiting",
  Opublikowane: "Published",
  Ukryte: "Hidden",
  Odrzucone: "Rejected",
  "Brak opinii w tej kategorii": "No reviews here",
  "Nowe opinie pojawią się tutaj po wysłaniu przez użytkowników.":
    "New reviews appear here when users send them.",
  "Sygnały filtra:": "Filter warnings:",
  "Treść z wulgaryzmami nie może zostać opublikowana. Wulgarne fragmenty są zamaskowane.":
    "Text with swearing can’t be published. The words in question are masked.",
  Opublikuj: "Publish",
  Ukryj: "Hide",
  Odpowiedz: "Reply",
  "Edytuj odpowiedź": "Edit reply",
  "Usuń odpowiedź": "Remove reply",
  "Usuń opinię": "Delete review",
  "Zapisz odpowiedź": "Save reply",
  "Czyste opinie będą publikowane automatycznie.": "Clean reviews will be published automatically.",
  "Każda opinia wymaga zatwierdzenia przez moderatora.":
    "Every review needs a moderator’s approval.",
  "Opinia została opublikowana.": "The review has been published.",
  "Opinia została ukryta.": "The review has been hidden.",
  "Odpowiedź została zapisana.": "The reply has been saved.",
  "Odpowiedź została usunięta.": "The reply has been removed.",
  "Opinia została trwale usunięta.": "The review has been permanently deleted.",
  "Usunąć opinię na stałe?": "Delete this review for good?",
  "Opinia zniknie z panelu i strony publicznej. Tej operacji nie można cofnąć. Jeśli opinia może wrócić po poprawkach, wybierz „Ukryj”.":
    "It will disappear from this panel and the public website. This can’t be undone. If the review may return after changes, choose “Hide”.",
  "Usuń na stałe": "Delete for good",
  "Oczekuje na moderację": "Waiting for a moderator",
  Opublikowana: "Published",
  "Ukryta przez moderatora": "Hidden by a moderator",
  "Odrzucona przez filtr treści": "Rejected by the content filter",
  "Wulgaryzmy lub obraźliwe słowa": "Swearing or insulting words",
  "Link do strony internetowej": "Link to a website",
  "Adres e-mail": "E-mail address",
  "Numer telefonu": "Phone number",
  "Tekst pisany wielkimi literami": "Written in capital letters",
  "Bardzo długa treść": "Very long text",
  "Powtarzane znaki": "Repeated characters",
  Słabo: "Poor",
  Przeciętnie: "Fair",
  "Ocena: dobrze": "Good",
  "Bardzo dobrze": "Very good",
  Znakomicie: "Excellent",
  "Twoja ocena": "Your rating",
  "Wybierz liczbę gwiazdek": "Choose how many stars",
};
