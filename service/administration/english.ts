/** English for what the service says of accounts and of spaces outside any school. */
export const english: Record<string, string> = {
  "Potwierdź swój adres w VovazEzozer": "Confirm your address at VovazEzozer",
  "Dzień dobry!": "Hello,",
  "Ktoś zakłada na ten adres własną przestrzeń nauki w VovazEzozer. Jeśli to Ty, otwórz link i potwierdź adres:":
    "Someone is using this address to open a learning space of their own at VovazEzozer. If that is you, open the link and confirm the address:",
  "Link działa przez dwa dni. Jeśli to nie Ty, zignoruj tę wiadomość: konto nie powstanie.":
    "The link works for two days. If this wasn’t you, ignore this message and no account will be created.",
  "Sprawdź pocztę: wysłaliśmy Ci link, którym potwierdzisz adres. Działa przez dwa dni.":
    "Check your e-mail: we have sent you a link to confirm your address. It works for two days.",
  "Ten link wygasł lub jest niepełny. Otwórz go jeszcze raz z wiadomości albo zarejestruj się ponownie.":
    "This link has expired or is incomplete. Open it again from the message, or register once more.",
  "Twój kod logowania do VovazEzozer": "Your sign-in code for VovazEzozer",
  "Twoja przestrzeń nauki jest gotowa. Kod logowania: {p0}":
    "Your learning space is ready. Sign-in code: {p0}",
  "Tym samym kodem loguje się każdy, komu utworzysz w niej konto.":
    "Everyone for whom you create an account there signs in with the same code.",
  "Klasy i konta tej szkoły prowadzi jej dyrekcja.":
    "This school’s classes and accounts are looked after by its leaders.",

  // The log of changes
  dodano: "added",
  zmieniono: "changed",
  usunięto: "removed",
  "zmieniono status": "status changed",
  "zapisano decyzję": "decision saved",
  "zapisano na zajęcia": "enrolled",
  "zatwierdzono ocenę": "grade approved",
  "zaimportowano dane": "data imported",
  "wydano nowy PIN": "new PIN issued",
  "zamknięto rok": "year closed",
  "otwarto rok ponownie": "year reopened",
  "utworzono kolejny rok": "next year created",
  "zarejestrowano dokument": "document registered",
  "unieważniono dokument": "document voided",
  "utworzono konto operatora": "operator account created",
  "zaproszono szkołę": "school invited",
  "zapisano decyzję szkoły": "school’s decision saved",
};
