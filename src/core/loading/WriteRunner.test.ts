import { expect, it } from "vitest";
import { ApiError } from "../api/apiError";
import { countSentWrite } from "../api/sentWrites";
import { type WriteOptions, type WritePolicy, WriteRunner } from "./WriteRunner";

const lost = new ApiError("Nie udało się połączyć.");
const refused = new ApiError("Popraw pole.", 400);
const signedOut = new ApiError("Zaloguj się ponownie.", 401);

/** The outcome of a request: its error, success, or an error before it was sent. */
type Outcome = ApiError | "done" | "unsent";

/**
 * Each row sends the texts one after another, with their outcomes. The expected line has a letter
 * for each `requestId`, followed by the text that was sent.
 */
it.each<[WritePolicy, string, [text: string, outcome: Outcome][], string, WriteOptions?]>([
  [
    "lockUntilKnown",
    "sends the first text again after a lost response",
    [
      ["a", lost],
      ["b", "done"],
    ],
    "Aa Aa",
  ],
  [
    "lockUntilKnown",
    "sends the new text after a refusal",
    [
      ["a", refused],
      ["b", "done"],
    ],
    "Aa Bb",
  ],
  [
    "lockUntilKnown",
    "sends the new text if the first one was never sent",
    [
      ["a", "unsent"],
      ["b", "done"],
    ],
    "Aa Bb",
  ],
  [
    "lockUntilKnown",
    "still sends the first text again if the second try was never sent",
    [
      ["a", lost],
      ["b", "unsent"],
      ["c", "done"],
    ],
    "Aa Aa Aa",
  ],
  [
    "lockUntilKnown",
    "still sends the first text again if the session ended before the second try",
    [
      ["a", lost],
      ["b", signedOut],
      ["c", "done"],
    ],
    "Aa Aa Aa",
  ],
  [
    "lockUntilKnown",
    "accepts another rule for what is a refusal",
    [
      ["a", refused],
      ["b", "done"],
    ],
    "Aa Aa",
    { isRefusal: (status) => status === 409 },
  ],
  [
    "requestIdPerContent",
    "keeps the id for the same text",
    [
      ["a", lost],
      ["a", "done"],
    ],
    "Aa Aa",
  ],
  [
    "requestIdPerContent",
    "uses the first id again if the user returns to the first text",
    [
      ["a", lost],
      ["b", lost],
      ["a", "done"],
    ],
    "Aa Bb Aa",
  ],
  [
    "requestIdPerContent",
    "has a new id for the same text after a success",
    [
      ["a", "done"],
      ["a", "done"],
    ],
    "Aa Ba",
  ],
  [
    "requestIdPerDialog",
    "keeps the id for any text",
    [
      ["a", refused],
      ["b", "done"],
    ],
    "Aa Ab",
  ],
  [
    "requestIdPerPress",
    "has a new id for every press",
    [
      ["a", lost],
      ["a", "done"],
    ],
    "Aa Ba",
  ],
])("%s: %s", async (policy, _what, sends, expected, options) => {
  const runner = new WriteRunner(policy, options);
  const ids: string[] = [];
  const sent: string[] = [];
  for (const [text, outcome] of sends) {
    await runner
      .run(
        () => ({ text }),
        async ({ requestId, text }) => {
          if (!ids.includes(requestId)) ids.push(requestId);
          sent.push("ABC"[ids.indexOf(requestId)] + text);
          if (outcome === "unsent") throw new Error("Wpisz od 0 do 5 pkt.");
          countSentWrite();
          if (outcome !== "done") throw outcome;
        },
      )
      .catch(() => {});
  }
  expect(sent.join(" ")).toBe(expected);
});

it("repeats the first version after a lost response, but sends the new one after a refusal", async () => {
  const runner = new WriteRunner("requestIdPerContent", { ignoredKeys: ["version"] });
  const versions: number[] = [];
  const send = (version: number, outcome?: ApiError) =>
    runner
      .run(
        () => ({ text: "a", version }),
        async (body) => {
          versions.push(body.version);
          countSentWrite();
          if (outcome) throw outcome;
        },
      )
      .catch(() => {});
  await send(1, lost);
  await send(2, refused);
  await send(3);
  expect(versions).toEqual([1, 1, 3]);
});
