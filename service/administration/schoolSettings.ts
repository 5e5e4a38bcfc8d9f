import { z } from "zod";
import {
  aiMinAgeLimits,
  defaultSchoolSettings,
  retentionLimits,
  type SchoolSettingsResponse,
} from "../../src/administration/settings/schoolSettings";
import { clockTime, optionalText, requiredText } from "../../src/core/school/fieldRules";
import { leadershipRoles } from "../../src/core/school/roles";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import { schoolYearText } from "../journal/schoolYearText";

const shortText = optionalText(200);
const within = ({ min, max }: { min: number; max: number }) => z.number().int().min(min).max(max);
const quietTime = clockTime.or(z.literal(""));

/** Unknown keys are dropped. */
const settingsInput = z
  .object({
    year: schoolYearText,
    address: shortText,
    phone: shortText,
    email: shortText,
    website: shortText,
    safetyContact: shortText,
    aiEnabled: z.boolean(),
    voiceEnabled: z.boolean(),
    visionEnabled: z.boolean(),
    aiMinAge: within(aiMinAgeLimits),
    retentionDays: within(retentionLimits),
    quietFrom: quietTime,
    quietTo: quietTime,
    voivodeship: shortText,
    gradeCorrection: z.enum(["BOTH", "REPLACE", "BETTER"]),
  })
  .partial();

const input = z.object({ name: requiredText(200), settings: settingsInput });

/** The school's name, contact data and settings. */
export const schoolSettings: ApiModule = (api) => {
  api.get("/settings", (call): SchoolSettingsResponse => {
    call.allow(leadershipRoles);
    const { name, settings } = call.school;
    return { name, settings: { ...defaultSchoolSettings, ...settings } };
  });

  api.put("/settings", { history: inHistory("settings", "zmieniono") }, (call) => {
    call.allow(leadershipRoles);
    const { school, store } = call;
    const { name, settings } = call.read(input);
    store.people.saveSchool({
      ...school,
      name,
      version: school.version + 1,
      settings: { ...school.settings, ...settings },
    });
    call.reloadScreens();
  });
};
