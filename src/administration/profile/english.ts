export const english: Record<string, string> = {
  "Ja i mój świat": "Me and my world",
  "Twoje konto i bezpieczny dostęp do szkoły.": "Your account and secure access to your school.",

  // The account
  "Wybierz swój awatar": "Choose your avatar",
  Odkrywca: "Explorer",
  Astronauta: "Astronaut",
  Artysta: "Artist",
  Badacz: "Scientist",
  Strażnik: "Protector",
  "Awatar zapisany.": "Avatar saved.",
  "Tryb ciemny": "Dark mode",
  "Motyw zmieniony. Przeglądarka nie pozwala zapamiętać go na tym urządzeniu.":
    "The theme has changed. Your browser won’t let us remember it on this device.",

  // The password
  "Zmień hasło": "Change password",
  "Aktualne hasło": "Current password",
  "Nowe hasło (min. 12 znaków)": "New password (at least 12 characters)",
  "Hasło zmienione. Inne sesje zakończone.":
    "Password changed. Your other devices have been signed out.",

  // Devices
  "Urządzenia i sesje": "Devices and sign-ins",
  "Włącz powiadomienia na telefonie": "Turn on notifications on your phone",
  "Powiadomienia włączone.": "Notifications are on.",
  "Telefon Android": "Android phone",
  Przeglądarka: "Browser",
  Zakończ: "Sign out",
  "Wyloguj wszystkie urządzenia": "Sign out of all devices",
};
