export const english: Record<string, string> = {
  "Pobieranie aplikacji Android i iOS": "Downloading the Android and iOS apps",
  "Publiczne adresy zmienia wyłącznie właściciel. Administrator TEST edytuje odrębną konfigurację. Sam adres nie oznacza odbioru podpisu ani testu na urządzeniu Apple.":
    "Only the owner changes the public addresses. The TEST administrator edits a separate configuration. An address alone proves neither a valid signature nor a test on an Apple device.",
  "Zakres:": "Scope:",
  "· Wersja": "· Version",
  "Adres podpisanego instalatora Android": "Address of the signed Android installer",
  "Adres App Store, TestFlight lub podpisanego IPA":
    "Address in the App Store or TestFlight, or of a signed IPA",
  "Udostępnij rzeczywistą, sprawdzoną dystrybucję iOS": "Offer the real, tested iOS distribution",
  "Do czasu kompilacji i podpisania na Macu pozostaw iOS niedostępny. Nie wklejaj archiwum źródeł ani APK jako instalatora iPhone.":
    "Leave iOS unavailable until the app has been built and signed on a Mac. Don’t enter a source archive or an APK as the iPhone installer.",
  "Zapisz adresy pobierania": "Save the download addresses",

  // For everybody
};
