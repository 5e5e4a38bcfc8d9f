export const english: Record<string, string> = {
  "Ten wniosek jest już rozpatrzony.": "This request has already been dealt with.",
  "Zaplanowane usunięcie": "Deletion scheduled",
  Wycofany: "Withdrawn",
  "Konto wyłączone": "Account switched off",
  Usunięte: "Deleted",
  "Wniosek rozpatruje właściciel konta, który zarządza tą przestrzenią.":
    "The owner of this space decides on your request.",
  "Wniosek rozpatruje operator platformy VovazEzozer.":
    "The VovazEzozer platform’s operator decides on your request.",
  "Wniosek rozpatruje administrator Twojej szkoły.":
    "Your school’s administrator decides on your request.",

  "Usuń konto": "Delete account",
  "Sprawdzam ustawienia konta…": "Checking your account’s settings…",
  "Status wniosku: {p0}": "Status of your request: {p0}",
  "· wysłano {p0}": "· sent {p0}",
  "{p0} Do czasu decyzji możesz normalnie korzystać z konta.":
    "{p0} Until then you can use your account as usual.",
  "Wycofaj wniosek": "Withdraw the request",
  "Wniosek wycofany.": "Request withdrawn.",
  "Wniosek został wysłany.": "Your request has been sent.",
  "Konto zostanie od razu wyłączone, a dane osobowe trwale usunięte po {p0} dniach. Do tego czasu możesz anulować usunięcie.":
    "Your account will be switched off at once and your personal data erased for good after {p0} days. Until then you can cancel the deletion.",
  "Twoje konto prowadzi szkoła lub właściciel konta. Wyślesz wniosek o usunięcie, a decyzję podejmie osoba odpowiedzialna za konta.":
    "Your account is managed by your school or by the person who set it up. You can ask for it to be deleted, and the person responsible for accounts will decide.",
  "Poprzedni wniosek: {p0}.": "Your last request: {p0}.",
  "Uzasadnienie:": "Reason given:",
  "Złóż wniosek o usunięcie konta": "Request to delete your account",

  "Wyślij wniosek o usunięcie konta": "Send the request",
  "Odrzuć wniosek o usunięcie konta": "Decline the request",
  "Wyłącz i usuń konto": "Switch off and delete the account",
  "Hasło lub PIN": "Password or PIN",
  "Kod z aplikacji uwierzytelniającej": "Code from your authenticator app",
  "Powód (opcjonalnie)": "Reason (optional)",
  "Rozumiem, że konto zostanie wyłączone od razu, a dane osobowe trwale usunięte po {p0} dniach.":
    "I understand that the account will be switched off at once and the personal data erased for good after {p0} days.",
  "Rozumiem, że wniosek trafi do osoby odpowiedzialnej za konta.":
    "I understand that my request goes to whoever is responsible for accounts.",
  "Wszystkie sesje zostaną zakończone, a logowanie zablokowane od razu.":
    "You will be signed out everywhere, and nobody can sign in from then on.",
  "Po {p0} dniach usuniemy imię i nazwisko, e-mail, hasło, kody dostępu, urządzenia powiadomień i rozmowy z asystentem.":
    "After {p0} days we erase your name, e-mail, password, access codes, notification devices and conversations with the assistant.",
  "Konta dzieci lub uczniów w tej przestrzeni również zostaną wyłączone i usunięte: {p0}.":
    "Children’s or pupils’ accounts in this space will be switched off and deleted, too: {p0}.",
  "Dokumenty rozliczeniowe (faktury) przechowujemy tak długo, jak wymagają tego przepisy.":
    "We keep billing documents (invoices) for as long as the law requires.",
  "Dokumentację przebiegu nauczania szkoła przechowuje zgodnie z przepisami.":
    "The school keeps records of learning as the law requires.",
  "Do czasu decyzji konto działa bez zmian, a wniosek możesz wycofać.":
    "Until a decision is made, your account works as before, and you can withdraw the request.",
  "Masz aktywny abonament odnawiany online. Usunięcie konta nie anuluje płatności u operatora.":
    "You have an active subscription that renews online. Deleting your account does not cancel the payments.",
  "Przejdź do rozliczeń": "Go to billing",
  "Odnawianie abonamentu jest wyłączone albo wyłączę je u operatora płatności.":
    "The subscription no longer renews, or I will stop it with the payment provider.",

  "Konto zostało wyłączone": "Your account is switched off",
  "Konto i powiązane konta tej przestrzeni są wyłączone. Dane osobowe zostaną trwale usunięte po":
    "Your account and the others in this space are switched off. The personal data will be erased for good after",
  "Jeśli zmienisz zdanie, anuluj usunięcie przed tą datą na stronie „Usuwanie konta” albo linkiem z wiadomości e-mail, podając kod konta, e-mail i hasło.":
    "If you change your mind, cancel the deletion before that date: by the link in our e-mail, or on the page “Deleting an account” with your account code, e-mail and password.",
  "Jeśli zmienisz zdanie, anuluj usunięcie przed tą datą na stronie „Usuwanie konta”, podając kod konta, e-mail i hasło.":
    "If you change your mind, cancel the deletion before that date on the page “Deleting an account” with your account code, e-mail and password.",

  "Wnioski o usunięcie kont": "Requests to delete accounts",
  "Wczytuję wnioski…": "Loading the requests…",
  "Brak oczekujących wniosków.": "No requests are waiting.",
  "Powód:": "Reason:",
  "Osoba potwierdziła sprawę aktywnego abonamentu online.":
    "They have confirmed that they know about their active online subscription.",
  "Wyłącz konto": "Switch off the account",
  "Ostatnie decyzje ({p0})": "Latest decisions ({p0})",
  "Status: {p0} · {p1}": "Status: {p0} · {p1}",
  "Potwierdź wyłączenie": "Confirm and switch off",
  Konto: "Account",
  "zostanie wyłączone, a jego sesje zakończone. Dokumentacja szkolna pozostaje w szkole zgodnie z przepisami.":
    "will be switched off and signed out everywhere. School records stay with the school as the law requires.",
  "otrzyma powiadomienie z uzasadnieniem odmowy.":
    "will be notified of your decision and its reason.",
  "Notatka (opcjonalnie)": "Note (optional)",

  "Usuwanie konta VovazEzozer": "Deleting a VovazEzozer account",
  "Konto zostało wyłączone. Dane osobowe zostaną trwale usunięte po 14 dniach. Do tego czasu możesz anulować usunięcie poniżej.":
    "Your account is switched off. Your personal data will be erased for good after 14 days. Until then you can cancel the deletion below.",
  "Jak usunąć konto": "How to delete an account",
  "Zaloguj się w aplikacji lub na stronie i otwórz": "Sign in to the app or the website and open",
  "W sekcji": "Go to",
  "potwierdź tożsamość hasłem (i kodem z aplikacji uwierzytelniającej, jeśli go używasz).":
    "and confirm that it is you with your password (and a code from your authenticator app if you use one).",
  "Konto indywidualne nauczyciela lub rodziny zostanie od razu wyłączone, a dane osobowe trwale usunięte po 14 dniach.":
    "A teacher’s or family’s own account is switched off at once, and its personal data is erased for good after 14 days.",
  "Konto prowadzone przez szkołę oraz konto dziecka: wniosek trafi do administratora szkoły lub rodzica zarządzającego kontem.":
    "For an account run by a school, or a child’s account, a request goes to the school’s administrator or to the parent who runs the account.",
  "Co usuwamy, a co zostaje": "What we erase and what stays",
  "Usuwamy imię i nazwisko, adres e-mail, hasło, kody dostępu, urządzenia powiadomień i rozmowy z asystentem.":
    "We erase your name, e-mail address, password, access codes, notification devices and conversations with the assistant.",
  "Faktury i dokumenty rozliczeniowe przechowujemy przez okres wymagany przepisami.":
    "We keep invoices and billing documents for as long as the law requires.",
  "Dokumentację przebiegu nauczania (np. oceny, frekwencję) przechowuje szkoła zgodnie z przepisami oświatowymi.":
    "The school keeps records of learning (such as grades and attendance) as education law requires.",
  "Nie możesz się zalogować? Napisz na": "Can’t sign in? Write to",
  "z adresu przypisanego do konta.": "from the address that belongs to your account.",
  "Anuluj zaplanowane usunięcie": "Cancel a scheduled deletion",
  "Potwierdź, że chcesz zachować konto.": "Confirm that you want to keep your account.",
  "Zachowaj moje konto": "Keep my account",
  "Anuluj usunięcie konta": "Cancel the deletion",
};
