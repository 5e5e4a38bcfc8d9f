import { lazyLibrary } from "../loading/lazyLibrary";
import { currentLocale, type Locale } from "../locale/locale";

type Part = () => Promise<unknown>;

/** How long a screen waits for its English before it shows its Polish. */
const PATIENCE = 2000;
const RETRY_AFTER = 10_000;

let english: typeof import("./englishDocument") | undefined;
let retry: ReturnType<typeof setTimeout>;

// Whoever reads Polish never downloads the English.
const loadEnglish = lazyLibrary(async () => {
  english = await import("./englishDocument");
});

/** The English of all that has been fetched so far. */
const parts = new Set<Part>();
const schoolAnswers: Part = () => import("virtual:service?english");

/**
 * Shows the document in the language that it is to have from now on. Completes when it does, or when
 * the wait for English grows long; Polish shows until it comes, and what fails is fetched again.
 */
export async function showLanguage(locale: Locale): Promise<void> {
  if (locale === "en") return bring(parts);
  // The school answers in the language that it is asked in, so some Polish will be left.
  parts.add(schoolAnswers);
  english?.showPolish();
}

/** The build puts this around every `import()` whose module, or what it needs, has texts. */
export async function withEnglish<T>(module: Promise<T>, part: Part): Promise<T> {
  parts.add(part);
  const [loaded] = await Promise.all([module, currentLocale() === "en" && bring([part])]);
  return loaded;
}

async function bring(wanted: Iterable<Part>): Promise<void> {
  const arrival = Promise.all([loadEnglish, ...wanted].map(fetchPart));
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  void arrival.then(show);
  await Promise.race([arrival, patience]);
  show();
}

async function fetchPart(load: Part): Promise<void> {
  try {
    await load();
  } catch {
    clearTimeout(retry);
    retry = setTimeout(() => showLanguage(currentLocale()), RETRY_AFTER);
  }
}

function show(): void {
  // The user may have gone back to Polish meanwhile.
  if (currentLocale() === "en") english?.showEnglish();
}
