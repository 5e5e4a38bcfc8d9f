import { secureHeaders } from "hono/secure-headers";

/**
 * Adds security headers to every response. They allow only scripts that are files on this server, so
 * the client's `index.html` must not contain inline scripts.
 */
export const securityHeaders = secureHeaders({
  // Styles are not restricted, since the assistant's element adds its own `<style>`.
  contentSecurityPolicy: {
    scriptSrc: ["'self'"],
    objectSrc: ["'none'"],
    baseUri: ["'none'"],
    frameAncestors: ["'self'"],
  },
  // Other sites load the assistant's script.
  crossOriginResourcePolicy: false,
  // This header would make browsers use HTTPS for every other server on this host name, too.
  strictTransportSecurity: false,
});
