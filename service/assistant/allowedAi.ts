import {
  type AgePolicyDecision,
  type AiAgeFeature,
  evaluateAgePolicy,
} from "../../src/administration/settings/agePolicy/agePolicy";
import type { AssistantAccess } from "../../src/assistant/schoolAssistant";
import type { consentTypes } from "../../src/journal/records/recordOptions";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { agePolicyOf } from "./agePolicies";
import { aiChoicesOf } from "./connections/connectionStore";

/** Sound is `voice`, photos are `vision`, and all the rest is `tutor`. */
interface AiFeature {
  code: string;
  /** The school's own switch. */
  setting: "aiEnabled" | "voiceEnabled" | "visionEnabled";
  /** What a pupil's guardian agrees to. */
  consent: (typeof consentTypes)[number];
  off: string;
  /** Told to a pupil. */
  tooYoung: string;
  notAtThisAge: string;
  noConsent: string;
}

const features: Record<AiAgeFeature, AiFeature> = {
  tutor: {
    code: "ASSISTANT_DISABLED",
    setting: "aiEnabled",
    consent: "AI Tutor",
    off: "Szkoła wyłączyła asystenta AI. Pozostałe funkcje działają.",
    tooYoung:
      "Z Veltą rozmawiają tu tylko starsi uczniowie. Tak ustaliła Twoja szkoła. W nauce pomogą Ci nauczyciel i rodzice.",
    notAtThisAge:
      "Uczniowie w Twoim wieku nie mogą tu rozmawiać z Veltą. Tak ustaliła Twoja szkoła. W nauce pomogą Ci nauczyciel i rodzice.",
    noConsent:
      "Na rozmowy z Veltą musi się zgodzić Twój rodzic lub opiekun. Poproś o zgodę „AI Tutor” w aplikacji.",
  },
  voice: {
    code: "VOICE_DISABLED",
    setting: "voiceEnabled",
    consent: "Głos",
    off: "Szkoła wyłączyła głos w rozmowach z AI.",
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
    tooYoung: "Zdjęcia pokazują tu Velcie tylko starsi uczniowie. Tak ustaliła Twoja szkoła.",
    notAtThisAge:
      "Uczniowie w Twoim wieku nie mogą tu pokazywać Velcie zdjęć. Tak ustaliła Twoja szkoła.",
    noConsent:
      "Zanim pokażesz Velcie zdjęcie, musi się na to zgodzić Twój rodzic lub opiekun. Poproś o zgodę „Analiza zdjęć” w aplikacji.",
  },
};

const NO_BIRTH_YEAR =
  "Szkoła nie wie, w którym roku się urodziłaś lub urodziłeś, a od tego zależy, w czym Velta może Ci pomóc. Powiedz o tym rodzicowi albo wychowawcy.";
const SWITCHED_OFF = "AI jest teraz wyłączone. Pozostałe funkcje działają.";
const NOT_CONFIRMED =
  "Twoja szkoła nie potwierdziła jeszcze zasad rozmów z Veltą. Spróbuj za jakiś czas.";
const BROKEN_RULES = "Twoja szkoła musi poprawić zasady dla Velty. Spróbuj później.";

/** Why the user may not use this now; nothing where they may. Everything that asks AI keeps to it. */
export function reasonAgainst(call: Call, feature: AiAgeFeature): string | undefined {
  const { settings } = call.school;
  const { off, setting, noConsent } = features[feature];
  if (settings.aiEnabled === false) return features.tutor.off;
  if (settings[setting] === false) return off;
  const { active, policy } = aiChoicesOf(call.store, call.school.id);
  if (active === "none" || !policy.enabled) return SWITCHED_OFF;
  if (feature !== "tutor" && !policy.settings[feature]) return SWITCHED_OFF;
  if (call.user.role !== "STUDENT") return undefined;
  if (!policy.settings.minorProcessingApproved) return NOT_CONFIRMED;
  const { birthYear = null } = call.user.profile;
  const { rules } = agePolicyOf(call);
  const { code } = evaluateAgePolicy(rules, birthYear, feature, settings.aiMinAge);
  return wordsForPupil(code, feature) ?? (hasConsent(call, feature) ? undefined : noConsent);
}

function wordsForPupil(code: AgePolicyDecision["code"], feature: AiAgeFeature) {
  const { tooYoung, notAtThisAge } = features[feature];
  return {
    ALLOWED: undefined,
    AGE_POLICY: tooYoung,
    AGE_FEATURE_DISABLED: notAtThisAge,
    AGE_REQUIRED: NO_BIRTH_YEAR,
    AGE_POLICY_INVALID: BROKEN_RULES,
  }[code];
}

/** What each guardian has said last counts, and one refusal is enough. */
function hasConsent({ store, school, user }: Call, feature: AiAgeFeature): boolean {
  const decisions = store.records
    .list(school.id, "consents", user.id)
    .filter(({ data }) => data.type === features[feature].consent);
  // Where there is no school, the owner has answered for the guardians when they added the pupil.
  if (!decisions.length) return school.accountType !== "SCHOOL";
  const last = new Map(decisions.toReversed().map(({ ownerId, data }) => [ownerId, data.accepted]));
  return [...last.values()].every(Boolean);
}

export const isAllowed = (call: Call, feature: AiAgeFeature): boolean =>
  reasonAgainst(call, feature) === undefined;

/** Refuses whoever may not use this now. */
export function checkAi(call: Call, feature: AiAgeFeature = "tutor"): void {
  const reason = reasonAgainst(call, feature);
  if (reason) throw new Refusal(403, reason, features[feature].code);
}

/** Whether anybody of the space has an AI to ask. */
export function hasAi({ store, school }: Call): boolean {
  const { active, policy } = aiChoicesOf(store, school.id);
  return active !== "none" && policy.enabled;
}

export function assistantAccess(call: Call): AssistantAccess {
  const reason = reasonAgainst(call, "tutor");
  return reason
    ? { enabled: false, allowed: false, message: call.say(reason) }
    : { enabled: true, allowed: true };
}
