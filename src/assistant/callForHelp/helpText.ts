/** Where to find help, for a user in distress whose message got no answer. */
// untranslated: the floating assistant's other texts are always Polish, so it has no translation.
export const helpText = {
  pl: "Dziękuję, że o tym piszesz. To ważne i nie musisz radzić sobie z tym w pojedynkę. Porozmawiaj o tym z kimś, komu ufasz. Jeśli ktoś jest w niebezpieczeństwie teraz, zadzwoń pod 112. Telefon zaufania dla dzieci i młodzieży 116\u00a0111 działa przez całą dobę.",
  en: "Thank you for writing about this. It matters, and you don’t have to deal with it alone. Talk about it with someone you trust. If anyone is in danger right now, call 112. The helpline for children and young people, 116\u00a0111, is open day and night.",
};
