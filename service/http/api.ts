import type { ServerResponse } from "node:http";
import { type Context, Hono } from "hono";
import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import type { WorkCategory } from "../store/activity";
import type { Store } from "../store/openStore";
import { type Body, parseBody, readBytes } from "./body";
import { Call, type SignedIn, sessionGone } from "./call";
import { checkData } from "./checkData";
import { errorResponse } from "./errorResponse";
import { rememberClass } from "./lastChosen";
import type { LiveHub } from "./liveHub";
import { Refusal } from "./refusal";
import { runSafely } from "./runSafely";
import type { ServerTranslator } from "./serverTranslator";
import { checkCsrf, checkJson, readSignIn } from "./signIn";
import { type RepeatOptions, writeOnce } from "./writeOnce";

const BODY_LIMIT = 1_000_000;
/** For requests that anyone can send without signing in. */
const OPEN_BODY_LIMIT = 50_000;

/** The parameter names of a path: "id" for "/trips/:id/consent". */
type ParamOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamOf<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

/** `open`: works without a sign-in. `pending`: works before the second factor is confirmed. */
type Access = "open" | "pending";

interface Options<Param extends string, Prepared> extends RepeatOptions<Param> {
  access?: Access;
  /** The largest body in bytes. The default is `BODY_LIMIT`, or `OPEN_BODY_LIMIT` if open. */
  limit?: number;
  /**
   * The category of this write in the activity log, which shows the head what the school works on.
   * `:kind` takes the record kind from the path. Leave it out for requests that aren't work:
   * signing in, marking as read, the user's own settings.
   */
  activity?: WorkCategory | ":kind";
  /**
   * Slow work that must be done before the write, which would otherwise hold up all other requests.
   * The handler gets the result. By then, another request may have changed the data.
   */
  before?: (call: Call<Param>) => Promise<Prepared>;
}

/**
 * The entry for a write in the school's history, or a function that returns it. False if the write
 * does not belong there: marking as read, practice, messages, the user's own settings.
 */
export type HistoryAction<Param extends string = never> =
  string | false | ((params: Record<Param, string>) => string | false);

interface WriteOptions<Param extends string, Prepared> extends Options<Param, Prepared> {
  history: HistoryAction<Param>;
}

/**
 * What a handler returns. Declare the type that the client reads, such as `(call): QuizPaper` in
 * `teaching/quiz.ts`, so that a key renamed on one side only does not compile.
 */
type ReadResult = object | Promise<object>;

/**
 * What the handler of a write returns. It can't be a promise, since the write is one synchronous
 * transaction.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler that has nothing to return returns void.
type WriteResult = (object & { then?: never }) | void;

type ReadHandler<Param extends string> = (call: Call<Param>) => ReadResult;

type Read = <Path extends string>(
  path: Path,
  ...args: [ReadHandler<ParamOf<Path>>] | [{ access: Access }, ReadHandler<ParamOf<Path>>]
) => void;

type Write = <Path extends string, Prepared = undefined>(
  path: Path,
  options: WriteOptions<ParamOf<Path>, Prepared>,
  handler: (call: Call<ParamOf<Path>>, prepared: Prepared) => WriteResult,
) => void;

/**
 * Registers a module's endpoints. Before each handler runs, the sign-in, the CSRF value, the body
 * and its `requestId` are checked. A thrown `Refusal` becomes the response and undoes the write.
 */
interface Api {
  get: Read;
  post: Write;
  put: Write;
  patch: Write;
  delete: Write;
}

export type ApiModule = (api: Api) => void;

interface Services {
  store: Store;
  hub: LiveHub;
  /** The client's public origin, such as "https://school.example". */
  origin: string;
  translator: ServerTranslator;
}

/** Serves the endpoints of the modules. Their paths are relative to where the result is mounted. */
export function createApi(
  services: Services,
  modules: readonly ApiModule[],
  toErrorResponse = errorResponse,
): Hono {
  const { store, hub } = services;
  const app = new Hono();

  const reads: Read = (path, ...args) => {
    const [options, handler] = args.length === 1 ? [{}, ...args] : args;
    app.get(path, async (http) =>
      respond(http, await handler(createCall(services, http, {}, options))),
    );
  };

  const writes =
    (method: string): Write =>
    <Path extends string, Prepared>(
      path: Path,
      options: WriteOptions<ParamOf<Path>, Prepared>,
      handler: (call: Call<ParamOf<Path>>, prepared: Prepared) => WriteResult,
    ) => {
      app.on(method, path, async (http) => {
        // Check the sender first: a stranger's request must cost neither memory nor time.
        checkSender(store, http, options.access);
        const limit = options.limit ?? (options.access === "open" ? OPEN_BODY_LIMIT : BODY_LIMIT);
        const bytes = await readBytes(http.req.raw, limit);
        const body = await parseBody(bytes, http.req.header("Content-Type"));
        const prepared = await options.before?.(createCall(services, http, body, options));
        // Read the user again within the transaction: another request may have changed their
        // rights.
        const { call, result } = store.write(() => {
          const call = createCall(services, http, body, options);
          const write = () => {
            // Without `before`, `Prepared` is undefined.
            const result = handler(call, prepared as Prepared) ?? { ok: true };
            logActivity(call, options.activity);
            logHistory(call, options.history, result);
            return result;
          };
          return { call, result: writeOnce(call, write, options) };
        });
        // The write is committed, so an error from here on must not make it look failed.
        runSafely("live updates", () => call.publish(hub));
        afterResponse(http, () => runSafely("mails", () => store.mails.deliver()));
        return respond(http, result);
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

  app.onError((error, http) => toErrorResponse(http, services.translator, error));
  return app;
}

const requestIdRule = z.looseObject({ requestId: uuidString.optional() });

/** Checks the request and returns the call for its handler. */
function createCall<Param extends string>(
  { store, origin, translator }: Services,
  http: Context,
  received: Body,
  { access, anonymous }: Pick<Options<string, unknown>, "access" | "anonymous">,
): Call<Param> {
  const signedIn = checkSender(store, http, access);
  const { requestId = "", ...body } = checkData(requestIdRule, received);
  return new Call({
    store,
    origin,
    translator,
    http,
    signedIn,
    params: paramsOf(http),
    body,
    // Responses to sign-in requests contain secrets. Without an id, they aren't stored.
    requestId: access && !anonymous ? "" : requestId,
  });
}

/**
 * Rejects a request if its sender may not use the endpoint, or if another site may have sent it.
 */
function checkSender(store: Store, http: Context, access?: Access): SignedIn | undefined {
  const signedIn = readSignIn(store, http);
  const isWrite = http.req.method !== "GET" && http.req.method !== "HEAD";
  if (access === "open") {
    if (isWrite) checkJson(http);
    return signedIn;
  }
  if (!signedIn) throw sessionGone();
  if (signedIn.session.mfaPending && access !== "pending") {
    throw new Refusal(403, "Potwierdź logowanie kodem jednorazowym.", "MFA_REQUIRED");
  }
  if (isWrite) checkCsrf(http);
  return signedIn;
}

const paramsOf = (http: Context): Record<string, string> => http.req.param();

/** Adds the write to the activity log, and saves its class as the last one used by staff. */
function logActivity(call: Call, activity?: string): void {
  const { store, signedIn, params, body } = call;
  const category = activity === ":kind" ? params.kind : activity;
  if (!signedIn || !category) return;
  store.activity.add(signedIn.school.id, signedIn.user.id, category);
  if (typeof body.classId === "string") rememberClass(call, body.classId);
}

/** Records who changed what, but never the content. */
function logHistory<Param extends string>(
  call: Call<Param>,
  history: HistoryAction<Param>,
  result: object,
): void {
  const { store, signedIn, params, changedSchoolId } = call;
  const action = typeof history === "function" ? history(params) : history;
  if (!signedIn || !action) return;
  const { school, user } = signedIn;
  const created = "id" in result && typeof result.id === "string" ? result.id : "";
  const entityId = ("id" in params && String(params.id)) || created;
  store.audit.add(changedSchoolId ?? school.id, { actor: user.name, action, entityId });
}

/**
 * Does the work once the response is sent, so that the time of the response doesn't tell whether
 * there was any.
 */
function afterResponse({ env }: Context, work: () => void): void {
  const { outgoing }: { outgoing?: ServerResponse } = env ?? {};
  // Without a port, there is no connection to wait for. A client that has gone away has closed it.
  if (outgoing && !outgoing.closed) outgoing.once("close", work);
  else work();
}

const respond = (http: Context, result: object) =>
  result instanceof Response ? result : http.json(result);
