/**
 * Maps Polish interface texts to their English versions, with the complete Polish text as the key.
 * Capitals, punctuation and the ellipsis character belong to the key, so a reworded Polish text
 * needs its key changed here too, or the lookup yields undefined. A key has a single translation
 * wherever it is used: "Liczba" becomes "Requests", which suits the usage table but not a number
 * in general. Figures such as 8 MB or 60 seconds are plain words in both languages and must be
 * kept in step by hand. The group comments are for readers and have no effect on lookups.
 */
export const english: Record<string, string> = {
  "TWÓJ POMYSŁ. WSPARCIE VELTY.": "YOUR IDEA. VELTA’S HELP.",
  "Funkcje AI": "AI features",
  "VeltaTeacher Studio": "VeltaTeacher Studio",
  "Od rozdziału w podręczniku do Twojej własnej lekcji.":
    "From a textbook chapter to your own lesson.",
  "Velta dla Twojej rodziny": "Velta for your family",
  "Blisko dziecka, małymi krokami.": "Close to your child, in small steps.",
  "Odkrywaj z Veltą": "Explore with Velta",
  "Możesz pytać, próbować i popełniać błędy. Tak się uczymy.":
    "Ask, try things out and make mistakes. That’s how we learn.",
  "Twój asystent Velta": "Velta, your assistant",
  "Porządkuj pomysły i korzystaj ze wsparcia w swojej pracy.":
    "Sort out your ideas and get some help with your work.",
  "AI jest teraz niedostępne": "AI is not available right now",
  "Dziennik, zadania, wiadomości i ćwiczenia działają bez AI. Administrator może sprawdzić dostępność Tavenor albo skonfigurować oddzielnie OpenAI lub Claude.":
    "The gradebook, homework, messages and exercises all work without AI. An administrator can check whether Tavenor is available, or set up OpenAI or Claude separately.",
  "Utwórz materiał samodzielnie": "Create your own material",
  "Otwórz ćwiczenia": "Open the exercises",
  Asystent: "Assistant",
  "Porozmawiaj z Veltą": "Talk to Velta",
  "Pomysł z Tavenor": "Ideas with Tavenor",
  "Studio materiałów": "Material studio",
  "Warsztat premium": "Premium workshop",

  "Zadanie, zdjęcie i głos": "Task, photo and voice",
  "Mój pakiet AI": "My AI subscription",

  // Usage
  "Wykorzystanie w tym miesiącu": "Used this month",
  "Zakończone zapytania": "Completed requests",
  "W tym miesiącu nikt jeszcze nie pytał AI": "Nobody has asked AI anything this month",
  "Każde zapytanie z tej przestrzeni pojawi się tutaj jako liczba, bez treści.":
    "Every request from this space is counted here, without its text.",
  Operacja: "Task",
  Model: "Model",
  Liczba: "Requests",
  "Tokeny wejście / wyjście": "Tokens in / out",

  // Family
  "Poćwiczmy razem": "Let’s practise together",
  "Dziesięć minut razem": "Ten minutes together",
  "Poproś Veltę o podsumowanie dostępnych ocen, frekwencji i prac oraz prostą propozycję ćwiczenia. Prywatne rozmowy dziecka nie są używane.":
    "Ask Velta for a summary of the grades, attendance and work on record, and a simple exercise. Your child’s private conversations are not used.",
  "Przygotowuję propozycję…": "Preparing a draft…",
  "Przygotuj podsumowanie i ćwiczenie": "Prepare a summary and an exercise",
  "Pomysł na wspólną naukę": "An idea for learning together",
  "Chwila, która ma znaczenie": "A moment that matters",
  "Wybierz dziecko, aby przygotować ćwiczenie dopasowane do dostępnych informacji.":
    "Choose a child to prepare an exercise that fits the information on record.",

  // Tutor
  "Asystent AI · pomagam zrozumieć": "AI assistant · here to help you understand",
  "Usuń tę rozmowę": "Delete this conversation",
  "Usunąć tę rozmowę z Twojej historii?": "Delete this conversation from your history?",
  "Usuń rozmowę": "Delete conversation",
  "Jeśli chcesz przekazać szkole prośbę o kontakt, wpisz krótko, w czym potrzebujesz pomocy. Rozmowa nie zostanie automatycznie wysłana.":
    "If you’d like someone at school to get in touch, write briefly what you need help with. This conversation is not sent automatically.",
  "Poproś o pomoc": "Ask for help",
  "Nowa rozmowa": "New conversation",
  "Twoje rozmowy": "Your conversations",
  "Historia jest prywatna. Rodzic nie otrzymuje zapisu rozmowy dziecka. Zgłoszenie pomocy przekazujesz osobno.":
    "Your history is private. Parents don’t get a record of their child’s conversations. A request for help is sent separately.",
  "Nie rozumiem mnożenia": "I don’t understand multiplication",
  "Jak zacząć opowiadanie?": "How do I start a story?",
  "Od czego zaczynamy?": "Where shall we start?",
  "Powiedz, co sprawia Ci trudność.": "Tell me what you find difficult.",
  "Znajdziemy pierwszy mały krok.": "We’ll find the first small step.",
  Ty: "You",
  "Velta · AI": "Velta · AI",
  "Velta przygotowuje wskazówkę…": "Velta is preparing a hint…",
  "Przygotowuję głos…": "Preparing the voice…",
  "Posłuchaj · głos AI": "Listen · AI voice",
  "Twoja wiadomość do Velty": "Your message to Velta",
  "Co chcesz dziś zrozumieć?": "What would you like to understand today?",
  "Wyślij wiadomość": "Send message",
  "AI może się pomylić. Sprawdź ważne informacje z nauczycielem. Nie podawaj danych osobowych.":
    "AI can be wrong. Check anything important with a teacher. Don’t share personal details.",
  "Nagrywanie nie jest dostępne na tym urządzeniu. Możesz wpisać pytanie.":
    "This device can’t record. You can type your question.",
  "Nie udało się odtworzyć głosu na tym urządzeniu. Spróbuj ponownie.":
    "The voice couldn’t be played on this device. Please try again.",
  "Nie udało się włączyć mikrofonu. Sprawdź uprawnienia urządzenia.":
    "The microphone couldn’t be switched on. Check the device’s permissions.",
  "Wybierz zdjęcie do 8 MB.": "Choose a photo of up to 8 MB.",
  "Pokaż zadanie Velcie": "Show Velta the task",
  "Wybierz zdjęcie": "Choose a photo",
  "Zrób zdjęcie": "Take a photo",
  "Nie udało się odczytać zdjęcia. Sprawdź uprawnienia aparatu.":
    "The photo couldn’t be read. Check the camera’s permissions.",
  "Nagranie jest za długie. Nagraj krótszą wypowiedź.":
    "The recording is too long. Please record a shorter one.",
  "Przetwarzam…": "Working on it…",
  "Pokaż zadanie": "Show a task",
  "Zatrzymaj nagranie": "Stop recording",
  "Powiedz pytanie": "Say your question",
  "Nagrywanie · maks. 60 sekund": "Recording · 60 seconds at most",
  "Zdjęcie i głos wymagają zgody i konfiguracji AI.":
    "To use photos and voice, consent must be given and AI must be set up.",

  // Chat
  "TWÓJ PARTNER W NAUCE": "YOUR LEARNING PARTNER",
  "Mały krok. Wielkie odkrycie.": "One small step. One big discovery.",
  "Mniej pustej kartki. Więcej pomysłów.": "No more blank page. More ideas.",
  "Będę pytać i tłumaczyć. Do rozwiązania dojdziesz samodzielnie.":
    "I’ll ask and explain. You’ll get to the answer yourself.",
  "Opisz swój pomysł lub zapytaj o funkcję. Sprawdź propozycję przed użyciem.":
    "Describe your idea or ask about a feature. Check every suggestion before you use it.",
  "krok po kroku": "step by step",
  porozmawiajmy: "let’s talk",
  "Asystent Tavenor": "Tavenor assistant",
  "Sprawdzamy dostęp do asystenta": "Checking access to the assistant",
  "Szkolne wsparcie w Twoim tempie": "Help with school, at your own pace",
  "Nie podawaj danych osobowych. Odpowiedź AI może wymagać poprawienia.":
    "Don’t share personal details. AI answers may need correcting.",
  "Przygotowuję odpowiedź…": "Preparing an answer…",
  Przerwij: "Stop",
  "Sprawdź ponownie": "Check again",
  "Twoje pytanie": "Your question",
  "Czego chcesz się nauczyć?": "What would you like to learn?",
  "W czym mogę pomóc?": "How can I help?",
  "Po polsku · bez automatycznych zmian w szkole":
    "In Polish · nothing at school changes by itself",
  "Zapytaj Veltę": "Ask Velta",
  "Nowy temat": "New topic",
  "Nowy temat czyści widok tej rozmowy, nie stanowi żądania usunięcia danych u dostawcy.":
    "A new topic clears this conversation from view. It doesn’t ask the provider to delete any data.",
  "Jak działa prywatność AI": "How AI privacy works",
  "Asystent jest wyłączony. Pozostałe funkcje szkoły działają.":
    "The assistant is switched off. Everything else at school works.",
  "Odpowiedź jest niekompletna. Spróbuj krótszego pytania.":
    "The answer is incomplete. Try a shorter question.",
  "Rozmowa została przerwana. Możesz poprawić pytanie.":
    "The conversation was stopped. You can change your question.",
  "Pomocna odpowiedź": "Helpful answer",
  "Odpowiedź do poprawy": "Answer needs work",
  "+ Pomocne": "+ Helpful",
  "− Do poprawy": "− Needs work",
  "Jak mogę zacząć zadanie z ułamkami?": "How can I start a fractions exercise?",
  "Pomóż mi zrozumieć czytany tekst.": "Help me understand a text I’m reading.",
  "Jak rozpoznać fałszywą wiadomość?": "How can I spot a fake message?",
  "Zaproponuj 10 minut nauki bez ekranu.": "Suggest 10 minutes of learning without a screen.",
  "Jak wspierać dziecko bez podawania odpowiedzi?":
    "How can I support my child without giving the answers?",
  "Gdzie znajdę zadania dziecka?": "Where can I find my child’s homework?",
  "Pomóż mi zaplanować lekcję powtórkową.": "Help me plan a revision lesson.",
  "Zaproponuj aktywność w grupach.": "Suggest a group activity.",
  "Jak znaleźć materiały do mojej klasy?": "How do I find materials for my class?",
};
