import { fetchModule } from "../loading/fetchModule";
import { currentLocale, type Locale } from "../locale/locale";

/** Loads one part of the English texts: those of a source file and of everything it imports. */
type Part = () => Promise<unknown>;

/** How long a screen waits for its English texts before it shows Polish ones, in milliseconds. */
const MAX_WAIT = 2000;
const RETRY_AFTER = 10_000;

let englishDocument: typeof import("./englishDocument") | undefined;
let retry: ReturnType<typeof setTimeout>;

// Users of the Polish interface never download this module.
const loadEnglish: Part = async () => {
  englishDocument = await import("./englishDocument");
};

/** The parts for all code that has loaded so far. */
const parts = new Set<Part>();
const serverTexts: Part = () => import("virtual:service?english");

/**
 * Shows the document in a language. English texts may have to load first. If that takes too long,
 * the promise resolves while the document is still Polish, and the texts follow later. Failed
 * downloads are repeated.
 */
export async function showLanguage(locale: Locale): Promise<void> {
  if (locale === "en") return loadAndShow(parts);
  // From now on the server's texts are Polish. If the user changes to English, those that are
  // already on the screen need a translation.
  parts.add(serverTexts);
  englishDocument?.showPolish();
}

/** The build wraps every `import()` in this if the module, or one that it imports, has texts. */
export async function withEnglish<T>(module: Promise<T>, part: Part): Promise<T> {
  parts.add(part);
  const [loaded] = await Promise.all([module, currentLocale() === "en" && loadAndShow([part])]);
  return loaded;
}

async function loadAndShow(wanted: Iterable<Part>): Promise<void> {
  const allLoaded = Promise.all([loadEnglish, ...wanted].map(fetchPart));
  const timeout = new Promise((resolve) => setTimeout(resolve, MAX_WAIT));
  void allLoaded.then(show);
  await Promise.race([allLoaded, timeout]);
  show();
}

async function fetchPart(load: Part): Promise<void> {
  try {
    await fetchModule(load);
  } catch {
    clearTimeout(retry);
    retry = setTimeout(() => showLanguage(currentLocale()), RETRY_AFTER);
  }
}

function show(): void {
  // The user may have gone back to Polish in the meantime.
  if (currentLocale() === "en") englishDocument?.showEnglish();
}
