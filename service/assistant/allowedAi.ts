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
import { aiChoicesOf } from "./connections/aiChoices";

/**
 * `voice` is for sound, `vision` for photos, and `tutor` for everything else. The assistant follows
 * the tutor's switches and ages, but needs a separate consent from guardians.
 */
type AiFeature = AiAgeFeature | "assistant";

interface FeatureRules {
  /** The error code if the feature is off for everyone. */
  code: string;
  /** The school's switch for the feature. */
  setting: "aiEnabled" | "voiceEnabled" | "visionEnabled";
  /** The consent that a pupil's guardians must give. */
  consent: (typeof consentTypes)[number];
  /** The message if the school's switch is off. */
  off: string;
  /**
   * The message if operators have switched the feature off. The tutor's message also appears if the
   * school has chosen no AI provider.
   */
  unavailable: string;
  /** The message for pupils below the school's minimum age for AI. */
  tooYoung: string;
  /** The message for pupils whose age group may not use this feature. */
  notAtThisAge: string;
  noConsent: string;
}

const tutor: FeatureRules = {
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

const features: Record<AiFeature, FeatureRules> = {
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
function reasonAgainstAll({ school, store }: Call, feature: AiFeature): string | undefined {
  const { settings } = school;
  const { off, setting, unavailable } = features[feature];
  if (settings.aiEnabled === false) return tutor.off;
  if (settings[setting] === false) return off;
  const { active, policy } = aiChoicesOf(store, school.id);
  if (active === "none" || !policy.enabled) return tutor.unavailable;
  const isOff = (feature === "voice" || feature === "vision") && !policy.settings[feature];
  return isOff ? unavailable : undefined;
}

/** Why a pupil can't use a feature that others can. */
function reasonAgainstPupil(call: Call, feature: AiFeature): string | undefined {
  const { user, school, store } = call;
  if (user.role !== "STUDENT") return undefined;
  const { policy } = aiChoicesOf(store, school.id);
  if (!policy.settings.minorProcessingApproved) return NOT_CONFIRMED;
  const { birthYear = null } = user.profile;
  const { rules } = agePolicyOf(call);
  const ageFeature = feature === "assistant" ? "tutor" : feature;
  const { code } = evaluateAgePolicy(rules, birthYear, ageFeature, school.settings.aiMinAge);
  return (
    ageMessage(code, feature) ??
    (hasConsent(call, feature) ? undefined : features[feature].noConsent)
  );
}

/**
 * Why the user can't use the feature now. Undefined if they can. Everything that uses AI must check
 * this.
 */
export const reasonAgainst = (call: Call, feature: AiFeature): string | undefined =>
  reasonAgainstAll(call, feature) ?? reasonAgainstPupil(call, feature);

function ageMessage(code: AgePolicyDecision["code"], feature: AiFeature) {
  const { tooYoung, notAtThisAge } = features[feature];
  return {
    ALLOWED: undefined,
    AGE_POLICY: tooYoung,
    AGE_FEATURE_DISABLED: notAtThisAge,
    AGE_REQUIRED: NO_BIRTH_YEAR,
    AGE_POLICY_INVALID: BROKEN_RULES,
  }[code];
}

/** The latest decision of each guardian counts. One refusal is enough to forbid the feature. */
function hasConsent({ store, school, user }: Call, feature: AiFeature): boolean {
  const decisions = store.records
    .list(school.id, "consents", user.id)
    .filter(({ data }) => data.type === features[feature].consent);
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
function decidedAt(newestFirst: readonly Revision[]): string {
  const decision = ({ data }: Revision) => "accepted" in data && `${data.type} ${data.accepted}`;
  const [latest] = newestFirst;
  const previous = newestFirst.findIndex((one) => latest && decision(one) !== decision(latest));
  const sinceDecision = previous < 0 ? newestFirst : newestFirst.slice(0, previous);
  return sinceDecision.at(-1)?.createdAt ?? "";
}

export const isAllowed = (call: Call, feature: AiFeature): boolean =>
  reasonAgainst(call, feature) === undefined;

/** Rejects users who can't use the feature now. */
export function checkAi(call: Call, feature: AiFeature = "tutor"): void {
  const againstAll = reasonAgainstAll(call, feature);
  if (againstAll) throw new Refusal(403, againstAll, features[feature].code);
  const againstPupil = reasonAgainstPupil(call, feature);
  if (againstPupil) throw new Refusal(403, againstPupil, "PUPIL_NOT_ALLOWED");
}

/** Whether AI is available to the school. Ignores the switch in the school's own settings. */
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
