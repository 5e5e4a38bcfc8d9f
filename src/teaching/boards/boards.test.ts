import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import type { BoardView } from "./boards";
import { type BoardScreen, followBoard } from "./followBoard";
import { readSlide } from "./readSlide";
import { splitIntoSlides } from "./splitIntoSlides";

it.each([
  ["no separator", "Jeden slajd", ["Jeden slajd"]],
  ["three hyphens between two lines", "a\n---\nb\n---\nc", ["a", "b", "c"]],
  ["blanks and empty lines around the hyphens", "a\n\n \t--- \r\n\nb", ["a", "b"]],
  ["four hyphens", "a\n----\nb", ["a\n----\nb"]],
  ["hyphens within a line", "a --- b\nc", ["a --- b\nc"]],
  ["hyphens on the first and the last line", "---\na\n---", ["---\na\n---"]],
])("splits the text into slides: %s", (_case, content, slides) =>
  expect(splitIntoSlides(content)).toEqual(slides),
);

it.each([
  ["a numbered slide", "Slajd 2 · przykład\nPół\nĆwierć", "Slajd 2 · przykład", ["Pół", "Ćwierć"]],
  ["a first line followed by a blank one", "Sen zimowy\n\nJeż śpi.", "Sen zimowy", ["Jeż śpi."]],
  ["a sentence followed by a blank line", "Pamiętaj!\n\nPół", undefined, ["Pamiętaj!", "", "Pół"]],
  ["a poem", "Na straganie\nw dzień targowy", undefined, ["Na straganie", "w dzień targowy"]],
  ["a single line", "\n\nSlajd 1\n", undefined, ["Slajd 1"]],
])("finds a slide's heading: %s", (_case, content, heading, lines) =>
  expect(readSlide(content)).toEqual({ heading, lines }),
);

describe("the board that the class sees", () => {
  const polls: { respond: (slide: number) => void; fail: (status?: number) => void }[] = [];
  const seen: BoardScreen[] = [];
  const nextPoll = () => vi.advanceTimersByTimeAsync(2500);
  const settle = () => vi.advanceTimersByTimeAsync(0);
  const current = () => seen.at(-1);
  let stop = () => {};

  beforeEach(() => {
    vi.useFakeTimers();
    polls.length = 0;
    seen.splice(0, seen.length, { error: "" });
    const read = () =>
      new Promise<BoardView>((resolve, reject) => {
        polls.push({
          respond: (slide) => resolve({ title: "", content: "", slide, total: 9 }),
          fail: (status) => reject(new ApiError(`${status}`, status)),
        });
      });
    stop = followBoard(read, (next) => seen.push(next(seen.at(-1) ?? { error: "" })));
  });
  afterEach(() => {
    stop();
    vi.useRealTimers();
  });

  it("shows each new response at once and ignores late ones", async () => {
    await nextPoll();
    await nextPoll();
    expect(polls).toHaveLength(3);
    polls[1]?.respond(4);
    await settle();
    polls[0]?.respond(3);
    await settle();
    expect(current()?.view?.slide).toBe(4);
    polls[2]?.respond(5);
    await settle();
    expect(current()?.view?.slide).toBe(5);
  });

  it.each([
    ["keeps", "a connection error", undefined, 2],
    ["keeps", "a server error", 502, 2],
    ["keeps", "too many requests", 429, 2],
    ["removes", "a rejected key", 403, undefined],
    ["removes", "the end of the board", 404, undefined],
  ])("%s the slide after %s", async (_does, _case, status, slide) => {
    polls[0]?.respond(2);
    await nextPoll();
    await nextPoll();
    polls[2]?.fail(status);
    await settle();
    expect(current()).toMatchObject({ error: `${status}` });
    expect(current()?.view?.slide).toBe(slide);
    polls[1]?.respond(1);
    await settle();
    expect(current()?.view?.slide, "a late response changes nothing").toBe(slide);
    await nextPoll();
    polls[3]?.respond(3);
    await settle();
    expect(current()).toMatchObject({ error: "", view: { slide: 3 } });
  });

  it("shows nothing new after it was stopped", async () => {
    stop();
    polls[0]?.respond(1);
    await nextPoll();
    expect(polls).toHaveLength(1);
    expect(seen).toHaveLength(1);
  });
});
