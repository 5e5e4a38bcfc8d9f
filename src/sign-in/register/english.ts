export const english: Record<string, string> = {
  "Twoja własna": "Your own",
  "przestrzeń nauki.": "learning space.",
  "Pracuj z Veltą także wtedy,": "Work with Velta even if",
  "gdy Twoja szkoła jeszcze jej nie używa.": "your school doesn’t use it yet.",
  "Zacznij odkrywać": "Start exploring",
  "Konto dorosłego właściciela. Konta dzieci utworzysz po potwierdzeniu adresu.":
    "This account is for an adult. You can create children’s accounts once your address is confirmed.",
  "Chcę korzystać jako": "I’m signing up as",
  "Nauczyciel indywidualny": "Independent teacher",
  "Rodzic / opiekun": "Parent or guardian",
  "Hasło (minimum 12 znaków)": "Password (at least 12 characters)",
  "Zapoznałem/am się z": "I have read the",
  "informacją o danych": "privacy notice",
  i: "and",
  "warunkami korzystania z usługi": "the terms of service",
  ". Jestem osobą pełnoletnią.": ". I am an adult.",
  "Tworzę konto…": "Creating your account…",
  "Utwórz konto": "Create the account",

  "Potwierdź swój adres": "Confirm your address",
  "Naciśnij przycisk, a Twoje konto zacznie działać.":
    "Press the button and your account will be ready to use.",
  "Potwierdzam adres e-mail": "Confirm my e-mail address",
  "Adres potwierdzony. Konto jest aktywne.": "Address confirmed. Your account is active.",
  "Kod logowania:": "Sign-in code:",
};
