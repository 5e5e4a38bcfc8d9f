export const english: Record<string, string> = {
  "VELTA LIVE · TWOJA PRZESTRZEŃ ROZMOWY": "VELTA LIVE · YOUR SPACE TO TALK",
  "Porozmawiajmy po polsku": "Let’s talk in Polish",
  "Wybierz postać i głos. Zapytaj, posłuchaj albo przejdź do działania.":
    "Choose a character and a voice. Ask, listen or go straight to work.",
  "Postać i głos": "Character and voice",

  // Stage
  "Gotowość do rozmowy": "Ready",
  "Mikrofon włączony": "Microphone on",
  Przygotowanie: "Preparing",
  Odtwarzanie: "Playing",
  "Portret 2D": "2D portrait",
  "Animowana ilustracja": "Animated illustration",
  "Podgląd 3D TEST": "3D preview TEST",
  "Przygotowuję postać 3D…": "Preparing the 3D character…",
  "Poznaj {p0} · własna postać 3D do odbioru": "Meet {p0} · your 3D character, under review",
  "Poznaj wszystkie postacie": "All characters",
  "Posłuchaj wybranego głosu": "Hear the chosen voice",
  "Zatrzymaj mikrofon": "Stop the microphone",
  "Rozpocznij wypowiedź": "Start speaking",
  "Zatrzymaj rozmowę i dźwięk": "Stop conversation and sound",
  "Postać i głos są syntetyczne. Asystent nie jest prawdziwą osobą.":
    "The character and the voice are synthetic. The assistant is not a real person.",

  // What the studio is doing
  "Wybierz głos i zacznij od swojego pytania.": "Choose a voice and start with your question.",
  "Zatrzymano. Mikrofon jest wyłączony.": "Stopped. The microphone is off.",
  "Twoja kolej.": "Your turn.",
  "Twoja kolej. Możesz odpowiedzieć głosem lub napisać.":
    "Your turn. You can answer by voice or in writing.",
  "Velta przygotowuje odpowiedź…": "Velta is preparing an answer…",
  "Nie wiadomo, czy wiadomość dotarła. Możesz wysłać ją ponownie.":
    "Your message may not have arrived. You can send it again.",
  "Wiadomość nie została wysłana. Możesz spróbować ponownie.":
    "The message wasn’t sent. You can try again.",
  "Przygotowuję polski głos…": "Preparing the Polish voice…",
  "Początek odpowiedzi:": "Beginning of the answer:",
  "Próbka głosu {p0} · nagranie syntetyczne, bez rozmowy z AI.":
    "Sample of {p0}’s voice · a synthetic recording, no conversation with AI.",
  "Słucham po polsku. Naciśnij Stop, aby zakończyć.": "Listening in Polish. Press Stop to finish.",
  "Minął czas nasłuchiwania. Naciśnij mikrofon ponownie.":
    "Listening time is over. Press the microphone again.",
  "Mikrofon jest niedostępny.": "The microphone is not available.",
  "Sprawdź rozpoznane polecenie i zatwierdź działanie.":
    "Check the command that was recognised and confirm it.",
  "Przeczytaj informację o wsparciu.": "Please read about where to find support.",
  "Nie udało się odtworzyć dźwięku. Tekst pozostaje dostępny.":
    "The sound couldn’t be played. You can still read the text.",

  // Talk
  "Tryb studia": "Studio mode",
  Polecenia: "Commands",
  "Model rozmowy skonfigurowany": "Conversation model set up",
  "Rozmowa AI czeka na klucz": "AI conversation isn’t set up yet",
  "Usługa własnego głosu jest skonfigurowana.": "The school’s own voice service is set up.",
  "Dwie polskie próbki są gotowe. Odczyt nowych odpowiedzi wymaga połączenia usługi głosu.":
    "Two Polish samples are ready. To read new answers aloud, a voice service must be connected.",
  Posłuchaj: "Listen",
  "Zacznijmy od jednego pytania.": "Let’s start with one question.",
  "Velta pomoże Ci znaleźć własny sposób. Nie odrobi zadania za Ciebie.":
    "Velta will help you find your own way. It won’t do your homework for you.",
  "Nie rozumiem ułamków": "I don’t understand fractions",
  "Co dziś przygotujemy?": "What shall we prepare today?",
  "Porządkuj pomysły, planuj lekcję i szukaj sposobów na wspólną naukę.":
    "Sort out ideas, plan a lesson and look for ways to learn together.",
  "Pomóż mi zaplanować lekcję": "Help me plan a lesson",
  "Zaproponuj ćwiczenie bez ekranu": "Suggest an exercise without a screen",
  "Powiedz, dokąd przechodzimy.": "Say where you’d like to go.",
  "Sprawdź treść polecenia przed wykonaniem. Publikowanie, usuwanie i ocenianie pozostają pod Twoją kontrolą.":
    "Check the command before you carry it out. Publishing, deleting and grading stay under your control.",
  "Otwórz centrum możliwości": "Open all features",
  "Przygotuj kartkówkę dla klasy 4A z ułamków": "Prepare a short test on fractions for class 4A",
  "Twoja wiadomość": "Your message",
  "Napisz lub naciśnij mikrofon…": "Write, or press the microphone…",
  "Wyślij do Velty": "Send to Velta",
  "Np. otwórz centrum możliwości": "E.g. open all features",
  "Nie rozpoznaję tego polecenia. Wybierz jedną z propozycji.":
    "I don’t recognise this command. Choose one of the suggestions.",

  // Voice options
  "Ty kontrolujesz rozmowę": "You control the conversation",
  "Mikrofon uruchamia się po naciśnięciu. Zatrzymuje się po wyjściu z widoku lub przełączeniu aplikacji w tło.":
    "The microphone starts when you press it. It stops when you leave this screen or switch to another app.",
  "Tryb lokalny: mikrofon wymaga polskiego rozpoznawania mowy na urządzeniu — w aplikacji na Androida lub iPhone’a. W przeglądarce możesz wpisać tekst. Polskie próbki pozostają dostępne.":
    "Local mode: the microphone needs Polish speech recognition on the device, in the app for Android or iPhone. In a browser you can type. The Polish samples are always available.",
  "Głos ucznia wymaga polskiego rozpoznawania mowy na urządzeniu (Android lub iPhone) i zgody opiekuna.":
    "For pupils to speak, the device (Android or iPhone) must recognise Polish speech and a guardian must agree.",
  "Użyj polskiego rozpoznawania mowy na urządzeniu (Android lub iPhone) albo wpisz tekst.":
    "Use Polish speech recognition on your device (Android or iPhone), or type.",
  "Czytaj nowe odpowiedzi wybranym głosem, gdy usługa jest dostępna.":
    "Read new answers in the chosen voice when the service is available.",
  "Po odczycie odpowiedzi ponownie włącz mikrofon. Pierwszą wypowiedź rozpocznę przyciskiem.":
    "Switch the microphone on again after an answer has been read. I’ll start the first time with the button.",
  "Otwórz pełną historię rozmów": "Open the full history of conversations",

  // Settings
  "Twój asystent, Twój sposób rozmowy": "Your assistant, your way to talk",
  "Wybierz postać": "Choose a character",
  "Polski głos": "Polish voice",
  "Odsłuchaj próbkę": "Play a sample",
  "Tempo i wygląd": "Speed and appearance",
  "Tempo nowych odpowiedzi: {p0}×": "Speed of new answers: {p0}×",
  "Animacje postaci i otoczenia": "Moving characters and surroundings",
  "Wyższy kontrast panelu": "Higher contrast",
  "Próbki powstały lokalnie: to miękkie tony, po jednym na sylabę. Nie są klonami Twojego głosu. Portrety są ilustracjami 2D, a realistyczny model 3D z mimiką wymaga osobnego przeglądu i zatwierdzenia w procesie zasobów Corvanta.":
    "The samples were made locally: soft tones, one for each syllable. They are not clones of your voice. The portraits are 2D illustrations; a lifelike 3D model with facial expressions needs a separate review and approval in Corvanta’s asset process.",
};
