import { firstDistribution } from "./appDistribution";

/** The download options before or without a response from the server. */
export const defaultDistribution = firstDistribution(import.meta.env.VITE_PUBLIC_ORIGIN);
