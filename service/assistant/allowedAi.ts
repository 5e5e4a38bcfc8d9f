import {
  type AgePolicyDecision,
  type AiAgeFeature,
  evaluateAgePolicy,
} from "../../src/administration/settings/agePolicy/agePolicy";
import type { AssistantAccess } from "../../src/assistant/schoolAssistant";
import type { consentTypes } from "../../src/journal/records/recordOptions";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import type { Revision } from "../store/records";
import { agePolicyOf } from "./agePolicies";
import { aiChoicesOf } from "./connections/connectionStore";

/**
 * `voice` is for sound, `vision` for photos, and `tutor` for everything else. The assistant follows
 * the tutor's switches and ages, but needs a separate consent from guardians.
 */
type AiUse = AiAgeFeature | "assistant";

interface AiFeature {
  /** The error code if the feature is off for everyone. */
  code: string;
  /** The school's switch for the feature. */
  setting: "aiEnabled" | "voiceEnabled" | "visionEnabled";
  /** The consent that a pupil's guardians must give. */
  consent: (typeof consentTypes)[number];
  /** The message if the school's switch is off. */
  off: string;
  /** The message if the selected provider is "none", or operators have switched the feature off. */
  unavailable: string;
  /** The message for pupils below the school's minimum age for AI. */
  tooYoung: string;
  /** The message for pupils whose age group may not use this feature. */
  notAtThisAge: string;
  noConsent: string;
}

const tutor: AiFeature = {
  code: "ASSISTANT_DISABLED",
  setting: "aiEnabled",
  consent: "AI Tutor",
  off: "Szkoła wyłączyła asystenta AI. Pozostałe funkcje działają.",
  unavailable: "AI jest teraz wyłączone. Pozostałe funkcje działają.",
  tooYoung:
    "Z Veltą rozmawiają tu tylko starsi uczniowie. Tak ustaliła Twoja szkoła. W nauce pomogą Ci nauczyciel i rodzice.",
  notAtThisAge:
    "Uczniowie w Twoim wieku nie mogą tu rozmawiać z Veltą. Tak ustaliła Twoja szkoła. W nauce pomogą Ci nauczyciel i rodzice.",
  noConsent:
    "Na rozmowy z Veltą musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „AI Tutor” w aplikacji.",
};

const features: Record<AiUse, AiFeature> = {
  tutor,
  assistant: {
    ...tutor,
    consent: "Asystent AI — informacja o modelach",
    noConsent:
      "Na rozmowy z asystentem musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Asystent AI — informacja o modelach” w aplikacji.",
  },
  voice: {
    code: "VOICE_DISABLED",
    setting: "voiceEnabled",
    consent: "Głos",
    off: "Szkoła wyłączyła głos w rozmowach z AI.",
    unavailable: "Głos w rozmowach z AI jest teraz wyłączony. Możesz pisać.",
    tooYoung: "Głosem rozmawiają tu z Veltą tylko starsi uczniowie. Tak ustaliła Twoja szkoła.",
    notAtThisAge:
      "Uczniowie w Twoim wieku nie mogą tu rozmawiać z Veltą głosem. Tak ustaliła Twoja szkoła.",
    noConsent:
      "Na rozmowy z Veltą na głos musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Głos” w aplikacji.",
  },
  vision: {
    code: "VISION_DISABLED",
    setting: "visionEnabled",
    consent: "Analiza zdjęć",
    off: "Szkoła wyłączyła analizę zdjęć przez AI.",
    unavailable: "Analiza zdjęć przez AI jest teraz wyłączona. Możesz opisać zadanie słowami.",
    tooYoung: "Zdjęcia pokazują tu Velcie tylko starsi uczniowie. Tak ustaliła Twoja szkoła.",
    notAtThisAge:
      "Uczniowie w Twoim wieku nie mogą tu pokazywać Velcie zdjęć. Tak ustaliła Twoja szkoła.",
    noConsent:
      "Zanim pokażesz Velcie zdjęcie, musi się na to zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Analiza zdjęć” w aplikacji.",
  },
};

const NO_BIRTH_YEAR =
  "Szkoła nie wie, w którym roku się urodziłaś lub urodziłeś, a od tego zależy, w czym Velta może Ci pomóc. Uzupełnić to może tylko dyrekcja szkoły. Poproś rodzica albo wychowawcę, żeby jej to zgłosili.";
const NOT_CONFIRMED =
  "Twoja szkoła nie potwierdziła jeszcze zasad rozmów z Veltą. Spróbuj za jakiś czas.";
const BROKEN_RULES = "Twoja szkoła musi poprawić zasady dla Velty. Spróbuj później.";

/** Why nobody in the school can use the feature now. Undefined if it is available. */
function reasonAgainstAll({ school, store }: Call, use: AiUse): string | undefined {
  const { settings } = school;
  const { off, setting, unavailable } = features[use];
  if (settings.aiEnabled === false) return tutor.off;
  if (settings[setting] === false) return off;
  const { active, policy } = aiChoicesOf(store, school.id);
  if (active === "none" || !policy.enabled) return tutor.unavailable;
  const isOff = (use === "voice" || use === "vision") && !policy.settings[use];
  return isOff ? unavailable : undefined;
}

/** Why a pupil can't use a feature that others can. */
function reasonAgainstPupil(call: Call, use: AiUse): string | undefined {
  const { user, school, store } = call;
  if (user.role !== "STUDENT") return undefined;
  const { policy } = aiChoicesOf(store, school.id);
  if (!policy.settings.minorProcessingApproved) return NOT_CONFIRMED;
  const { birthYear = null } = user.profile;
  const { rules } = agePolicyOf(call);
  const feature = use === "assistant" ? "tutor" : use;
  const { code } = evaluateAgePolicy(rules, birthYear, feature, school.settings.aiMinAge);
  return wordsForPupil(code, use) ?? (hasConsent(call, use) ? undefined : features[use].noConsent);
}

/**
 * Why the user can't use the feature now. Undefined if they can. Everything that uses AI must check
 * this.
 */
export const reasonAgainst = (call: Call, use: AiUse): string | undefined =>
  reasonAgainstAll(call, use) ?? reasonAgainstPupil(call, use);

function wordsForPupil(code: AgePolicyDecision["code"], use: AiUse) {
  const { tooYoung, notAtThisAge } = features[use];
  return {
    ALLOWED: undefined,
    AGE_POLICY: tooYoung,
    AGE_FEATURE_DISABLED: notAtThisAge,
    AGE_REQUIRED: NO_BIRTH_YEAR,
    AGE_POLICY_INVALID: BROKEN_RULES,
  }[code];
}

/** The latest decision of each guardian counts. One refusal is enough to forbid the feature. */
function hasConsent({ store, school, user }: Call, use: AiUse): boolean {
  const decisions = store.records
    .list(school.id, "consents", user.id)
    .filter(({ data }) => data.type === features[use].consent);
  // In a learning space, the owner has confirmed the guardians' consent when adding the pupil.
  if (!decisions.length) return school.accountType !== "SCHOOL";
  const last = new Map<string, { madeAt: string; accepted: boolean }>();
  for (const { id, ownerId, data } of decisions) {
    const madeAt = decidedAt(store.records.history(id));
    const known = last.get(ownerId);
    if (!known || madeAt > known.madeAt) last.set(ownerId, { madeAt, accepted: data.accepted });
  }
  return [...last.values()].every(({ accepted }) => accepted);
}

/** When a guardian last changed the decision. Correcting a typo doesn't count. */
function decidedAt(history: readonly Revision[]): string {
  const decision = ({ data }: Revision) => "accepted" in data && `${data.type} ${data.accepted}`;
  const [latest] = history;
  const before = history.findIndex((one) => latest && decision(one) !== decision(latest));
  return history.at(before < 0 ? -1 : before - 1)?.createdAt ?? "";
}

export const isAllowed = (call: Call, use: AiUse): boolean =>
  reasonAgainst(call, use) === undefined;

/** Rejects users who can't use the feature now. */
export function checkAi(call: Call, use: AiUse = "tutor"): void {
  const againstAll = reasonAgainstAll(call, use);
  if (againstAll) throw new Refusal(403, againstAll, features[use].code);
  const againstPupil = reasonAgainstPupil(call, use);
  if (againstPupil) throw new Refusal(403, againstPupil, "PUPIL_NOT_ALLOWED");
}

/** Whether the school has any AI at all. */
export function hasAi({ store, school }: Call): boolean {
  const { active, policy } = aiChoicesOf(store, school.id);
  return active !== "none" && policy.enabled;
}

export function assistantAccess(call: Call): AssistantAccess {
  const reason = reasonAgainst(call, "assistant");
  return reason
    ? { enabled: false, allowed: false, message: call.translate(reason) }
    : { enabled: true, allowed: true };
}
