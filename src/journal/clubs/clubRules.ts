import { z } from "zod";
import { clockTime, isoDate, optionalText, uuidString } from "../../core/school/fieldRules";
import { clubTypes } from "../records/recordOptions";

/** The request body for creating or changing a club. */
export const clubInputRules = z
  .strictObject({
    title: z.string().trim().min(2).max(200),
    kind: z.enum(clubTypes),
    description: optionalText(5000),
    teacherId: uuidString,
    room: optionalText(80),
    /** 1 for Monday to 7 for Sunday. */
    weekday: z.number().int().min(1).max(7),
    start: clockTime,
    end: clockTime,
    dateFrom: isoDate,
    dateTo: isoDate,
    /** If there are no classes and no class levels, the club is open to the whole school. */
    classIds: z.array(uuidString).max(200),
    /** Class levels. */
    grades: z.array(z.number().int().min(1).max(13)).max(13),
    /** Null means no limit. */
    capacity: z.number().int().min(1).max(500).nullable(),
    feeAmount: z.number().min(0).max(5000).nullable(),
    feeNote: optionalText(300),
    enrollmentOpen: z.boolean(),
  })
  .refine(({ start, end }) => start < end, {
    path: ["end"],
    error: "Koniec musi być późniejszy niż początek.",
  })
  .refine(({ dateFrom, dateTo }) => dateFrom <= dateTo, {
    path: ["dateTo"],
    error: "Okres zajęć nie może kończyć się przed pierwszym dniem.",
  });

export type ClubInput = z.infer<typeof clubInputRules>;
