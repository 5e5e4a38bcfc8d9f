import { expect, it } from "vitest";
import { sampleAnswer } from "./sampleAnswer";
import type { Audience } from "./sampleTopic";

const topicOf = (audience: Audience, message: string) =>
  sampleAnswer(audience, message).thread.topic;

it.each<[Audience, string, string]>([
  // The questions that the assistant suggests, in both languages.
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
])("answers a %s who writes %j on the topic %j", (audience, message, topic) =>
  expect(topicOf(audience, message)).toBe(topic),
);
