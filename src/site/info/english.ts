/**
 * Pairs the Polish texts of the information pages with their English versions, grouped by page,
 * with the download page's texts under the app. The key is the whole Polish text, so it must match
 * the page to the last comma and dash: changing a sentence in a page or in deploymentStages means
 * changing its key too. Text that wraps in JSX is one line here, with single spaces. A sentence
 * split between props, such as a title and its accent, has one entry for each part, so the two
 * translations must read well together. Some labels used on these pages have no entry here.
 */
export const english: Record<string, string> = {
  // Security
  "TECHNOLOGIA Z ODPOWIEDZIALNOŚCIĄ": "TECHNOLOGY WITH RESPONSIBILITY",
  "Zaufanie zaczyna się": "Trust begins",
  "od jasnych zasad.": "with clear rules.",
  "Kontrola człowieka, ograniczony dostęp i świadome wdrożenie.":
    "People in control, limited access and a carefully planned start.",
  "AI nie jest nieomylne.": "AI makes mistakes.",
  "Model może podać błędną informację albo pominąć część polecenia. Dlatego tutor wymaga oceny pedagogicznej, a każdy materiał musi sprawdzić nauczyciel. Na zgłoszenie o samopoczuciu ucznia powinna odpowiedzieć właściwa osoba, bo aplikacja nie jest służbą ratunkową.":
    "A model can give wrong information or ignore part of an instruction. That is why the tutor needs teachers’ judgement, and why a teacher has to check all material. A report about a pupil’s wellbeing needs a response from the right person, because the app isn’t an emergency service.",
  "Przeczytaj informację o prywatności": "Read about privacy",

  // Getting started
  "DOBRZE PRZYGOTOWANY START": "A WELL-PREPARED START",
  "Od pierwszej rozmowy": "From a first conversation",
  "do szkolnej codzienności.": "to every school day.",
  "Zakres wdrożenia ustalamy razem. Każdy etap powinien mieć jasne kryteria odbioru.":
    "We agree together on what to introduce. Each stage should have clear criteria for sign-off.",
  "Rozpoznanie potrzeb": "Your needs",
  "Ustalamy role, wielkość szkoły, dotychczasowe narzędzia i to, co warto wypróbować najpierw. Zastąpienie całego dziennika elektronicznego wymaga osobnej analizy obowiązków i danych.":
    "We go through the roles, the size of the school, the tools you use now and what is worth trying first. Replacing a whole e-register needs a separate look at the school’s duties and data.",
  "Prezentacja na przykładowej szkole": "A demo with an example school",
  "Pracownicy i rodziny oglądają prawdziwe ekrany przykładowej szkoły. Pokazujemy też to, czego brakuje, i to, co zależy od innych dostawców.":
    "Staff and families see the real screens of an example school. We also show what is missing and what depends on other providers.",
  "Uzgodnienie zasad": "Agreeing on the rules",
  "W umowie zapisujemy, kto za co odpowiada, jak przetwarzamy dane i jak długo je przechowujemy. Ustalamy też zasady AI, wsparcie i plan na wypadek problemów.":
    "The contract says who is responsible for what, how data is processed and how long it is kept. We also agree on rules for AI, on support and on a plan for when things go wrong.",
  "Przygotowanie i test importu": "Preparing and testing the import",
  "Przeglądamy format danych, konta oraz powiązania klas i rodzin. Podgląd importu sprawdza każdy wiersz, zanim cokolwiek zostanie zapisane.":
    "We go through the data’s format, the accounts and the links between classes and families. A preview checks every line before anything is saved.",
  "Pilotaż ograniczonego zakresu": "A pilot on a small scale",
  "Wybrana grupa pracuje w prawdziwych szkolnych sytuacjach. Mierzymy to, na co się umówiliśmy: poprawność, wygodę, jakość materiałów i obsługę błędów.":
    "A chosen group works through real school situations. We measure what we agreed on: accuracy, ease of use, quality of materials and how errors are handled.",
  "Odbiór i dalszy rozwój": "Sign-off and what comes next",
  "Rozszerzenie planujemy dopiero po odbiorze. Uzgadniamy osoby odpowiedzialne, aktualizacje i ciągłość pracy.":
    "We only plan the next step after sign-off. We agree on who is responsible, on updates and on keeping the work going.",
  "Połączenie z innym dostawcą, formalna archiwizacja, świadectwa szkolne, logowanie jednokrotne i zestawienia wielu szkół wymagają osobnych ustaleń. Nie obiecujemy automatycznego przeniesienia wszystkich danych ani gotowego zamiennika każdego systemu.":
    "Links to another provider, formal archiving, school certificates, single sign-on and reports across several schools need to be agreed separately. We promise neither an automatic transfer of all data nor a ready replacement for every system.",
  "Ustalmy dobry zakres pierwszego pilotażu.": "Let’s find the right scope for a first pilot.",

  // How it works
  "POZNAJ PRZEPŁYW PRACY": "SEE HOW THE WORK FLOWS",
  "Małe kroki.": "Small steps.",
  "Spójny szkolny dzień.": "A school day that fits together.",
  "Poznaj trzy przykładowe scenariusze. Wybierz rolę i kliknij kolejne kroki.":
    "Here are three examples. Choose a role and click through the steps.",
  "Co chcesz poznać dokładniej?": "What would you like to see more closely?",

  // App
  "NA KOMPUTERZE I W TELEFONIE": "ON COMPUTER AND PHONE",
  "Twoja szkoła.": "Your school.",
  "W Twoim rytmie.": "At your own pace.",
  "Jedno konto i widok dopasowany do roli.": "One account and a view that fits your role.",
  "Nauczyciel przygotowuje materiały na komputerze, rodzic czyta wiadomość w telefonie, a uczeń ćwiczy na szkolnym tablecie. To jedno środowisko, w którym każdy ma swoje uprawnienia.":
    "A teacher prepares materials on a computer, a parent reads a message on their phone and a pupil practises on a school tablet. It is all one place, and everyone has the access their role needs.",
  "Otwórz wersję web": "Open the web version",
  "Android jest udostępniany jako podpisany instalator APK. iPhone i iPad mogą korzystać z przeglądarki. Publikacja w sklepach i podpisana aplikacja iOS pozostają do przygotowania.":
    "For Android there is a signed APK installer. On an iPhone or iPad you can use the browser. The app isn’t in the app stores yet, and a signed iOS app is still to come.",
  "JEDNA APLIKACJA": "ONE APP",
  "Ekrany startowe": "Start screens",
  "Cztery światy w jednym telefonie.": "Four worlds on one phone.",
  "Po zalogowaniu wygląd i nawigacja dopasowują się do roli. Poniżej prawdziwe ekrany startowe.":
    "Once you sign in, the look and the menu adapt to your role. Below are the real start screens.",
  "Wybierz widok, którego potrzebujesz.": "Choose the view you need.",
  "Powiedz, co chcesz otworzyć.": "Say what you want to open.",
  "Centrum poleceń otworzy plan albo przygotuje formularz lekcji. Zanim cokolwiek się stanie, pokaże rozpoznaną czynność. Głos zależy od urządzenia, języka i zgód, a polecenie zawsze możesz po prostu napisać.":
    "The command centre opens the timetable or prepares a lesson form. Before anything happens it shows what it has understood. Voice depends on your device, language and consents, and you can always type instead.",
  "Poznaj działanie i wymagania głosu": "See how voice works and what it needs",
  "TWOJA SZKOŁA ZAWSZE POD RĘKĄ": "YOUR SCHOOL, ALWAYS AT HAND",
  "Jedna aplikacja. Osobista przestrzeń ucznia, rodzica, nauczyciela i dyrektora.":
    "One app. Pupils, parents, teachers and heads each have their own space.",
  "Instalacja Androida": "Installing on Android",
  "Pobierz podpisany instalator i otwórz plik APK. Jeśli telefon o to poprosi, zezwól tej przeglądarce na instalację aplikacji. Aktualizacje instaluj z tej samej strony — podpis aplikacji i dane konta pozostają zachowane.":
    "Download the signed installer and open the APK file. If your phone asks, allow this browser to install apps. Install updates from this page, too: the app’s signature and your account stay as they are.",
  "Dostęp do konta": "Getting an account",
  "Konto i kod szkoły przekazuje administrator placówki. Konto nauczyciela lub rodziny utworzysz samodzielnie po uruchomieniu poczty przez właściciela. AI, płatności, poczta i powiadomienia wymagają właściwej konfiguracji i zgód.":
    "Your school’s administrator gives you the account and the school code. Teachers and families can open an account by themselves once the service’s owner has set up e-mail. AI, payments, e-mail and notifications need the right settings and consents.",
  "Otwórz VovazEzozer": "Open VovazEzozer",

  // About
  "O VovazEzozer": "About VovazEzozer",
  "Więcej możliwości.": "More possibilities.",
  "Bliżej ludzi.": "Closer to people.",
  "Tworzymy wspólną przestrzeń dla nauki, organizacji i relacji w szkole.":
    "We are building one place for learning, organising and getting on together at school.",
  "Technologia powinna pomagać w codziennych zadaniach, a ważne decyzje zostawiać ludziom. Dlatego łączymy pracownię nauczyciela, naukę ucznia, rozmowę z rodzicami i organizację pracy szkoły.":
    "Technology should help with everyday tasks and leave the important decisions to people. That is why we bring together the teacher’s workshop, the pupil’s learning, contact with parents and the running of the school.",
  "Każdy ma tu swoją rolę. AI wspiera samodzielne myślenie, nauczyciel sprawdza treść i decyduje o jej użyciu, rodzic widzi to, co pomaga wspierać dziecko, a dyrekcja ustala zasady i zakres wdrożenia.":
    "Everyone has a part to play. AI supports independent thinking, teachers check the content and decide how to use it, parents see what helps them support their child, and school leaders set the rules and decide how much to introduce.",
  "Rozwijamy VovazEzozer etapami. Pokazujemy, co potrafi i gdzie ma granice, i zbieramy uwagi. Nie wymyślamy opinii, wskaźników skuteczności ani partnerstw.":
    "We develop VovazEzozer step by step. We show what it can do and where its limits are, and we collect feedback. We don’t invent reviews, success figures or partnerships.",
  "Wspólnie sprawdźmy, co przyda się Twojej szkole.":
    "Let’s find out together what would help your school.",
};
