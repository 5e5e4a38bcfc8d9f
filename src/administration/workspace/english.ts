export const english: Record<string, string> = {
  "Nasza rodzina": "Our family",
  "Moja pracownia": "My teaching space",
  ". Każdy uczeń korzysta z własnego konta.": ". Every pupil has a separate account.",
  "Dodaj dziecko": "Add a child",
  "Dodaj ucznia": "Add a pupil",
  Dzieci: "Children",
  "Grupy nauki": "Learning groups",
  "Nowa grupa": "New group",
  "Poziom {p0}": "Level {p0}",
  "Poziom {p0} · {p1} uczniów": "Level {p0} · pupils: {p1}",
  "E-mail do logowania": "E-mail to sign in with",
  "Rok urodzenia": "Year of birth",
  "Zaproś do wspólnej nauki": "Invite someone to learn with you",
  "Utwórz pierwsze konto i przekaż dane do logowania.":
    "Create the first account and hand over its sign-in details.",
  "Nowe konto ucznia": "New pupil account",
  "E-mail / identyfikator w formie adresu": "E-mail, or a name in the form of an address",
  "Pierwsza grupa, którą dodasz, przyjmie wszystkich uczniów.":
    "The first group that you add takes in all pupils.",
  "Jestem uprawnionym opiekunem dziecka.": "I am the child’s parent or legal guardian.",
  "Mam uprawnienie i uzgodnioną z opiekunem podstawę do utworzenia konta ucznia.":
    "I am entitled to create this pupil’s account and have agreed it with their guardian.",
  "Konto utworzone. Przekaż hasło prywatnie.": "Account created. Hand over the password privately.",
  "Poziom klasy": "Class level",
  "Dodaj grupę": "Add the group",
};
