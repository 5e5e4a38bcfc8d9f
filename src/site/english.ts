export const english: Record<string, string> = {
  // Around every page
  "Nawigacja główna": "Main navigation",
  "Dla kogo": "Who it’s for",
  Aplikacja: "App",
  Cennik: "Pricing",
  Wiedza: "Insights",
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
  "Odkryj produkt": "Discover the product",
  "Wszystkie funkcje": "All features",
  "Aplikacja mobilna": "Mobile app",
  "Pakiety i ceny": "Plans and prices",
  Wdrożenie: "Getting started",
  "Bądźmy w kontakcie": "Keep in touch",
  "Umów prezentację": "Book a demo",
  "O Corvanta VovazEzozer": "About Corvanta VovazEzozer",
  "Opinie użytkowników": "User reviews",
  "Baza wiedzy": "Knowledge base",
  "Pomoc dla użytkownika": "Help for users",
  Cookies: "Cookies",
  "Regulamin usługi": "Terms",

  // How pages present themselves
  "Zasady kont, abonamentów, korzystania z AI i odpowiedzialności za dane szkolne.":
    "Terms for accounts, subscriptions, the use of AI and responsibility for school data.",
  "Polityka prywatności VovazEzozer": "VovazEzozer privacy policy",
  "Administratorzy danych, cele, uprawnienia, dostawcy i prawa osób, których dane dotyczą.":
    "Data controllers, purposes, access rights, providers and the rights of data subjects.",
  "Niezbędny plik cookie do logowania, ustawienia interfejsu i kontrola na Twoim urządzeniu.":
    "The necessary sign-in cookie, interface settings and the control you have on your device.",
  "Jak odstąpić od umowy, złożyć reklamację i zatrzymać odnowienie abonamentu.":
    "How to withdraw from a contract, make a complaint and stop a subscription renewing.",
  "Wróć do możliwości platformy VovazEzozer.": "Go back to what VovazEzozer can do.",
};
