/** English for the development report’s own sentences, whose Polish is in the code. */
export const english: Record<string, string> = {
  "Średnia {p0} w tym okresie.": "An average of {p0} in this period.",
  "Średnia wzrosła o {p0}.": "The average has risen by {p0}.",
  "{p0} z {p1} ćwiczeń bez błędów i podpowiedzi.":
    "{p0} of {p1} exercises without mistakes or hints.",
  "Obecność na {p0} z {p1} lekcji.": "Present at {p0} of {p1} lessons.",
  "Warto razem ustalić, skąd biorą się nieobecności i co jest do nadrobienia.":
    "It helps to find out together what lies behind the absences and what there is to catch up on.",
  "Prace na czas": "Work on time",
  "Oddane w terminie: {p0} z {p1}.": "Handed in on time: {p0} of {p1}.",
  "Warto wybrać jeden temat i wracać do niego po trochu.":
    "It helps to pick one topic and come back to it little by little.",
  "Zaległe prace": "Work still to hand in",
  "Do oddania: {p0}.": "Waiting to be handed in: {p0}.",
  "Najłatwiej zacząć od najkrótszej.": "The shortest one is the easiest to start with.",
  "Średnia spadła o {p0}.": "The average has fallen by {p0}.",
  "Warto zajrzeć razem do ostatnich prac.": "It’s worth looking at the latest work together.",
};
