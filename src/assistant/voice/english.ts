export const english: Record<string, string> = {
  "Polecenia głosowe": "Voice commands",
  "Powiedz, co chcesz zrobić": "Say what you’d like to do",
  "„Otwórz frekwencję”, „Co mam dziś?”, „Otwórz codzienną naukę”.":
    "“Open attendance”, “What do I have today?”, “Open Daily learning”.",
  "„Otwórz frekwencję”, „Co mam dziś?” albo „Przygotuj kartkówkę dla klasy 4A z ułamków”.":
    "“Open attendance”, “What do I have today?” or “Prepare a short test on fractions for class 4A”.",
  "Rozpoznawanie na urządzeniu. Język polski musi być dostępny w systemie.":
    "Speech is recognised on this device. Polish must be available in the system.",
  Zatrzymaj: "Stop",
  "Naciśnij i powiedz": "Press and speak",
  "Możesz wpisać polecenie poniżej. Głos ucznia wymaga zgody, polityki szkoły i rozpoznawania na urządzeniu.":
    "You can type a command below. For pupils to speak, the school and a guardian must allow it and the device must recognise speech by itself.",
  "Rozpoznawanie mowy jest niedostępne.": "Speech recognition is not available.",

  "Język polski na urządzeniu": "Polish on this device",
  "Pakiet gotowy do rozpoznawania offline.":
    "The language pack is ready to recognise speech offline.",
  "Pakiet wymaga pobrania.": "The language pack needs to be downloaded.",
  "System zaplanował pobranie pakietu.": "The system is going to download the language pack.",
  "Ta usługa nie udostępnia polskiego pakietu offline.":
    "This service has no offline language pack for Polish.",
  "Brak usługi rozpoznawania na urządzeniu.": "This device has no speech recognition service.",
  "System nie potwierdził dostępności polskiego pakietu.":
    "The system hasn’t confirmed that the Polish language pack is available.",
  "Poproś system o polski pakiet": "Ask the system for the Polish language pack",
  "Prośba wysłana do systemu. Pobieranie może wymagać internetu i osobnego zatwierdzenia. Po zakończeniu sprawdź ponownie.":
    "The system has been asked. The download may need the internet and your approval. Check again when it has finished.",
  "Sprawdź ponownie": "Check again",

  "Twoje polecenie": "Your command",
  "Otwórz mój plan lekcji": "Open weekly timetable",
  "Co mam dziś?": "What do I have today?",
  "Otwórz zadania": "Open assignments",
  "Otwórz codzienną naukę": "Open Daily learning",
  "Wyszukaj:": "Search for:",
  "Przygotuj formularz: {p0}": "Prepare a form: {p0}",
  "Najpierw uzupełnisz formularz. Generowanie uruchomisz osobnym przyciskiem.":
    "You’ll fill in the form first. A separate button starts the AI.",
  "Otworzę wskazany widok.": "I’ll open this screen.",
  Wykonaj: "Go",
  "Nie rozpoznaję tego polecenia. Użyj jednej z propozycji. Głos nie publikuje, nie usuwa ani nie wysyła danych.":
    "I don’t recognise this command. Try one of the suggestions. Voice commands never publish, delete or send anything.",
  "VovazEzozer nie zapisuje nagrania ani historii tych poleceń. Mikrofon działa tylko po naciśnięciu przycisku.":
    "VovazEzozer keeps neither a recording nor a history of these commands. The microphone is only on after you press the button.",
};
