/** Written assessments for the youngest classes, by subject. */
export const assessments = {
  "Edukacja wczesnoszkolna": [
    "Czyta płynnie i z ciekawością, chętnie opowiada o książkach. Liczy w pamięci do stu, a zadania z treścią rozwiązuje krok po kroku. Warto dalej ćwiczyć pisanie dłuższych zdań.",
    "Pisze starannie i coraz dłuższe teksty. Dodaje i odejmuje w zakresie stu, a mnożenie poznaje na konkretach. Uważnie słucha poleceń i kończy rozpoczętą pracę.",
    "Z radością podejmuje nowe zadania. Czyta ze zrozumieniem krótkie teksty; przy dłuższych pomagają plan i przerwy. Mierzy, waży i porównuje, dobrze odczytuje zegar.",
    "Opowiada barwnie i ma bogate słownictwo. W matematyce pracuje dokładnie, potrzebuje na nią trochę więcej czasu. Zna zasady ortografii i coraz częściej stosuje je samodzielnie.",
    "Samodzielnie planuje pracę, lubi łamigłówki i liczy sprawnie. W dłuższych wypowiedziach dba o kolejność zdarzeń. W tym roku widać duży postęp w czytaniu.",
    "Ma wiele pomysłów i potrafi o nich pisać. Mierzy, waży i porównuje z łatwością. Warto codziennie przeczytać na głos kilka zdań, aby czytać pewniej.",
  ],
  "Język angielski": [
    "Rozumie proste polecenia i śmiało odpowiada całymi zdaniami. Zna piosenki i rymowanki z lekcji.",
    "Chętnie bierze udział w zabawach językowych. Rozpoznaje słowa z poznanych tematów i coraz lepiej je wymawia.",
    "Szybko zapamiętuje nowe słowa i używa ich w grach. Wyrazy pisze według wzoru, bez pośpiechu i bez błędów.",
    "Mówi wyraźnie i nie boi się pomyłek. Umie przedstawić siebie, swoją rodzinę i ulubione zwierzę.",
  ],
  Zachowanie: [
    "Pomaga innym w klasie. Umie poczekać na swoją kolej i dba o wspólne rzeczy.",
    "Spokojnie rozwiązuje spory i chętnie współpracuje w grupie.",
    "Odnosi się do innych życzliwie i mówi prawdę. Uczy się kończyć pracę bez przypominania.",
    "Wspiera młodsze dzieci na przerwach i przestrzega ustalonych zasad.",
  ],
} as const;
