export const english: Record<string, string> = {
  // Around every page
  "Nawigacja główna": "Main navigation",
  "Dla kogo": "Who it’s for",
  Aplikacja: "App",
  Cennik: "Pricing",
  Wiedza: "Knowledge",
  "Zaloguj się do VovazEzozer": "Sign in to VovazEzozer",
  "— strona główna": "— home page",
  "Strona Corvanta": "Corvanta’s website",
  "Corvanta dla firm": "Corvanta for business",
  "Blisko. Jasno. Razem.": "Close. Clear. Together.",
  "Tworzymy oprogramowanie, które zostawia ludziom czas dla ludzi.":
    "We make software that leaves people time for people.",
  "Technologia, która ma czas dla szkoły.": "Technology that has time for schools.",
  "Aplikacja i kontakt": "App and contact",
  "Zeskanuj telefonem": "Scan with your phone",
  "Napisz:": "Write to",
  "Przejdź do formularza kontaktowego": "Go to the contact form",
  "Kontakt — wyślij wiadomość": "Send us a message",
  "Zwiń formularz kontaktowy": "Close the contact form",
  "Odkryj produkt": "Discover the product",
  "Wszystkie funkcje": "All features",
  "Aplikacja mobilna": "Mobile app",
  "Pakiety i ceny": "Plans and prices",
  "Twoja perspektywa": "Your point of view",
  Wdrożenie: "Getting started",
  "Bądźmy w kontakcie": "Get in touch",
  "Bezpieczeństwo i prywatność": "Security and privacy",
  "Umów prezentację": "Book a demo",
  "O Corvanta VovazEzozer": "About Corvanta VovazEzozer",
  "Opinie użytkowników": "User reviews",
  "Baza wiedzy": "Knowledge base",
  "Pomoc dla użytkownika": "Help for users",
  Cookies: "Cookies",
  "Regulamin usługi": "Terms",

  // Search
  "Szukaj w serwisie": "Search the site",
  "Czego szukasz w VovazEzozer?": "What are you looking for in VovazEzozer?",
  "Wpisz temat lub rolę": "Type a topic or a role",
  "np. sprawdzian, rodzic, plan…": "e.g. test, AI, plan…",
  "pasujących stron": "matching pages",
  "Spróbuj krótszego hasła lub sprawdź": "Try a shorter word or look through the",
  "pełny katalog funkcji": "full list of features",

  // How pages present themselves
  "Pobierz VovazEzozer na Androida": "Get VovazEzozer for Android",
  "Podpisany instalator na telefon i dostęp przez przeglądarkę na każdym urządzeniu.":
    "A signed installer for your phone, and access through the browser on any device.",
  "VovazEzozer — szkoła bliżej ucznia": "VovazEzozer — school, closer to every pupil",
  "Platforma Corvanta dla szkoły, nauczyciela, rodzica i ucznia: dziennik, plan lekcji, materiały z AI, tutor i komunikacja w jednym miejscu.":
    "Corvanta’s platform for schools, teachers, parents and pupils: gradebook, timetable, AI materials, a tutor and communication in one place.",
  "VovazEzozer dla Ciebie": "VovazEzozer for you",
  "Zobacz VovazEzozer oczami ucznia, nauczyciela, rodzica, dyrektora, szkoły, samorządu i instytucji edukacyjnej.":
    "See VovazEzozer through the eyes of a pupil, a teacher, a parent, a head, a school, a local authority and an education body.",
  "Możliwości VovazEzozer": "What VovazEzozer can do",
  "Dziennik, AI nauczyciela, bank pytań, nauka krok po kroku, frekwencja i kontrola dostępu.":
    "Gradebook, AI for teachers, question bank, step-by-step learning, attendance and access control.",
  "Pakiety VovazEzozer": "VovazEzozer plans",
  "Pakiety dla szkół, indywidualnych nauczycieli i rodzin.":
    "Plans for schools, individual teachers and families.",
  "Porozmawiajmy o VovazEzozer": "Let’s talk about VovazEzozer",
  "Umów prezentację albo rozmowę o pilotażu w szkole lub indywidualnie.":
    "Book a demo, or a chat about a pilot for your school or just for you.",
  "Opinie o VovazEzozer": "Reviews of VovazEzozer",
  "Sprawdzone opinie rodziców i nauczycieli.": "Verified reviews from parents and teachers.",
  "Odpowiedzialne AI i dostęp do danych": "Responsible AI and access to data",
  "Role, zgody, kontrola publikacji i zasady pilotażu.":
    "Roles, consents, control over publishing and the rules of a pilot.",
  "Jak wdrażamy VovazEzozer": "How schools get started with VovazEzozer",
  "Etapy od rozpoznania potrzeb po pilotaż i odbiór.":
    "The stages, from finding out what you need to a pilot and sign-off.",
  "Corvanta tworzy VovazEzozer": "Corvanta makes VovazEzozer",
  "Nasze zasady: samodzielność ucznia, kontrola nauczyciela oraz szkoła i rodzina razem.":
    "Our principles: independent pupils, teachers in control, and school and family together.",
  "Wiedza i inspiracje VovazEzozer": "VovazEzozer guides and ideas",
  "Praktyczne przewodniki i odpowiedzialna praca z AI.":
    "Practical guides and responsible work with AI.",
  "Zobacz, jak działa VovazEzozer": "See how VovazEzozer works",
  "Interaktywne przykłady nauczania, nauki i organizacji szkoły.":
    "Interactive examples of teaching, learning and running a school.",
  "VovazEzozer na komputerze i telefonie": "VovazEzozer on computer and phone",
  "Jedno konto i widok dopasowany do roli: aplikacja na Androida, strona na każdy ekran i polecenia głosowe.":
    "One account and a view that fits your role: an Android app, a site for every screen and voice commands.",
  "Zasady kont, abonamentów, korzystania z AI i odpowiedzialności za dane szkolne.":
    "Terms for accounts, subscriptions, the use of AI and responsibility for school data.",
  "Polityka prywatności VovazEzozer": "VovazEzozer privacy policy",
  "Administratorzy danych, cele, uprawnienia, dostawcy i prawa osób, których dane dotyczą.":
    "Data controllers, purposes, access rights, providers and the rights of data subjects.",
  "Niezbędny plik cookie do logowania, ustawienia interfejsu i kontrola na Twoim urządzeniu.":
    "The cookie needed for signing in, interface settings, and how you control them on your device.",
  "Jak odstąpić od umowy, złożyć reklamację i zatrzymać odnowienie abonamentu.":
    "How to withdraw from a contract, make a complaint and stop a subscription renewing.",
  "Wróć do możliwości platformy VovazEzozer.": "Go back to what VovazEzozer can do.",
};
