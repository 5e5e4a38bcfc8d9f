import { createService } from "../createService";
import { demoSchoolId } from "../demo/ids";
import { CSRF_COOKIE, openSession, SESSION_COOKIE } from "../http/signIn";
import type { User } from "../store/users";
import { createDemoSchool } from "./createDemoSchool";

const PASSWORD = "haslo-do-testow";

interface ParsedResponse {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: each test knows the type of its response.
  body: any;
  /** The unparsed body, for responses such as files. */
  text: string;
  headers: Headers;
}

export interface Visitor {
  get: (path: string, headers?: HeadersInit) => Promise<ParsedResponse>;
  send: (
    method: string,
    path: string,
    body?: unknown,
    headers?: HeadersInit,
  ) => Promise<ParsedResponse>;
  post: (path: string, body?: unknown) => Promise<ParsedResponse>;
  /** Calls any URL of the server, for tests that bring their own client. */
  fetch: (address: string, init?: RequestInit) => Promise<Response>;
}

/** Opens a demo school in memory or in a file, for tests that call its API. */
export function openSchool(database?: string) {
  const service = database
    ? createService({ database, password: PASSWORD, origin: "http://localhost" })
    : createDemoSchool(PASSWORD);

  /** A user with a separate browser, who is signed in if its cookies say so. */
  function visitor(startCookies: readonly [name: string, value: string][] = []): Visitor {
    const cookies = new Map(startCookies);

    async function fetch(address: string, init: RequestInit = {}): Promise<Response> {
      const headers = new Headers(init.headers);
      if (cookies.size) {
        headers.set("Cookie", [...cookies].map((pair) => pair.join("=")).join("; "));
      }
      if (typeof init.body === "string" && !headers.has("Content-Type")) {
        headers.set("Content-Type", "application/json");
      }
      if (!headers.has("X-CSRF-Token")) headers.set("X-CSRF-Token", cookies.get(CSRF_COOKIE) ?? "");
      const response = await service.app.request(address, { ...init, headers });
      for (const line of response.headers.getSetCookie()) {
        const [name = "", value = ""] = line.split(";")[0]?.split("=") ?? [];
        cookies.set(name, value);
      }
      return response;
    }

    async function send(method: string, path: string, body?: unknown, headers?: HeadersInit) {
      const isRaw = typeof body === "string" || body instanceof FormData;
      const response = await fetch(`/api/v1${path}`, {
        method,
        headers,
        body: body === undefined || isRaw ? body : JSON.stringify(body),
      });
      const { status } = response;
      const text = await response.text();
      const isJson = response.headers.get("Content-Type")?.includes("json");
      return { status, headers: response.headers, text, body: isJson && JSON.parse(text) };
    }

    return {
      fetch,
      send,
      get: (path, headers) => send("GET", path, undefined, headers),
      post: (path, body = {}) => send("POST", path, body),
    };
  }

  // Signs in without checking the password, which is slow on purpose.
  function signedIn(user: User | undefined): Visitor {
    if (!user) throw new Error("The demo school has no such person.");
    const { token, csrf } = openSession(service.store, user);
    return visitor([
      [SESSION_COOKIE, token],
      [CSRF_COOKIE, csrf],
    ]);
  }
  const { people } = service.store;

  /** Signs in with a demo account. Its name is the part of the e-mail address before the @. */
  const as = async (account: string) =>
    signedIn(people.userByEmail(demoSchoolId, `${account}@demo.example`));

  const asPupil = async (pupil: { id: string } | undefined) =>
    signedIn(people.user(pupil?.id ?? ""));

  return { ...service, as, asPupil, signedIn, visitor, password: PASSWORD };
}
