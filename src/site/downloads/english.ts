export const english: Record<string, string> = {
  "Pobieranie aplikacji": "App downloads",
  "VovazEzozer na telefonie": "VovazEzozer on your phone",
  "Android i iPhone — dostęp do aplikacji": "Android and iPhone: get the app",
  "Pobierz Androida": "Download for Android",
  "Android · plik wydania jest niedostępny": "Android · not available to download yet",
  "Pobierz na iPhone": "Download for iPhone",
  "iPhone · dystrybucja w przygotowaniu": "iPhone · in preparation",
  "Wersja iOS będzie dostępna po kompilacji, podpisaniu i odbiorze na urządzeniu Apple. Konta i zakres uprawnień są wspólne z Androidem oraz panelem webowym.":
    "The iOS version will be available once it has been built, signed and tested on an Apple device. Accounts and permissions are the same as on Android and on the web.",
  "Otwórz panel w przeglądarce": "Open in the browser",
  "Kod QR do strony pobierania VovazEzozer": "QR code for VovazEzozer’s download page",
};
