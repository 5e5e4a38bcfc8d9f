import type { Context } from "hono";
import type { ZodType } from "zod";
import { type Locale, localePath } from "../../src/core/locale/locale";
import type { Role } from "../../src/core/school/roles";
import type { Store } from "../store/openStore";
import type { StoredRecord } from "../store/records";
import type { Session } from "../store/sessions";
import type { School, User } from "../store/users";
import type { Body } from "./body";
import { checkData } from "./issues";
import type { LiveHub } from "./liveHub";
import { Refusal } from "./refusal";
import { decimalIn, translator, wantsEnglish } from "./translate";

export interface SignedIn {
  session: Session;
  user: User;
  school: School;
}

const MAILS_AN_HOUR = 5;

interface Parts<Param extends string> {
  store: Store;
  origin: string;
  http: Context;
  signedIn: SignedIn | undefined;
  params: Record<Param, string>;
  body: Body;
  requestId: string;
}

/** One request, as a handler sees it. */
export class Call<Param extends string = string> {
  readonly store: Store;
  /** Where people reach the client; a request's own `Host` must not decide where mails lead. */
  readonly origin: string;
  readonly http: Context;
  readonly signedIn: SignedIn | undefined;
  /** The values of the address's own parameters. */
  readonly params: Record<Param, string>;
  /** The body as it came, without its `requestId`; `read` answers it checked. */
  readonly body: Body;
  readonly requestId: string;
  /**
   * The school that a write changes, if an operator changes another than their own: its log tells of
   * the write, and its open screens load again.
   */
  changedSchoolId?: string;

  #wholeSchool = false;
  readonly #concerned: string[] = [];
  readonly #records: StoredRecord[] = [];

  constructor(parts: Parts<Param>) {
    this.store = parts.store;
    this.origin = parts.origin;
    this.http = parts.http;
    this.signedIn = parts.signedIn;
    this.params = parts.params;
    this.body = parts.body;
    this.requestId = parts.requestId;
  }

  get user(): User {
    return this.#signIn.user;
  }

  get school(): School {
    return this.#signIn.school;
  }

  get session(): Session {
    return this.#signIn.session;
  }

  /** Refuses everyone whose role is not listed. */
  allow(roles: readonly Role[]): void {
    if (!roles.includes(this.user.role)) throw Refusal.forbidden();
  }

  /** The body as the rules give it; what they refuse is answered with an issue for each field. */
  read<Data>(rules: ZodType<Data>): Data {
    return checkData(rules, this.body);
  }

  /** One of the service's own sentences in the language that the request asks for. */
  say(polish: string): string {
    return translator(this.http.req.header("Accept-Language"))(polish);
  }

  /** A figure with a fixed number of decimals, to stand in such a sentence. */
  sayDecimal(value: number, digits = 1): string {
    return decimalIn(this.http.req.header("Accept-Language"), value, digits);
  }

  /** Writes to somebody in the language that the request asks for, a paragraph for each text. */
  mail(recipient: string, subject: string, texts: readonly string[]): void {
    this.store.mails.add(
      recipient,
      this.say(subject),
      texts.map((text) => this.say(text)).join("\n\n"),
    );
  }

  /**
   * The same to an address that anybody may have typed: at most five mails of a subject an hour, so that
   * no form floods a stranger's mailbox. The caller's response must not tell whether a mail was sent.
   */
  mailOnRequest(recipient: string, subject: string, texts: readonly string[]): void {
    const subjects = ["pl", "en"].map((language) => translator(language)(subject));
    const hourAgo = new Date(Date.now() - 3_600_000).toISOString();
    if (this.store.mails.countSince(hourAgo, recipient, subjects) >= MAILS_AN_HOUR) return;
    this.mail(recipient, subject, texts);
  }

  /** The address of a client's page in that language, for mails. */
  link(path: string): string {
    return this.origin + localePath(path, this.locale);
  }

  /** The school's day of a moment, written out in that language. */
  sayDay(stamp: string): string {
    const options = { dateStyle: "long", timeZone: "Europe/Warsaw" } as const;
    return new Date(stamp).toLocaleDateString(this.locale === "en" ? "en-GB" : "pl-PL", options);
  }

  /** The language that the request asks for. */
  get locale(): Locale {
    return wantsEnglish(this.http.req.header("Accept-Language")) ? "en" : "pl";
  }

  /** A value of the address's query; empty when absent. */
  query(name: string): string {
    return this.http.req.query(name) ?? "";
  }

  /**
   * Makes open screens load again once this write is kept: those of the users named, or of the
   * whole school.
   */
  announce(userIds?: readonly string[]): void {
    if (userIds) this.#concerned.push(...userIds);
    else this.#wholeSchool = true;
  }

  /** The same for the owner of a record and all who may read it; a changed one is named as it was, too. */
  announceRecords(...records: readonly StoredRecord[]): void {
    this.#records.push(...records);
  }

  publish(hub: LiveHub): void {
    if (!this.signedIn) return;
    const schoolId = this.changedSchoolId ?? this.signedIn.school.id;
    const [userIds, records] = [this.#concerned, this.#records];
    if (this.#wholeSchool) hub.announce({ schoolId });
    else if (userIds.length || records.length) hub.announce({ schoolId, userIds, records });
  }

  get #signIn(): SignedIn {
    if (!this.signedIn) throw sessionGone();
    return this.signedIn;
  }
}

/** The only 401 besides a refused password: the client signs the user out on it. */
export const sessionGone = () =>
  new Refusal(401, "Sesja wygasła. Zaloguj się ponownie.", "SESSION_EXPIRED");
