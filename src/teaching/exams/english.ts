export const english: Record<string, string> = {
  // States
  Zaplanowany: "Planned",
  Otwarty: "Open",
  "Czas minął": "Time is up",

  // The grade scale
  "Każdy próg procentowy może wystąpić tylko raz.": "Each percentage may stand only once.",
  "Najniższy próg skali musi wynosić 0%.": "The lowest threshold of the scale must be 0%.",
  "Nie łącz ocen szkolnych z zaliczeniem w jednej skali.":
    "Don’t mix school grades with pass and fail in one scale.",
  "Wyższy próg musi dawać wyższą ocenę.": "A higher threshold must give a higher grade.",
  "Każdy próg musi mieć wartość od 0 do 100% i jedną z dostępnych ocen.":
    "Each threshold must be from 0 to 100% and have one of the grades offered.",
};
