/** The HTTPS origin of the service's public server, which the phone apps talk to. */
export const publicOrigin = process.env.VITE_PUBLIC_ORIGIN || "https://app.vovazezozer.example";
