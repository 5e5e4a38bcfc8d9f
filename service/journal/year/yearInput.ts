import { z } from "zod";

export const versionNumber = z.number().int().min(1);

/** Use 20 for steps that undo something, since they need a longer reason. */
export const reasonText = (minLength: 10 | 20 = 10) => z.string().trim().min(minLength).max(2000);
