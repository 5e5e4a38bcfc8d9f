export const english: Record<string, string> = {
  "{p0} — wirtualny portret": "{p0}, a virtual portrait",
  "{p0} · asystent AI": "{p0} · AI assistant",
  "Przyjazny odkrywca": "Friendly explorer",
  "Spokojnie wyjaśnia i zachęca do własnego kroku.":
    "Explains calmly and encourages you to take the next step yourself.",
  "Cierpliwa przewodniczka": "Patient guide",
  "Wirtualna postać z realistycznym portretem. Uporządkujmy temat razem.":
    "A virtual character with a lifelike portrait. Let’s sort the topic out together.",
  "Partner w planowaniu": "Planning partner",
  "Wirtualna postać z realistycznym portretem. Od pomysłu do planu.":
    "A virtual character with a lifelike portrait. From idea to plan.",
  "Polski głos żeński": "Polish female voice",
  "Polski głos męski": "Polish male voice",
};
