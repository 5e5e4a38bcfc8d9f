import { expect, it } from "vitest";
import { readBody, Upload } from "./body";

const ask = (body: BodyInit) => new Request("http://localhost", { method: "POST", body });

it("reads a form's fields and whole files, up to the limit", async () => {
  const form = new FormData();
  form.set("prompt", "Pomóż mi z ułamkami");
  form.set(
    "image",
    new File([new Uint8Array([0, 255, 10])], "zadanie.jpg", { type: "image/jpeg" }),
  );
  expect(await readBody(ask(form), 1000)).toEqual({
    prompt: "Pomóż mi z ułamkami",
    image: new Upload("zadanie.jpg", "image/jpeg", Buffer.from([0, 255, 10])),
  });
  await expect(readBody(ask(form), 100)).rejects.toMatchObject({ status: 413 });
});
