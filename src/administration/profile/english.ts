export const english: Record<string, string> = {
  "Ja i mój świat": "Me and my world",
  "Twoje konto i bezpieczny dostęp do szkoły.": "Your account and safe access to the school.",

  // The account
  Odkrywca: "Explorer",
  Astronauta: "Astronaut",
  Artysta: "Artist",
  Badacz: "Scientist",
  Strażnik: "Guardian",

  // Devices
  "Włącz powiadomienia na telefonie": "Turn on notifications on the phone",
  "Powiadomienia włączone.": "Notifications are on.",
  "Ważne sprawy ze szkoły dotrą do Ciebie od razu.":
    "Important news from school reaches you straight away.",
};
