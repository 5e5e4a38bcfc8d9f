import type { Context } from "hono";
import type { ZodType } from "zod";
import { type Locale, localePath } from "../../src/core/locale/locale";
import type { Role } from "../../src/core/school/roles";
import type { Store } from "../store/openStore";
import type { StoredRecord } from "../store/records";
import type { Session } from "../store/sessions";
import type { School, User } from "../store/users";
import type { Body } from "./body";
import { checkData } from "./checkData";
import type { LiveHub } from "./liveHub";
import { Refusal } from "./refusal";
import { decimalIn, type ServerTranslator, wantsEnglish } from "./serverTranslator";

export interface SignedIn {
  session: Session;
  user: User;
  school: School;
}

const MAILS_AN_HOUR = 5;

interface Parts<Param extends string> {
  store: Store;
  origin: string;
  translator: ServerTranslator;
  http: Context;
  signedIn: SignedIn | undefined;
  params: Record<Param, string>;
  body: Body;
  requestId: string;
}

/** One request, as its handler sees it. */
export class Call<Param extends string = string> {
  readonly store: Store;
  /** The client's public origin. Links in mails must not depend on the request's `Host` header. */
  readonly origin: string;
  readonly translator: ServerTranslator;
  readonly http: Context;
  readonly signedIn: SignedIn | undefined;
  /** The parameters of the path. */
  readonly params: Record<Param, string>;
  /** The unchecked body without its `requestId`; `read` returns it checked. */
  readonly body: Body;
  readonly requestId: string;
  /**
   * Set if an operator changes another school than their own: that school's history records the
   * write, and its open screens reload.
   */
  changedSchoolId?: string;

  /** The screens that `publish` makes reload. */
  #isWholeSchoolAffected = false;
  readonly #affectedUserIds: string[] = [];
  readonly #changedRecords: StoredRecord[] = [];

  constructor(parts: Parts<Param>) {
    this.store = parts.store;
    this.origin = parts.origin;
    this.translator = parts.translator;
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

  /** Rejects users whose role is not listed. */
  allow(roles: readonly Role[]): void {
    if (!roles.includes(this.user.role)) throw Refusal.forbidden();
  }

  /**
   * Returns the body checked by the rules. If it breaks them, the response has an issue for each
   * invalid field.
   */
  read<Data>(rules: ZodType<Data>): Data {
    return checkData(rules, this.body);
  }

  /** Translates one of the server's own sentences into the language of the request. */
  translate(polish: string): string {
    return this.translator(this.http.req.header("Accept-Language"))(polish);
  }

  /** Formats a number with a fixed number of decimals in the language of the request. */
  formatDecimal(value: number, digits = 1): string {
    return decimalIn(this.http.req.header("Accept-Language"), value, digits);
  }

  /** Sends a mail in the language of the request. Each text becomes a paragraph. */
  mail(recipient: string, subject: string, texts: readonly string[]): void {
    this.store.mails.add(
      recipient,
      this.translate(subject),
      texts.map((text) => this.translate(text)).join("\n\n"),
    );
  }

  /**
   * Sends a mail to an address that anyone may have typed: at most five with the same subject an
   * hour, so that no form can flood a stranger's mailbox. The response must not tell whether a mail
   * was sent.
   */
  mailOnRequest(recipient: string, subject: string, texts: readonly string[]): void {
    const subjects = ["pl", "en"].map((language) => this.translator(language)(subject));
    const hourAgo = new Date(Date.now() - 3_600_000).toISOString();
    if (this.store.mails.countSince(hourAgo, recipient, subjects) >= MAILS_AN_HOUR) return;
    this.mail(recipient, subject, texts);
  }

  /** The full URL of a client page in the language of the request, for mails. */
  link(path: string): string {
    return this.origin + localePath(path, this.locale);
  }

  /** Formats a timestamp as a long date in Warsaw, in the language of the request. */
  formatDay(stamp: string): string {
    const options = { dateStyle: "long", timeZone: "Europe/Warsaw" } as const;
    return new Date(stamp).toLocaleDateString(this.locale === "en" ? "en-GB" : "pl-PL", options);
  }

  /** The language of the request. */
  get locale(): Locale {
    return wantsEnglish(this.http.req.header("Accept-Language")) ? "en" : "pl";
  }

  /** Returns a query parameter, or "" if it is missing. */
  query(name: string): string {
    return this.http.req.query(name) ?? "";
  }

  /**
   * Makes open screens reload after this write is committed: those of the given users, or of the
   * whole school.
   */
  reloadScreens(userIds?: readonly string[]): void {
    if (userIds) this.#affectedUserIds.push(...userIds);
    else this.#isWholeSchoolAffected = true;
  }

  /**
   * Makes the open screens of each record's owner and readers reload. After a change, pass the old
   * version too, since others may have been able to read it.
   */
  reloadScreensShowing(...records: readonly StoredRecord[]): void {
    this.#changedRecords.push(...records);
  }

  /** Sends the reloads that the handler asked for. */
  publish(hub: LiveHub): void {
    if (!this.signedIn) return;
    const schoolId = this.changedSchoolId ?? this.signedIn.school.id;
    const userIds = this.#affectedUserIds;
    const records = this.#changedRecords;
    if (this.#isWholeSchoolAffected) hub.publish({ schoolId });
    else if (userIds.length || records.length) hub.publish({ schoolId, userIds, records });
  }

  get #signIn(): SignedIn {
    if (!this.signedIn) throw sessionGone();
    return this.signedIn;
  }
}

/**
 * The client signs the user out on this 401. The only other 401 is for a wrong password at sign-in.
 */
export const sessionGone = () =>
  new Refusal(401, "Sesja wygasła. Zaloguj się ponownie.", "SESSION_EXPIRED");
