export const english: Record<string, string> = {
  "Przetestuj na tym telefonie": "Test on this phone",
  "Dostawca przyjął test. Czekam na potwierdzenie z aplikacji.":
    "The provider accepted the test. Waiting for the app to confirm it.",
  "Dostawca nie przyjął testu. Sprawdź konfigurację powiadomień.":
    "The provider did not accept the test. Check the notification settings.",
  "Aplikacja potwierdziła odbiór powiadomienia.": "The app has received the notification.",
  "Dostawca przyjął test. Telefon jeszcze nie potwierdził odbioru.":
    "The provider accepted the test. The phone has not confirmed it yet.",
};
