import type { Rolldown } from "vite";

type Group = Rolldown.CodeSplittingGroup;
/** A module with its imports, or only those of them that match an expression. */
type Root = [module: string, fits?: RegExp];

/** What every address needs: the framework, the router and the parts that are on every page. */
export const clientModule = "src/Client.tsx";

const signIn = "src/sign-in/LoginPage.tsx";
const frame = "src/frame/Application.tsx";

const home = "src/site/home/HomePage.tsx";
const prices = "src/site/pricing/PricingPage.tsx";
const siteFrame = "src/site/SiteLayout.tsx";
const siteFooter = "src/site/SiteFooter.tsx";

const pupilStart = "src/dashboards/start/PupilStart.tsx";
const otherStarts = [
  "src/dashboards/director/DirectorDashboard.tsx",
  "src/dashboards/instructor/InstructorDashboard.tsx",
  "src/dashboards/parent/ParentDashboard.tsx",
  "src/dashboards/start/SchoolHub.tsx",
  "src/dashboards/teacher/TeacherDashboard.tsx",
];

/** The first screens at `/app`, each for certain roles. */
export const startViews = [pupilStart, ...otherStarts];

/** The screens that a first visit can show. */
export const firstScreens = [home, signIn, frame, ...startViews];

const style = /\.css$/;
const core = /\/node_modules\/|[/:]src\/core\//;
const siteBlock = /\/src\/site\/blocks\/(?!.*\?english$)/;
const code = /\/src\/(?!.*\?english$)/;

/**
 * Decides which modules share a file. There should be few files, since each costs a first visit a
 * request, but none with much code that a screen does not need. A module goes into the first group
 * that matches. English texts have their own files.
 */
export const codeSplitting: Rolldown.CodeSplittingOptions = {
  groups: [
    // A screen can't render before its styles have loaded, and for most users sign-in is the first
    // screen.
    withImports("start", ["/index.html"], [clientModule, style], [signIn, style]),
    // The screens behind the sign-in need the same core modules as the sign-in.
    withImports("client", [clientModule], [signIn, core]),
    withImports("sign-in", [signIn]),
    // The public site and the application behind the sign-in share little, and neither loads the
    // other's files.
    withImports("basics", [home, core], [prices, core]),
    // The sign-in pages have the public site's footer.
    withImports("site-footer", [siteFooter, code]),
    withImports("site", [siteFrame, code], [home, siteBlock]),
    withImports("frame", [frame]),
    withImports("english", [english(clientModule)], [english(signIn), core]),
    withImports("english-basics", [english(home), core], [english(prices), core]),
    withImports("english-footer", [english(siteFooter)]),
    withImports("english-site", [english(siteFrame)]),
    withImports("english-frame", [english(frame)]),
    { name: "english-core", test: /src\/core\/.*\?english$/, minShareCount: 4 },
    // No first screen searches.
    { name: "core", test: /\/src\/core\/(?!search\/)/, minShareCount: 4 },
    sharedBy("dashboards", startViews, code),
    // Small modules that one of these views shares with other screens. Without this group, a first
    // visit would load each as a separate file.
    {
      ...withImports("pieces", ...otherStarts.map((view): Root => [view, code])),
      minShareCount: 2,
      maxModuleSize: 5000,
    },
    { ...withImports("adventure", [pupilStart, code]), minShareCount: 2 },
    // Merging also loads what the other file imports, which for English texts is often much more.
    sharedBySameScreens("english", /\?english$/, 400),
    sharedBySameScreens("shared", /\/src\//, 1000),
  ].map((group, index, all) => ({ ...group, priority: all.length - index })),
};

function english(module: string): string {
  return `${module}?english`;
}

/**
 * Modules that the same screens need share a file. A file with fewer than `minBytes` is merged with
 * one that almost the same screens need.
 */
function sharedBySameScreens(name: string, test: RegExp, minBytes: number): Group {
  return { name, test, minShareCount: 2, entriesAware: true, entriesAwareMergeThreshold: minBytes };
}

/** Modules that at least two of the given ones import. */
function sharedBy(name: string, roots: readonly string[], fits: RegExp): Group {
  return {
    name: (id, graph) => {
      const isShared = roots.filter((root) => isLoadedWith(root, id, graph)).length > 1;
      return isShared && fits.test(id) ? name : null;
    },
    debugName: name,
  };
}

/** The given modules and their imports share a file. */
function withImports(name: string, ...roots: Root[]): Group {
  return {
    name: (id, graph) =>
      roots.some(([root, fits = /./]) => fits.test(id) && isLoadedWith(root, id, graph))
        ? name
        : null,
    debugName: name,
  };
}

const known = new Map<string, boolean>();

/**
 * Whether the module `id` is the root itself, or the root imports it, directly or indirectly.
 * `root` is the end of a path.
 */
function isLoadedWith(root: string, id: string, graph: Rolldown.ChunkingContext): boolean {
  const key = `${root} ${id}`;
  if (!known.has(key)) {
    // Packages may have circular imports.
    known.set(key, false);
    const importers = graph.getModuleInfo(id)?.importers ?? [];
    known.set(key, id.endsWith(root) || importers.some((one) => isLoadedWith(root, one, graph)));
  }
  return known.get(key) ?? false;
}
