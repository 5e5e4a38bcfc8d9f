/** The request that `public/first.js` has sent, and the cookies at that moment. */
interface PageQuestion {
  cookies: string;
  answer: Promise<Response>;
}

const page = globalThis as { vsWho?: PageQuestion };

/**
 * The page asks who is signed in before this client has loaded. The response is used once, and only
 * while that sign-in is still the current one.
 */
export function answerToPage(path: string): Promise<Response> | undefined {
  if (path !== "/bootstrap") return undefined;
  const question = page.vsWho;
  page.vsWho = undefined;
  return question?.cookies === document.cookie ? question.answer : undefined;
}
