/** The response to the request of `public/first.js`, and the cookies when it was sent. */
interface EarlyBootstrap {
  cookies: string;
  response: Promise<Response>;
}

const page = globalThis as { vsBootstrap?: EarlyBootstrap };

/**
 * The page requests `/bootstrap` before this client has loaded. Its response is used once, and only
 * if the same user is still signed in.
 */
export function takeEarlyBootstrap(path: string): Promise<Response> | undefined {
  if (path !== "/bootstrap") return undefined;
  const early = page.vsBootstrap;
  page.vsBootstrap = undefined;
  return early?.cookies === document.cookie ? early.response : undefined;
}
