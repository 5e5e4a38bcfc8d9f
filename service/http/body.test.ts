import { expect, it } from "vitest";
import { parseBody, readBytes, Upload } from "./body";

async function read(body: BodyInit, limit: number) {
  const request = new Request("http://localhost", { method: "POST", body });
  const bytes = await readBytes(request, limit);
  return parseBody(bytes, request.headers.get("Content-Type") ?? "");
}

it("reads a form's fields and whole files, up to the limit", async () => {
  const form = new FormData();
  form.set("prompt", "Pomóż mi z ułamkami");
  form.set(
    "image",
    new File([new Uint8Array([0, 255, 10])], "zadanie.jpg", { type: "image/jpeg" }),
  );
  expect(await read(form, 1000)).toEqual({
    prompt: "Pomóż mi z ułamkami",
    image: new Upload("zadanie.jpg", "image/jpeg", Buffer.from([0, 255, 10])),
  });
  await expect(read(form, 100)).rejects.toMatchObject({ status: 413 });
});
