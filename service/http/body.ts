import { isObject } from "../../src/core/isObject";
import { Refusal } from "./refusal";

/** A file from a multipart form. */
export class Upload {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly bytes: Buffer,
  ) {}
}

/** No form nests deeper, and recursion through a very deep body would overflow the stack. */
const DEPTH_LIMIT = 100;
/** No form has more values, and checking a million of them would hold up all other requests. */
const VALUE_LIMIT = 20_000;

export type Body = Record<string, unknown>;

const damaged = () =>
  new Refusal(400, "Nie udało się odczytać wysłanych danych. Spróbuj ponownie.", "DAMAGED_BODY");

/** Reads the body. Rejects it if it exceeds the limit, whatever its `Content-Length` says. */
export async function readBytes(request: Request, limit: number): Promise<Buffer> {
  const chunks: Uint8Array[] = [];
  let length = 0;
  for await (const chunk of request.body ?? []) {
    length += chunk.length;
    if (length > limit) {
      const size = limit < 1_000_000 ? `${limit / 1000} KB` : `${Math.floor(limit / 1_000_000)} MB`;
      throw new Refusal(413, `Przesłane dane są za duże. Limit to ${size}.`, "TOO_LARGE");
    }
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/**
 * Parses JSON, a multipart form or an audio recording into one object, which is empty if there is
 * no body.
 */
export async function parseBody(bytes: Buffer, type = ""): Promise<Body> {
  if (bytes.length === 0) return {};
  if (type.startsWith("audio/")) return { audio: new Upload("", type, bytes) };
  return type.startsWith("multipart/form-data") ? readForm(bytes, type) : readJson(bytes);
}

function readJson(bytes: Buffer): Body {
  let value: unknown;
  try {
    value = JSON.parse(bytes.toString("utf8"));
  } catch {
    throw damaged();
  }
  if (!isObject(value) || exceedsLimits(value)) throw damaged();
  return value;
}

async function readForm(bytes: Buffer, type: string): Promise<Body> {
  const headers = { "Content-Type": type };
  const form = await new Response(new Uint8Array(bytes), { headers }).formData().catch(() => {
    throw damaged();
  });
  const fields: Body = {};
  for (const [key, value] of form) {
    fields[key] =
      typeof value === "string"
        ? value
        : new Upload(value.name, value.type, Buffer.from(await value.arrayBuffer()));
  }
  return fields;
}

function exceedsLimits(body: object): boolean {
  let values = 0;
  const exceeds = (value: unknown, depth: number): boolean => {
    values += 1;
    if (depth > DEPTH_LIMIT || values > VALUE_LIMIT) return true;
    const isParent = typeof value === "object" && value !== null;
    return isParent && Object.values(value).some((part) => exceeds(part, depth + 1));
  };
  return exceeds(body, 0);
}
