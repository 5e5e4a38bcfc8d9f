/** What `public/first.js` has asked the school, and the cookies that it did so with. */
interface PageQuestion {
  cookies: string;
  answer: Promise<Response>;
}

const page = globalThis as { vsWho?: PageQuestion };

/**
 * The page asks who has signed in before this client is here. The answer serves once, and only the
 * sign-in that it was asked for.
 */
export function answerToPage(path: string): Promise<Response> | undefined {
  if (path !== "/bootstrap") return undefined;
  const question = page.vsWho;
  page.vsWho = undefined;
  return question?.cookies === document.cookie ? question.answer : undefined;
}
