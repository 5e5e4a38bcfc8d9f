export const english: Record<string, string> = {
  "POZNAJ SWÓJ ZESPÓŁ VOVAZEZOZER": "MEET YOUR VOVAZEZOZER TEAM",
  "Różne role.": "Different roles.",
  "Wspólna ciekawość.": "The same curiosity.",
  "Cztery postacie zaprojektowane dla codzienności szkoły. Wybierz osobę i poznaj jej sposób pomagania.":
    "Four characters designed for everyday school life. Choose one and see how they help.",
  "Podgląd TEST · postacie do odbioru": "TEST preview · characters under review",
  "Dla Ciebie": "For you",
  "Postacie VovazEzozer": "VovazEzozer characters",
  "Nowe postacie 3D są obecnie sprawdzane w szkole testowej. Możesz już korzystać ze studia rozmowy.":
    "The new 3D characters are being tried out in a test school. You can already use the conversation studio.",
  "Otwórz studio": "Open the studio",

  "Wirtualny asystent AI": "Virtual AI assistant",
  "Pokaż całą postać": "Show the whole character",
  "Zbliżenie postaci": "Move closer",
  "Przygotowuję widok 3D…": "Preparing the 3D view…",
  Spokój: "Calm",
  Powitanie: "Greeting",
  Wyjaśnienie: "Explaining",
  Słuchanie: "Listening",
  Wsparcie: "Encouraging",

  "TAK MOGĘ CI POMÓC": "HOW I CAN HELP YOU",
  "Gotowe polskie wypowiedzi": "Recorded lines in Polish",
  "Działają bez klucza OpenAI. To przygotowane nagrania syntetyczne, które możesz zatrzymać w każdej chwili.":
    "They work even when AI is off. These are prepared synthetic recordings, which you can stop at any time.",
  "Poznaj mnie": "Meet me",
  "Krótka wskazówka": "A quick tip",
  "Zatrzymaj wypowiedź": "Stop speaking",
  "Przygotowuję nagranie…": "Preparing the recording…",
  "Wybierz powitanie albo krótką wskazówkę.": "Choose the greeting or a quick tip.",
  "Pomysły na rozmowę": "Ideas for a conversation",
  "Otwórz studio rozmowy": "Open the conversation studio",
  "Odpowiedzi na własne pytania wymagają skonfigurowanego OpenAI. Asystent pracuje w zakresie Twojego konta. Postacie 3D są propozycją do odbioru, dostępną w środowisku TEST.":
    "To answer your own questions, the assistant needs AI to be set up. The assistant sees only what your account may see. The 3D characters are a proposal under review, available in the TEST environment.",
  "Urządzenie zablokowało odtwarzanie. Naciśnij przycisk głosu ponownie.":
    "The device has blocked playback. Press the voice button again.",
  "Nie udało się odtworzyć nagrania. Treść pozostaje w napisach.":
    "The recording couldn’t be played. You can still read the caption.",

  // Olek
  "Razem odkrywamy sposób": "We find the way together",
  "Zaczynamy od tego, co już wiesz. Potem wybieramy jeden mały krok.":
    "We start from what you already know. Then we choose one small step.",
  "Pomóż mi zacząć zadanie": "Help me start an exercise",
  "Wyjaśnij na prostym przykładzie": "Explain it with a simple example",
  "Zaproponuj krótkie ćwiczenie": "Suggest a short exercise",
  "Cześć, jestem Olek! Pomagam uczniom, gdy zadanie wydaje się za duże. Podpowiadam, o co zapytać i od czego zacząć, a rozwiązanie znajdziesz Ty.":
    "Hi, I’m Olek! I help pupils when a task looks too big. I suggest what to ask and where to start, and you find the answer.",
  "Przeczytaj zadanie dwa razy. Powiedz własnymi słowami, czego szukasz. Potem wypisz, co już wiesz. Jeśli utkniesz, zapytaj mnie o jeden krok, a nie o cały wynik.":
    "Read the task twice. Say in your own words what you’re looking for. Then write down what you already know. If you get stuck, ask me for one step, not for the whole answer.",

  // Lena
  "Więcej miejsca na Twoje pomysły": "More room for your ideas",
  "Porządkujemy temat, dobieramy zadania i budujemy materiał do Twojej oceny.":
    "We sort out the topic, choose the tasks and build a resource for you to review.",
  "Zaplanujmy lekcję krok po kroku": "Let’s plan a lesson step by step",
  "Przygotuj warianty zadania": "Prepare versions of a task",
  "Zbuduj kryteria informacji zwrotnej": "Build criteria for feedback",
  "Dzień dobry, jestem Lena. Pomagam nauczycielom zamienić pomysł w plan lekcji, zadania i kryteria. Przygotuję szkic, a Ty zdecydujesz, co trafi do klasy.":
    "Hello, I’m Lena. I help teachers turn an idea into a lesson plan, tasks and criteria. I prepare a draft, and you decide what reaches the class.",
  "Zacznij od jednego celu lekcji. Napisz, po czym poznasz, że uczniowie go osiągnęli. Do tego dobierz jedno zadanie wspólne i jedno dla chętnych. Na koniec zostaw pięć minut na pytania.":
    "Start with one aim for the lesson. Write down how you’ll know that pupils have reached it. Choose one task for everyone and one for those who want more. Leave five minutes for questions at the end.",

  // Mila
  "Małe kroki, spokojne wsparcie": "Small steps, calm support",
  "Szukamy prostych sposobów na wspólną naukę i spokojną rozmowę o szkole.":
    "We look for simple ways to learn together and talk calmly about school.",
  "Wymyśl ćwiczenie bez ekranu": "Think of an exercise without a screen",
  "Jak porozmawiać o trudnym zadaniu?": "How do we talk about a difficult task?",
  "Pomóż przygotować pytanie do nauczyciela": "Help me prepare a question for the teacher",
  "Dzień dobry, jestem Mila. Pomagam rodzicom wspierać dziecko w nauce bez pośpiechu i bez odrabiania za nie lekcji. Wystarczy dziesięć minut dziennie.":
    "Hello, I’m Mila. I help parents support their child’s learning without rushing, and without doing the homework for them. Ten minutes a day is enough.",
  "Zamiast pytać o oceny, zapytaj, co dziś było ciekawe. Gdy zadanie jest trudne, poproś dziecko, żeby wyjaśniło Ci jego treść. Pochwal wysiłek, nie tylko wynik. A kiedy oboje macie dość, zróbcie przerwę.":
    "Instead of asking about grades, ask what was interesting today. When a task is hard, ask your child to explain it to you. Praise the effort, not only the result. And when you’ve both had enough, take a break.",

  // Wiktor
  "Dane z kontekstem. Decyzje z rozwagą.": "Data in context. Decisions with care.",
  "Porządkujemy pytania, komunikaty i kolejne kroki pracy szkoły. Decyzja należy do człowieka.":
    "We sort out the school’s questions, notices and next steps. The decision is for people to make.",
  "Pomóż ułożyć komunikat dla kadry": "Help me write a notice for the staff",
  "Przygotuj plan spotkania zespołu": "Prepare an agenda for a team meeting",
  "Jak sprawdzić kontekst raportu?": "How do I check the context of a report?",
  "Dzień dobry, jestem Wiktor. Pomagam dyrekcji uporządkować sprawy szkoły: od komunikatu dla kadry po pytania do raportu. Decyzje zawsze należą do Państwa.":
    "Hello, I’m Wiktor. I help heads keep the school’s business in order, from a notice for the staff to questions about a report. The decisions are always yours.",
  "Zanim porównasz liczby w raporcie, sprawdź, z jakiego okresu pochodzą. Zapytaj, kogo w nich brakuje. Porozmawiaj z osobą, która zna tę klasę. Dopiero potem zaplanuj jeden następny krok.":
    "Before you compare the figures in a report, check which period they come from. Ask who is missing from them. Talk to someone who knows the class. Only then plan one next step.",
};
