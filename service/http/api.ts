import { type Context, Hono } from "hono";
import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import type { Store } from "../store/openStore";
import { answerError } from "./answerError";
import { type Body, readBody } from "./body";
import { Call, sessionGone } from "./call";
import { checkData } from "./issues";
import type { LiveHub } from "./liveHub";
import { Refusal } from "./refusal";
import { answerOnce } from "./replay";
import { checkCsrf, readSignIn } from "./signIn";

/** The names of an address's parameters: "id" of "/trips/:id/consent". */
type ParamOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamOf<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

interface Options {
  /** `open`: also without a sign-in. `pending`: also before the second factor is confirmed. */
  access?: "open" | "pending";
  /** Bytes that the body may have; 1 MB when absent. */
  limit?: number;
}

/** A write is one transaction and can wait for nothing, so its handler answers at once. */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler without an answer returns nothing.
type WriteAnswer = (object & { then?: never }) | void;
type ReadAnswer = object | Promise<object>;

type Register<Answer> = <Path extends string>(
  path: Path,
  handler: (call: Call<ParamOf<Path>>) => Answer,
  options?: Options,
) => void;

/**
 * Takes a subsystem's addresses. The road before each handler sees to the sign-in, the CSRF value,
 * the body and its `requestId`; a thrown `Refusal` becomes the answer, and undoes the write.
 */
export interface Api {
  get: Register<ReadAnswer>;
  post: Register<WriteAnswer>;
  put: Register<WriteAnswer>;
  patch: Register<WriteAnswer>;
  delete: Register<WriteAnswer>;
}

export type ApiModule = (api: Api) => void;

export interface Services {
  store: Store;
  hub: LiveHub;
  /** Where people reach the client: links in mails lead there. */
  origin: string;
}

/** Serves the modules' addresses; they are relative to where the result is mounted. */
export function createApi(services: Services, modules: readonly ApiModule[]): Hono {
  const { store, hub } = services;
  const app = new Hono();

  const reads: Register<ReadAnswer> = (path, handler, options) => {
    app.get(path, async (http) => {
      const call = await receive(services, http, path, options);
      return respond(http, await handler(call));
    });
  };

  const writes =
    (method: string): Register<WriteAnswer> =>
    (path, handler, options) => {
      app.on(method, path, async (http) => {
        const call = await receive(services, http, path, options);
        const answer = store.write(() => answerOnce(call, () => handler(call) ?? { ok: true }));
        call.publish(hub);
        store.mails.deliver();
        return respond(http, answer);
      });
    };

  const api: Api = {
    get: reads,
    post: writes("POST"),
    put: writes("PUT"),
    patch: writes("PATCH"),
    delete: writes("DELETE"),
  };
  for (const module of modules) module(api);

  app.onError((error, http) => answerError(http, error));
  return app;
}

const requestIdRule = z.looseObject({ requestId: uuidString.optional() });

/** The common road of every request up to its handler. */
async function receive<Path extends string>(
  { store, origin }: Services,
  http: Context,
  _path: Path,
  { access, limit = 1_000_000 }: Options = {},
): Promise<Call<ParamOf<Path>>> {
  const isWrite = http.req.method !== "GET" && http.req.method !== "HEAD";
  const signedIn = readSignIn(store, http);
  if (access !== "open") {
    if (!signedIn) throw sessionGone();
    if (signedIn.session.mfaPending && access !== "pending") {
      throw new Refusal(403, "Potwierdź logowanie kodem jednorazowym.", "MFA_REQUIRED");
    }
    if (isWrite) checkCsrf(http);
  }

  const received: Body = isWrite ? await readBody(http.req, limit) : {};
  const { requestId = "", ...body } = checkData(requestIdRule, received);
  const params: Record<string, string> = http.req.param();
  return new Call({ store, origin, http, signedIn, params, body, requestId });
}

const respond = (http: Context, answer: object) =>
  answer instanceof Response ? answer : http.json(answer);
