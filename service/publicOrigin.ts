/** The HTTPS origin of the public server, which the phone apps call. */
export const publicOrigin = process.env.VITE_PUBLIC_ORIGIN || "https://app.vovazezozer.example";
