/** Pages of the site that the knowledge base recommends, above its articles. */
export const knowledgeGuides = [
  {
    path: "/jak-to-dziala",
    icon: "PlayCircle",
    title: "Zobacz przepływ pracy",
    text: "Przykłady dla nauczyciela, ucznia i dyrektora, krok po kroku.",
  },
  {
    path: "/bezpieczenstwo",
    icon: "ShieldCheck",
    title: "AI z zasadami",
    text: "Kontrola człowieka, prywatność i świadome korzystanie z narzędzi.",
  },
  {
    path: "/wdrozenie",
    icon: "Layers",
    title: "Zaplanuj pilotaż",
    text: "Etapy, zakres i warunki przygotowania placówki.",
  },
];
