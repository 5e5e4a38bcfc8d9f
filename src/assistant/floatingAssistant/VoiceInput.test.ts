import { expect, it, vi } from "vitest";
import { recordSound } from "../../core/sound/recordSound";
import { VoiceInput } from "./VoiceInput";

vi.mock(import("../../core/sound/recordSound"), async (original) => ({
  ...(await original()),
  recordSound: vi.fn(),
}));

it.each<[string, number, string, boolean, string[]]>([
  ["sends the recognised question", 9, " Ile to? ", false, ["ask Ile to?"]],
  [
    "shows a note if no speech was recognised",
    9,
    " ",
    false,
    ["note Nie rozpoznano wypowiedzi. Spróbuj ponownie."],
  ],
  [
    "rejects a recording that is too long",
    8_388_609,
    "?",
    false,
    ["fail Nagranie jest zbyt długie."],
  ],
  ["ignores a result that arrives after the user has left", 9, "Ile to?", true, []],
])("%s", async (_what, size, text, leaves, expected) => {
  const calls: string[] = [];
  vi.mocked(recordSound).mockReturnValue({
    sound: Promise.resolve(new Blob(["a".repeat(size)], { type: "audio/webm;codecs=opus" })),
    stop() {},
    discard() {},
  });
  const transcribe = vi.fn(async (_sound: Blob, _type: string) => {
    if (leaves) input.discard();
    return text;
  });
  const input = new VoiceInput({
    client: { transcribe },
    conversation: {
      busy: undefined,
      note: (text: string) => calls.push(`note ${text}`),
      fail: (text: string) => calls.push(`fail ${text}`),
    },
    onText: (text) => calls.push(`ask ${text}`),
    onChange() {},
  });
  await input.toggle();
  expect(calls).toEqual(expected);
  for (const [, type] of transcribe.mock.calls) expect(type).toBe("audio/webm");
});
