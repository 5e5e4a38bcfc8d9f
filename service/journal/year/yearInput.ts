import { z } from "zod";

export const versionNumber = z.number().int().min(1);

/** Steps that undo something ask for more words. */
export const reasonText = (least: 10 | 20 = 10) => z.string().trim().min(least).max(2000);
