import { z } from "zod";
import { uuid } from "../text/uuid";
import { isRealCalendarDate } from "../time/dates";
import { schoolSubjectList } from "./subjects";

/** A text of 1 to `max` characters after trimming. */
export const requiredText = (max = 500) => z.string().trim().min(1).max(max);

/** A text of at most `max` characters after trimming; empty if missing. */
export const optionalText = (max = 500) => z.string().trim().max(max).default("");

export const uuidString = z.string().regex(uuid);

/** A text such as "2026-10-05" that names an existing day. */
export const isoDate = z
  .string()
  .regex(/^\d{4}-\d{2}-\d{2}$/)
  .refine(isRealCalendarDate, "Nieprawidłowa data");

export const clockTime = z.string().regex(/^([01]\d|2[0-3]):[0-5]\d$/);

/** Accepts one subject of the list. */
export const schoolSubjects = z.enum(schoolSubjectList);
