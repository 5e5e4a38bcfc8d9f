/** English for the assistant's answers and for the school's rules about it. */
export const english: Record<string, string> = {
  "Cześć! Napisz, nad czym siedzisz, a pomogę Ci zrobić pierwszy krok.":
    "Hello! Tell me what you’re working on, and I’ll help you take the first step.",
  "Dzień dobry! Napisz, w czym chcesz pomóc dziecku.":
    "Hello! Tell me what you’d like to help your child with.",
  "Dzień dobry! Napisz, dla której klasy i na jaki temat szukasz pomysłu.":
    "Hello! Tell me which class and topic you need an idea for.",

  "Tej rozmowy już nie ma. Zacznij nową.": "This conversation no longer exists. Start a new one.",
  "Tej odpowiedzi nie można już ocenić ani zgłosić.":
    "This answer can no longer be rated or reported.",
  "Tego pliku nie udało się odczytać. Wybierz inny.":
    "This file couldn’t be read. Choose another one.",
  "Szkoła wyłączyła asystenta AI. Pozostałe funkcje działają.":
    "Your school has switched off the AI assistant. Everything else works.",
  "Szkoła wyłączyła głos w rozmowach z AI.":
    "Your school has switched off voice in conversations with AI.",
  "Głos działa w aplikacji na telefonie. Tutaj wpisz polecenie.":
    "Voice works in the phone app. Here you can type your command.",
  "Szkoła wyłączyła analizę zdjęć przez AI.": "Your school has switched off photo analysis by AI.",
  "Na tym komputerze głos czyta urządzenie.": "On this computer the device itself reads aloud.",
  "Ta odpowiedź jest w szkole zapisana inaczej. Otwórz rozmowę ponownie i zgłoś ją jeszcze raz.":
    "The school’s copy of this answer is worded differently. Open the conversation again and report it once more.",
  "Ktoś zapisał nowe zasady w międzyczasie. Wczytaj zapisane zasady i zmień je ponownie.":
    "Someone has saved new rules in the meantime. Load the saved rules and change them again.",
  "AI jest teraz wyłączone. Pozostałe funkcje działają.":
    "AI is switched off at the moment. Everything else works.",
  "Głos w rozmowach z AI jest teraz wyłączony. Możesz pisać.":
    "Voice in conversations with AI is switched off at the moment. You can type instead.",
  "Analiza zdjęć przez AI jest teraz wyłączona. Możesz opisać zadanie słowami.":
    "Photo analysis by AI is switched off at the moment. You can describe the task in words.",

  // Connections
  "Odpowiedziała lokalna usługa szkoły. Nic nie zostało wysłane do dostawcy.":
    "The school’s local service answered. Nothing was sent to the provider.",
  "Do testu potrzebny jest klucz i model.": "The test needs a key and a model.",
  "Wpisz nowy klucz albo usuń zapisany: jedno z dwojga.":
    "Enter a new key or remove the saved one, not both.",
  "Potwierdź zewnętrzne przetwarzanie i koszty, aby włączyć tego dostawcę.":
    "To switch this provider on, agree to outside processing and to its costs.",
  "Włączony dostawca potrzebuje klucza i modelu. Uzupełnij je albo najpierw go wyłącz.":
    "A provider that is on needs a key and a model. Fill them in, or switch it off first.",
  "Rozmowy tekstowe": "Text chats",
  "Odpowiada lokalna usługa szkoły, bez modelu AI.":
    "The school’s local service answers, without an AI model.",
  "Jakość odpowiedzi": "Quality of answers",
  "Odpowiedzi są przykładowe i nikt ich nie odebrał.":
    "The answers are samples, and nobody has approved them.",
  "Przetwarzanie w chmurze": "Processing in the cloud",
  "Rozmowy nie opuszczają tego komputera.": "Chats never leave this computer.",

  // What AI was used for
  "Materiał do lekcji": "Lesson material",
  "Poprawka materiału": "Revised material",
  "Podsumowanie dla rodzica": "Summary for a parent",
  "Rozmowa z korepetytorem": "Chat with the tutor",
  "Analiza zdjęcia zadania": "Photo of a task",
  "Pytanie głosem": "Spoken question",
  "Odpowiedź głosem": "Spoken answer",
  "Asystent w aplikacji": "Assistant in the app",

  // Why a pupil may not use something, in words for a child
  "Uczniowie w Twoim wieku nie mogą tu rozmawiać z Veltą. Tak ustaliła Twoja szkoła. W nauce pomogą Ci nauczyciel i rodzice.":
    "Pupils of your age can’t talk to Velta here. That’s what your school has decided. Your teacher and your parents can help you learn.",
  "Uczniowie w Twoim wieku nie mogą tu rozmawiać z Veltą głosem. Tak ustaliła Twoja szkoła.":
    "Pupils of your age can’t talk to Velta by voice here. That’s what your school has decided.",
  "Uczniowie w Twoim wieku nie mogą tu pokazywać Velcie zdjęć. Tak ustaliła Twoja szkoła.":
    "Pupils of your age can’t show Velta photos here. That’s what your school has decided.",
  "Z Veltą rozmawiają tu tylko starsi uczniowie. Tak ustaliła Twoja szkoła. W nauce pomogą Ci nauczyciel i rodzice.":
    "Only older pupils talk to Velta here. That’s what your school has decided. Your teacher and your parents can help you learn.",
  "Głosem rozmawiają tu z Veltą tylko starsi uczniowie. Tak ustaliła Twoja szkoła.":
    "Only older pupils talk to Velta by voice here. That’s what your school has decided.",
  "Zdjęcia pokazują tu Velcie tylko starsi uczniowie. Tak ustaliła Twoja szkoła.":
    "Only older pupils show Velta photos here. That’s what your school has decided.",
  "Szkoła nie wie, w którym roku się urodziłaś lub urodziłeś, a od tego zależy, w czym Velta może Ci pomóc. Uzupełnić to może tylko dyrekcja szkoły. Poproś rodzica albo wychowawcę, żeby jej to zgłosili.":
    "Your school doesn’t know what year you were born in, and that decides what Velta may help you with. Only the school’s leaders can add it. Ask a parent or your form tutor to tell them.",
  "Twoja szkoła nie potwierdziła jeszcze zasad rozmów z Veltą. Spróbuj za jakiś czas.":
    "Your school hasn’t confirmed its rules for talking to Velta yet. Try again in a while.",
  "Twoja szkoła musi poprawić zasady dla Velty. Spróbuj później.":
    "Your school has to correct its rules for Velta. Try again later.",
  "Na rozmowy z Veltą musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „AI Tutor” w aplikacji.":
    "Your parent or guardian has to agree before you talk to Velta. Ask them to give the consent called “AI Tutor” in the app.",
  "Na rozmowy z asystentem musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Asystent AI — informacja o modelach” w aplikacji.":
    "Your parent or guardian has to agree before you talk to the assistant. Ask them to give the consent called “AI assistant: information about models” in the app.",
  "Na rozmowy z Veltą na głos musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Głos” w aplikacji.":
    "Your parent or guardian has to agree before you and Velta talk out loud. Ask them to give the consent called “Voice” in the app.",
  "Zanim pokażesz Velcie zdjęcie, musi się na to zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Analiza zdjęć” w aplikacji.":
    "Your parent or guardian has to agree before you show Velta a photo. Ask them to give the consent called “Photo analysis” in the app.",
};
