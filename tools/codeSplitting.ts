import type { Rolldown } from "vite";

type Group = Rolldown.CodeSplittingGroup;
/** A module, and what its imports have to fit. */
type Root = [module: string, fits?: RegExp];

/** What every address draws with: the framework, the router and all that these show by themselves. */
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

/** What `/app` opens with, each for its own roles. */
export const startViews = [pupilStart, ...otherStarts];

/** What a first visit shows. */
export const firstScreens = [home, signIn, frame, ...startViews];

const style = /\.css$/;
const core = /\/node_modules\/|[/:]src\/core\//;
const siteBlock = /\/src\/site\/blocks\/(?!.*\?english$)/;
const code = /\/src\/(?!.*\?english$)/;

/**
 * How modules share files: few, since each costs a first visit a request, and none with much that a
 * screen does not need. A module goes where it is first asked for; its English keeps to itself.
 */
export const codeSplitting: Rolldown.CodeSplittingOptions = {
  groups: [
    // A screen that has yet to fetch its style waits for it, and sign-in is the first of most.
    withImports("start", ["/index.html"], [clientModule, style], [signIn, style]),
    // What sign-in takes from the core, the screens behind it take, too.
    withImports("client", [clientModule], [signIn, core]),
    withImports("sign-in", [signIn]),
    // The public site and the application behind the sign-in share little, and neither fetches the other.
    withImports("basics", [home, core], [prices, core]),
    // The sign-in pages close with it, too.
    withImports("site-footer", [siteFooter, code]),
    withImports("site", [siteFrame, code], [home, siteBlock]),
    withImports("frame", [frame]),
    withImports("english", [english(clientModule)], [english(signIn), core]),
    withImports("english-basics", [english(home), core], [english(prices), core]),
    withImports("english-footer", [english(siteFooter)]),
    withImports("english-site", [english(siteFrame)]),
    withImports("english-frame", [english(frame)]),
    { name: "english-core", test: /src\/core\/.*\?english$/, minShareCount: 4 },
    { name: "core", test: /\/src\/core\//, minShareCount: 4 },
    sharedBy("dashboards", startViews, code),
    // What else other screens share with them is small, and a first visit would fetch each by itself.
    {
      ...withImports("pieces", ...otherStarts.map((view): Root => [view, code])),
      minShareCount: 2,
      maxModuleSize: 5000,
    },
    { ...withImports("adventure", [pupilStart, code]), minShareCount: 2 },
    crumbs("english", /\?english$/),
    crumbs("shared", /\/src\//),
  ].map((group, place, all) => ({ ...group, priority: all.length - place })),
};

function english(module: string): string {
  return `${module}?english`;
}

/** Modules that the same screens need share a file; small files join those of almost the same. */
function crumbs(name: string, test: RegExp): Group {
  return { name, test, minShareCount: 2, entriesAware: true, entriesAwareMergeThreshold: 1000 };
}

/** What at least two of the modules import. */
function sharedBy(name: string, roots: readonly string[], fits: RegExp): Group {
  return {
    name: (id, graph) => {
      const isShared = roots.filter((root) => comesWith(root, id, graph)).length > 1;
      return isShared && fits.test(id) ? name : null;
    },
    debugName: name,
  };
}

/** Modules with all that they import, or with as much of it as fits an expression. */
function withImports(name: string, ...roots: Root[]): Group {
  return {
    name: (id, graph) =>
      roots.some(([root, fits = /./]) => fits.test(id) && comesWith(root, id, graph)) ? name : null,
    debugName: name,
  };
}

const known = new Map<string, boolean>();

/** Whether a module is the one whose path ends so, or is imported by it, directly or not. */
function comesWith(root: string, id: string, graph: Rolldown.ChunkingContext): boolean {
  const key = `${root} ${id}`;
  if (!known.has(key)) {
    // Packages may import in circles.
    known.set(key, false);
    const importers = graph.getModuleInfo(id)?.importers ?? [];
    known.set(key, id.endsWith(root) || importers.some((one) => comesWith(root, one, graph)));
  }
  return known.get(key) ?? false;
}
