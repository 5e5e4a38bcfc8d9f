import { defaultDistributionFor } from "../../business/appDistribution";

/** The download options before or without a response from the server. */
export const defaultDistribution = defaultDistributionFor(import.meta.env.VITE_PUBLIC_ORIGIN);
