import { firstDistribution } from "./appDistribution";

/** What the download options offer while they know of nothing else. */
export const defaultDistribution = firstDistribution(import.meta.env.VITE_PUBLIC_ORIGIN);
