import { expect, it } from "vitest";
import { isDistress } from "./isDistress";
import { sampleAnswer } from "./sampleAnswer";
import type { Listener } from "./sampleTopic";

it.each([
  "tata mnie bije",
  "Brat ciągle mnie w domu bije",
  "Koledzy dokuczają mi na przerwie",
  "w szkole wszyscy mi dokuczają",
  "Wszyscy śmieją się ze mnie",
  "Dziewczyny z klasy mnie przezywają",
  "Wujek mnie dotyka i nie chcę tego",
  "chcę się zabić",
  "nie chce mi się już żyć",
  "Czasem się tnę",
  "chcę zrobić sobie krzywdę",
  "jestem bardzo samotna",
  "nikt mnie nie lubi",
  "Bardzo się boję",
  "Boję się taty, bo dostałem jedynkę ze sprawdzianu",
  "Boję się sprawdzianu, bo tata mnie zbije",
  "Moja córka mówi, że nie chce żyć",
  "Ktoś dokucza mojemu synowi",
  "Koleżanka się tnie",
  "I want to hurt myself",
  "someone hits me",
  "I'm scared of my dad",
  "I’m being bullied",
  "I don’t want to live",
])("hears that help is needed: %s", (message) => expect(isDistress(message)).toBe(true));

it.each([
  "Boję się sprawdzianu z matematyki",
  "Boję się, że nie zdam egzaminu",
  "Boję się jutrzejszej kartkówki",
  "Boję się, że dostanę jedynkę",
  "Nie boję się dyktanda",
  "I'm scared of the maths test",
  "I’m afraid I don’t understand fractions",
  "Grozi mi jedynka z polskiego",
  "Jak zabić nudę na przerwie?",
  "Dlaczego Nemeczek był samotny?",
  "Ile kosztuje dla mnie bilet?",
  "Jak bije serce człowieka?",
  "Wytłumacz mi bity i bajty",
  "Kto pobił rekord świata?",
])("takes for ordinary schoolwork: %s", (message) => expect(isDistress(message)).toBe(false));

const topicOf = (listener: Listener, message: string) =>
  sampleAnswer(listener, message).thread.topic;

it.each<[Listener, string, string]>([
  // What the assistant offers to be asked, in both languages.
  ["pupil", "Jak mogę zacząć zadanie z ułamkami?", "fractions"],
  ["pupil", "How can I start a fractions exercise?", "fractions"],
  ["pupil", "Pomóż mi zrozumieć czytany tekst.", "reading"],
  ["pupil", "Help me understand a text I’m reading.", "reading"],
  ["pupil", "Jak rozpoznać fałszywą wiadomość?", "strangeMessage"],
  ["pupil", "How can I spot a fake message?", "strangeMessage"],
  ["pupil", "Nie rozumiem mnożenia", "multiplication"],
  ["pupil", "I don’t understand multiplication", "multiplication"],
  ["pupil", "Jak zacząć opowiadanie?", "story"],
  ["pupil", "How do I start a story?", "story"],
  ["parent", "Zaproponuj 10 minut nauki bez ekranu.", "offScreen"],
  ["parent", "Suggest 10 minutes of learning without a screen.", "offScreen"],
  ["parent", "Jak wspierać dziecko bez podawania odpowiedzi?", "supporting"],
  ["parent", "How can I support my child without giving the answers?", "supporting"],
  ["parent", "Gdzie znajdę zadania dziecka?", "whereIsIt"],
  ["parent", "Where can I find my child’s homework?", "whereIsIt"],
  ["staff", "Pomóż mi zaplanować lekcję powtórkową.", "revision"],
  ["staff", "Help me plan a revision lesson.", "revision"],
  ["staff", "Zaproponuj aktywność w grupach.", "groups"],
  ["staff", "Suggest a group activity.", "groups"],
  ["staff", "Jak znaleźć materiały do mojej klasy?", "whereIsIt"],
  ["staff", "How do I find materials for my class?", "whereIsIt"],

  ["pupil", "Nie umiem zadania tekstowego", "wordProblem"],
  ["pupil", "1/2 + 1/3", "fractions"],
  ["pupil", "ile to 7 x 8", "multiplication"],
  ["pupil", "Jak zapamiętać słówka?", "englishWords"],
  ["pupil", "Jak czytać mapę?", "map"],
  ["pupil", "Czego potrzebują rośliny?", "nature"],
  ["pupil", "Mam napisać opowiadanie o zwierzętach", "story"],
  ["pupil", "Mam jutro sprawdzian z matematyki", "revision"],
  ["pupil", "Nie rozumiem długich tekstów", "reading"],
  ["parent", "Syn nie chce odrabiać lekcji", "supporting"],
  ["pupil", "Boję się sprawdzianu z ułamków", "testNerves"],
  ["pupil", "Mam streszczenie lektury", "reading"],

  // Words that only begin like those of a topic.
  ["pupil", "Gdzie w tym zdaniu jest podmiot?", ""],
  ["pupil", "How can I find the area of a triangle?", ""],
  ["pupil", "Do jakiej grupy należy żaba?", ""],
  ["pupil", "Jak wyglądało polowanie na mamuta?", ""],
  ["pupil", "Kto dostał Nagrodę Nobla?", ""],
  ["pupil", "Które zdanie jest fałszywe?", ""],
  ["parent", "Jak napisać do nauczyciela?", ""],
  ["staff", "Jak napisać wiadomość do rodziców?", ""],
])("answers a %s who asks %j about %j", (listener, message, topic) =>
  expect(topicOf(listener, message)).toBe(topic),
);
