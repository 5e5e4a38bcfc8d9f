/** English for the adventure's texts, whose Polish is in the code. */
export const english: Record<string, string> = {
  // Missions
  "Nie ma takiej misji. Wybierz inną na mapie.":
    "This mission doesn’t exist. Choose another one on the map.",
  "Ta misja jest na innym kroku. Otwórz ją jeszcze raz.":
    "This mission is at a different step. Open it again.",

  // Tests in the pupil's day plan
  "można pisać do {p0}": "open until {p0}",
  "oddany dzisiaj": "handed in today",
  "Powtórka do sprawdzianu": "Revision for a test",

  // Lands
  "Licz, mierz i porównuj z mieszkańcami lasu.": "Count, measure and compare with the forest folk.",
  "Czytaj, pisz i odkrywaj, ile potrafią słowa.": "Read, write and find out what words can do.",
  "Zwierzęta, gwiazdy i dawne czasy. Sprawdź, jak działa świat.":
    "Animals, stars and times long ago. Find out how the world works.",
  "Zajrzyj maszynom do głowy i sprawdź, kiedy się mylą.":
    "Peek inside the machines’ heads and see when they get it wrong.",
  "Ucz się chronić siebie i wspierać innych w internecie.":
    "Learn to keep yourself safe and stand by others online.",

  // The avatar
  "Masz już nowszego avatara, na przykład z telefonu. Zajrzyj na inny ekran i wróć tutaj: wtedy zapiszesz swoje zmiany.":
    "You already have a newer avatar, perhaps from your phone. Visit another screen and come back here: then you can save your changes.",
  "Ta część avatara jeszcze na Ciebie czeka. Odblokujesz ją nauką i misjami.":
    "This part of the avatar is still waiting for you. Unlock it by learning and going on missions.",

  // Badges
  Odkrywca: "Explorer",
  "Ukończ misje w 3 różnych krainach.": "Finish missions in 3 different lands.",
  "Mistrz czytania": "Reading champion",
  "Ukończ 3 misje w Krainie Słów.": "Finish 3 missions in the Land of Words.",
  "Kreatywny umysł": "Creative mind",
  "Ukończ 3 misje w Strefie AI.": "Finish 3 missions in the AI Zone.",
  "Bezpieczny internauta": "Safe surfer",
  "Ukończ 4 misje w CyberMieście.": "Finish 4 missions in CyberCity.",
  "Pomocna dłoń": "Helping hand",
  "Ukończ 2 misje o tym, jak stanąć po czyjejś stronie.":
    "Finish 2 missions about standing up for someone.",
  "Własnymi siłami": "All by myself",
  "Rozwiąż 10 ćwiczeń bez wskazówek i pomyłek.": "Solve 10 exercises without hints or mistakes.",
  Wytrwałość: "Never give up",
  "Ukończ 6 misji w dowolnych krainach.": "Finish 6 missions in any land.",
  "7 dni nauki": "7 days of learning",
  "Zrób coś w 7 różnych dniach. Przerwy są w porządku.":
    "Do something on 7 different days. Days off are fine.",
  "Pierwszy krok": "First step",
  "Ukończ swoją pierwszą misję.": "Finish your very first mission.",
  Kartograf: "Mapmaker",
  "Ukończ misję w każdej z 5 krain.": "Finish a mission in each of the 5 lands.",
  "Wielka wyprawa": "Great expedition",
  "Ukończ 15 misji.": "Finish 15 missions.",
  "Leśny rachmistrz": "Number Forest whizz",
  "Ukończ 3 misje w Lesie Liczb.": "Finish 3 missions in the Number Forest.",
  "Gwiezdny badacz": "Star seeker",
  "Ukończ 3 misje na Planecie Wiedzy.": "Finish 3 missions on Wonder Planet.",
  "Strażnik haseł": "Password keeper",
  "Ukończ 2 misje o hasłach i o tym, czego nie mówić obcym.":
    "Finish 2 missions about passwords and what not to tell strangers.",
  "Łowca podróbek": "Fake finder",
  "Ukończ 3 misje o fałszywych zdjęciach, reklamach i wiadomościach.":
    "Finish 3 missions about fake pictures, adverts and news.",
  "Trening czyni mistrza": "Practice makes perfect",
  "Rozwiąż 25 ćwiczeń. Z podpowiedzią też się liczy.": "Solve 25 exercises. Hints are fine.",

  // What the pupil can do today, and the lands
  "Codzienna nauka": "Daily learning",
  "nowa misja": "new mission",
  "misja w toku": "mission under way",
  "Las Liczb": "Number Forest",
  "Kraina Słów": "Land of Words",
  "Planeta Wiedzy": "Wonder Planet",
  "Strefa AI": "AI Zone",
  CyberMiasto: "CyberCity",
};
