import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import type { BoardView } from "./boards";
import { cutSlides } from "./cutSlides";
import { type BoardSight, followBoard } from "./followBoard";
import { readSlide } from "./readSlide";

it.each([
  ["no separator", "Jeden slajd", ["Jeden slajd"]],
  ["three hyphens between two lines", "a\n---\nb\n---\nc", ["a", "b", "c"]],
  ["blanks and empty lines around them", "a\n\n \t--- \r\n\nb", ["a", "b"]],
  ["four hyphens", "a\n----\nb", ["a\n----\nb"]],
  ["hyphens within a line", "a --- b\nc", ["a --- b\nc"]],
  ["on the first and the last line", "---\na\n---", ["---\na\n---"]],
])("cuts slides: %s", (_case, content, slides) => expect(cutSlides(content)).toEqual(slides));

it.each([
  ["a numbered slide", "Slajd 2 · przykład\nPół\nĆwierć", "Slajd 2 · przykład", ["Pół", "Ćwierć"]],
  ["a line that stands apart", "Sen zimowy\n\nJeż śpi.", "Sen zimowy", ["Jeż śpi."]],
  ["a sentence that stands apart", "Pamiętaj!\n\nPół", undefined, ["Pamiętaj!", "", "Pół"]],
  ["a poem", "Na straganie\nw dzień targowy", undefined, ["Na straganie", "w dzień targowy"]],
  ["one line alone", "\n\nSlajd 1\n", undefined, ["Slajd 1"]],
])("finds a slide's heading: %s", (_case, content, heading, lines) =>
  expect(readSlide(content)).toEqual({ heading, lines }),
);

describe("the class's view", () => {
  const polls: { answer: (slide: number) => void; fail: (status?: number) => void }[] = [];
  const seen: BoardSight[] = [];
  const nextPoll = () => vi.advanceTimersByTimeAsync(2500);
  const settle = () => vi.advanceTimersByTimeAsync(0);
  const now = () => seen.at(-1);
  let stop = () => {};

  beforeEach(() => {
    vi.useFakeTimers();
    polls.length = 0;
    seen.splice(0, seen.length, { error: "" });
    const read = () =>
      new Promise<BoardView>((resolve, reject) => {
        polls.push({
          answer: (slide) => resolve({ title: "", content: "", slide, total: 9 }),
          fail: (status) => reject(new ApiError(`${status}`, status)),
        });
      });
    stop = followBoard(read, (next) => seen.push(next(seen.at(-1) ?? { error: "" })));
  });
  afterEach(() => {
    stop();
    vi.useRealTimers();
  });

  it("follows the next answer that comes, and never an earlier question's", async () => {
    await nextPoll();
    await nextPoll();
    expect(polls).toHaveLength(3);
    polls[1]?.answer(4);
    await settle();
    polls[0]?.answer(3);
    await settle();
    expect(now()?.view?.slide).toBe(4);
    polls[2]?.answer(5);
    await settle();
    expect(now()?.view?.slide).toBe(5);
  });

  it.each([
    ["a lost connection", undefined, 2],
    ["a server in trouble", 502, 2],
    ["too many questions", 429, 2],
    ["a refused key", 403, undefined],
    ["a board that is gone", 404, undefined],
  ])("after %s", async (_case, status, slide) => {
    polls[0]?.answer(2);
    await nextPoll();
    await nextPoll();
    polls[2]?.fail(status);
    await settle();
    expect(now()).toMatchObject({ error: `${status}` });
    expect(now()?.view?.slide).toBe(slide);
    polls[1]?.answer(1);
    await settle();
    expect(now()?.view?.slide, "late").toBe(slide);
    await nextPoll();
    polls[3]?.answer(3);
    await settle();
    expect(now()).toMatchObject({ error: "", view: { slide: 3 } });
  });

  it("shows nothing once it has ended", async () => {
    stop();
    polls[0]?.answer(1);
    await nextPoll();
    expect(polls).toHaveLength(1);
    expect(seen).toHaveLength(1);
  });
});
