export const english: Record<string, string> = {
  "Dobrze Cię znowu widzieć.": "Good to see you again.",
  "Twój szkolny świat czeka.": "Your school world is waiting.",
  "Zacznijmy od kolejnego małego odkrycia.": "Let’s start with another small discovery.",
  "Razem możemy więcej.": "Together we can do more.",

  "Szkoła, która dopasowuje się do Ciebie.": "The school that adapts to you.",
  "Cześć! Jestem Velta.": "Hi! I’m Velta.",
  "Powiedz mi, kim jesteś.": "Tell me who you are.",
  "Zaloguj się danymi ze szkoły.": "Sign in with the details from your school.",
  "Wybierz swoją rolę": "Choose your role",
  "Nauka, misje i tutor": "Learning, missions and a tutor",
  "Świetnie, uczeń!": "Great, you’re a pupil!",
  "Postępy i kontakt ze szkołą": "Progress and contact with school",
  "Świetnie, rodzic!": "Great, you’re a parent!",
  "Lekcje, dziennik, materiały": "Lessons, gradebook, materials",
  "Świetnie, nauczyciel!": "Great, you’re a teacher!",
  "Cała szkoła w skrócie": "The whole school at a glance",
  "Świetnie, dyrektor!": "Great, you’re a head teacher!",
  "Koła, zajęcia dodatkowe": "Clubs and activities",
  "Świetnie, prowadzący zajęcia!": "Great, you’re a club leader!",
  "Zaloguj się": "Sign in",
  "Mam kod szkoły": "I have a school code",
  "Zeskanuj QR": "Scan a QR code",
  "Odczytuję…": "Reading…",
  "Pierwsze logowanie": "First sign-in",
  Pomoc: "Help",
  "Wiedza · rozwój · lepsze jutro": "Knowledge · growth · a better tomorrow",
  "Nie udało się uruchomić aparatu. Sprawdź uprawnienia aplikacji.":
    "Could not start the camera. Check the app’s permissions.",
  "Nie widzę kodu QR na zdjęciu. Ustaw kod w środku kadru i spróbuj ponownie.":
    "I can’t see a QR code in the photo. Put the code in the middle and try again.",
  "Ten kod QR nie jest kodem logowania VovazEzozer.":
    "This QR code is not a VovazEzozer sign-in code.",

  "Dane od szkoły.": "Details from your school.",
  "Szkoła przekazuje kod szkoły oraz e-mail i hasło. Młodsi uczniowie dostają PIN lub kod QR.":
    "Your school gives you its code, an e-mail address and a password. Younger pupils get a PIN or a QR code.",
  "Zaloguj się.": "Sign in.",
  "Wpisz kod szkoły i dane konta albo zeskanuj kod QR ucznia.":
    "Enter the school code and your account details, or scan a pupil’s QR code.",
  "Bezpieczeństwo.": "Stay safe.",
  "Role administracyjne potwierdzają logowanie kodem z aplikacji uwierzytelniającej.":
    "Administrators confirm each sign-in with a code from an authenticator app.",
  "Nie masz hasła?": "No password?",
  "Na ekranie logowania wybierz „Nie pamiętam hasła”, a otrzymasz link na e-mail.":
    "Choose “Forgotten your password?” on the sign-in screen and we will send you a link.",
  "Przejdź do logowania": "Go to sign-in",
  "Kontakt ze szkołą": "Contact the school",

  "Strona główna": "Home page",
  "Witaj w VovazEzozer": "Welcome to VovazEzozer",
  "Zaloguj się danymi otrzymanymi ze szkoły lub kontem indywidualnym.":
    "Sign in with the details from your school or with your own account.",
  "Witaj, Odkrywco!": "Hello, Explorer!",
  "Otwórz kod QR z karty ucznia i wpisz swój PIN.":
    "Scan the QR code on your sign-in card and enter your PIN.",
  "Sposób logowania": "How to sign in",
  "E-mail i hasło": "E-mail",
  "PIN ucznia": "Pupil PIN",
  "Kod otrzymany ze szkoły lub e-mailem": "From your school or by e-mail",
  "Kod ucznia": "Pupil code",
  "Uzupełniany po otwarciu kodu QR": "Filled in when you open the QR code",
  "Twój PIN": "Your PIN",
  "PIN ma osiem cyfr.": "The PIN has eight digits.",
  "E-mail": "E-mail",
  "imie.nazwisko@szkola.example": "name.surname@school.example",
  Hasło: "Password",
  "Nie pamiętam hasła": "Forgotten your password?",
  "Wejdź do swojej szkoły": "Sign in",
  "Loguję…": "Signing in…",
  "Twoja rola jest przypisana do konta.": "Your role is linked to your account.",
  "Utwórz konto nauczyciela lub rodziny": "Create a teacher or family account",

  "Bezpieczne logowanie": "Secure sign-in",
  "Potwierdź dostęp kodem z aplikacji uwierzytelniającej.":
    "Confirm it’s you with a code from your authenticator app.",
  "Skonfiguruj uwierzytelnianie": "Set up your authenticator",
  "Kod konfiguracji uwierzytelniania": "Authenticator set-up code",
  "Dodaj konto do aplikacji uwierzytelniającej.": "Add the account to your authenticator app.",
  "Kod jednorazowy": "One-time code",
  "Kod ma sześć cyfr.": "The code has six digits.",
  Potwierdź: "Confirm",
  "Zaloguj się na inne konto": "Sign in to another account",

  "Odzyskaj dostęp": "Recover your account",
  "Link przyjdzie na adres e-mail przypisany do konta.":
    "The link will go to your account’s e-mail address.",
  "Wyślij link": "Send the link",
  "Przywróć dostęp": "Recover your account",
  "Potwierdź logowanie jednorazowym linkiem.":
    "Confirm that you want to sign in with this one-time link.",
  "Nowe hasło": "New password",
  "Powtórz hasło": "Repeat the password",
  "Hasło musi mieć co najmniej 12 znaków.": "The password must have at least 12 characters.",
  "Hasła muszą być identyczne.": "The passwords must match.",
  "Przeglądarka blokuje pliki cookie, a bez nich nie można się zalogować. Zezwól na nie tej stronie i spróbuj ponownie.":
    "Your browser blocks cookies, and you can't sign in without them. Allow them for this site and try again.",
  "Proszę czekać…": "Please wait…",
  "Wróć do logowania": "Back to sign-in",
};
