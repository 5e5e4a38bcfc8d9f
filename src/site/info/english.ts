export const english: Record<string, string> = {
  // Security
  "TECHNOLOGIA Z ODPOWIEDZIALNOŚCIĄ": "TECHNOLOGY WITH RESPONSIBILITY",
  "Zaufanie zaczyna się": "Trust begins",
  "od jasnych zasad.": "with clear rules.",
  "Kontrola człowieka, ograniczony dostęp i świadome wdrożenie.":
    "People in control, limited access and a considered start.",
  "AI nie jest nieomylne.": "AI makes mistakes.",
  "Model może podać błędną informację albo pominąć część polecenia. Dlatego tutor wymaga oceny pedagogicznej, a każdy materiał – sprawdzenia przez nauczyciela. Zgłoszenie, które dotyczy samopoczucia ucznia, potrzebuje reakcji właściwej osoby, bo aplikacja nie jest służbą ratunkową.":
    "A model can give wrong information or ignore part of an instruction. That is why the tutor needs teachers’ judgement, and every material a teacher’s check. A report about a pupil’s wellbeing needs a response from the right person, because the app is no emergency service.",
  "Przeczytaj informację o prywatności": "Read about privacy",

  // Getting started
  "DOBRZE PRZYGOTOWANY START": "A WELL-PREPARED START",
  "Od pierwszej rozmowy": "From a first talk",
  "do szkolnej codzienności.": "to every school day.",
  "Zakres wdrożenia ustalamy razem. Każdy etap powinien mieć jasne kryteria odbioru.":
    "We agree together on what to introduce. Each stage should say clearly when it is done.",
  "Rozpoznanie potrzeb": "Your needs",
  "Ustalamy role, wielkość szkoły, dotychczasowe narzędzia i to, co warto wypróbować najpierw. Zastąpienie całego dziennika elektronicznego wymaga osobnej analizy obowiązków i danych.":
    "We settle roles, the size of the school, the tools you use now and what to try first. Replacing a whole electronic register needs a study of its own, of duties and data.",
  "Prezentacja na przykładowej szkole": "A demo on an example school",
  "Pracownicy i rodziny oglądają prawdziwe widoki na przykładowej szkole. Pokazujemy też to, czego brakuje, i to, co zależy od innych dostawców.":
    "Staff and families see the real screens on an example school. We also show what is missing and what depends on other providers.",
  "Uzgodnienie zasad": "Agreeing on the rules",
  "Spisujemy umowę, odpowiedzialność, przetwarzanie i czas przechowywania danych oraz zasady AI. Ustalamy też wsparcie i plan na wypadek problemów.":
    "We write down the contract, who is responsible, how data is processed and how long it is kept, and the rules for AI. We also agree on support and a plan for when things go wrong.",
  "Przygotowanie i test importu": "Preparing and testing the import",
  "Przeglądamy format danych, konta oraz powiązania klas i rodzin. Podgląd importu sprawdza każdy wiersz, zanim cokolwiek zostanie zapisane.":
    "We go through the data’s format, the accounts and the links between classes and families. A preview checks every line before anything is saved.",
  "Pilotaż ograniczonego zakresu": "A pilot within limits",
  "Wybrana grupa przechodzi przez prawdziwe szkolne sytuacje. Mierzymy to, na co się umówiliśmy: poprawność, wygodę, jakość materiałów i radzenie sobie z błędami.":
    "A chosen group goes through real school situations. We measure what we agreed on: accuracy, ease of use, quality of materials and how errors are handled.",
  "Odbiór i dalszy rozwój": "Sign-off and what comes next",
  "Rozszerzenie planujemy dopiero po odbiorze. Uzgadniamy osoby odpowiedzialne, aktualizacje i ciągłość pracy.":
    "We plan to extend only after sign-off. We agree on who is responsible, on updates and on keeping the work going.",
  "Połączenie z innym dostawcą, formalna archiwizacja, świadectwa szkolne, wspólne logowanie i zestawienia wielu szkół wymagają osobno potwierdzonego zakresu. Nie obiecujemy automatycznego przeniesienia wszystkich danych ani gotowego zamiennika każdego systemu.":
    "Links to another provider, formal archiving, school certificates, single sign-on and reports across several schools need to be confirmed separately. We promise neither an automatic transfer of all data nor a ready replacement for every system.",
  "Ustalmy dobry zakres pierwszego pilotażu.": "Let’s find the right scope for a first pilot.",

  // About
  "O VovazEzozer": "About VovazEzozer",
  "Więcej możliwości.": "More possibilities.",
  "Bliżej ludzi.": "Closer to people.",
  "Tworzymy wspólną przestrzeń dla nauki, organizacji i relacji w szkole.":
    "We are building one place for learning, organising and getting on together at school.",
  "Technologia powinna pomagać w codziennych zadaniach, a ważne decyzje zostawiać ludziom. Dlatego w jednym miejscu spotykają się pracownia materiałów nauczyciela, nauka ucznia, rozmowa z rodzicami i organizacja pracy szkoły.":
    "Technology should help with everyday tasks and leave the important decisions to people. That is why the teacher’s materials, the pupil’s learning, talks with parents and the running of the school meet in one place.",
  "Każdy ma tu swoją rolę. AI wspiera samodzielne myślenie, nauczyciel sprawdza treść i decyduje o jej użyciu, rodzic widzi to, co pomaga wspierać dziecko, a dyrekcja ustala zasady i zakres wdrożenia.":
    "Everyone has a part. AI supports independent thinking, teachers check the content and decide how to use it, parents see what helps them support their child, and heads set the rules and the pace.",
  "Rozwijamy VovazEzozer etapami. Pokazujemy, co potrafi i gdzie ma granice, i słuchamy uwag szkół. Nie wymyślamy opinii, wskaźników skuteczności ani partnerstw.":
    "We develop VovazEzozer step by step. We show what it can do and where its limits are, and we listen to schools. We invent no reviews, no success figures and no partnerships.",
  "Wspólnie sprawdźmy, co przyda się Twojej szkole.":
    "Let’s find out together what your school could use.",
};
