export const english: Record<string, string> = {
  "JEST MIEJSCE NA ROZMOWĘ": "ROOM TO TALK",
  "Powiedz, co się dzieje. Zgłoszenie trafia do uprawnionej osoby w Twojej szkole.":
    "Tell us what is happening. Your report goes to someone at your school who is there to help.",
  "W trudnej sytuacji wybierz rozmowę z osobą, której ufasz.":
    "When things are hard, talk to someone you trust.",

  "Najpierw Twoje bezpieczeństwo": "Your safety comes first",
  "Jeśli sytuacja jest pilna, porozmawiaj od razu z zaufanym dorosłym.":
    "If it is urgent, talk to an adult you trust right away.",
  "W bezpośrednim zagrożeniu zadzwoń pod": "If you are in danger now, call",
  "Nie czekaj na odpowiedź w aplikacji. Zapisane zgłoszenie nie jest potwierdzeniem, że ktoś je już odczytał.":
    "Do not wait for an answer in the app. A saved report does not mean that someone has read it yet.",
  "Kontakt wskazany przez szkołę": "The contact named by your school",
  "Wychowawca, pedagog lub dyrekcja szkoły": "Your form tutor, the school counsellor or the head",
  "Otwórz wiadomości": "Open messages",

  "Co chcesz przekazać?": "What would you like to tell us?",
  "Formularz działa bez AI. Zgłoszenie zobaczy dyrekcja lub uprawniony specjalista, a nie cała klasa.":
    "This form works without AI. The school’s leaders or a specialist will see your report, not the whole class.",
  "Czego dotyczy sytuacja?": "What is it about?",
  "Opisz, co się dzieje": "Describe what is happening",
  "Napisz tyle, ile chcesz teraz powiedzieć. Możesz poprosić o rozmowę z dorosłym.":
    "Write as much as you want to say now. You can ask to talk to an adult.",
  "Potwierdzenie mogło nie dotrzeć. Ponowienie sprawdzi ten sam zapis i nie utworzy drugiego zgłoszenia.":
    "The confirmation may not have reached you. If you try again, we’ll check for the same report and won’t make a second one.",
  "Przekaż zgłoszenie szkole": "Send the report to the school",
  "Ponów to samo zgłoszenie": "Send the same report again",

  "Zgłoszenie zostało zapisane": "Your report has been saved",
  "Uprawnione osoby w szkole otrzymały powiadomienie w VovazEzozer. Nie jest to potwierdzenie odczytu ani obietnica natychmiastowej odpowiedzi.":
    "The staff who handle reports at your school have been notified in VovazEzozer. This does not mean that they have read it, or that they will answer at once.",
  "Numer zgłoszenia:": "Report number:",
  "Rozmowę i działania dotyczące sprawy prowadzi szkoła. Prywatna dokumentacja pracowników nie jest udostępniana innym uczniom ani rodzinom.":
    "The school will talk with you and take care of it. What staff write down in private is not shown to other pupils or families.",
  "Wróć do swojego dnia": "Back to your day",

  "Porozmawiaj z kimś, komu ufasz": "Talk to someone you trust",
  "Twoja przestrzeń indywidualna nie ma szkolnego zespołu prowadzącego zgłoszenia. Skontaktuj się bezpośrednio z rodzicem, wychowawcą lub pedagogiem.":
    "Your own learning space has no school team to receive reports. Talk directly to a parent, a form tutor or a school counsellor.",
  "Pomoc techniczna VovazEzozer": "VovazEzozer technical help",

  "Twoje zgłoszenia": "Your reports",
  "Status dotyczy Twojej sprawy. Prywatne notatki pracowników szkoły pozostają w ich dokumentacji.":
    "The status shows where your own case stands. School staff’s private notes stay in their records.",
  "Nie udało się odczytać statusu zgłoszeń. {p0}": "Your reports could not be loaded. {p0}",
  "Nie masz jeszcze zapisanych zgłoszeń.": "You have no reports yet.",
  "Wyświetlono {p0} najnowszych zgłoszeń.": "Showing the {p0} newest reports.",
};
