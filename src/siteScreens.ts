import type { ComponentType } from "react";
import { isAppPath, phoneStartPaths, type SiteAddress } from "./core/addresses";
import { isPrefetched, prefetch } from "./core/api/prefetch";
import { loadIcons } from "./core/kit/Icon";
import { findScreen } from "./core/loading/findScreen";
import { type LazyScreen, lazyScreen } from "./core/loading/lazyScreen";
import type { Bootstrap } from "./core/school/bootstrap";
import { loadStartView } from "./dashboards/start/startViews";
import { loadScreen } from "./frame/screens";

/** A screen that needs all icons, not only those of `firstIcons.ts`. */
const screenWithIcons = (fetchScreen: () => Promise<ComponentType>) =>
  lazyScreen(async () => {
    const [screen] = await Promise.all([fetchScreen(), loadIcons()]);
    return screen;
  });

export const LazyApplication = screenWithIcons(
  async () => (await import("./frame/Application")).Application,
);

/** One component for four addresses, so it stays mounted when the user opens the next document. */
const legalDocument = screenWithIcons(
  async () => (await import("./site/legal/LegalDocumentPage")).LegalDocumentPage,
);

/** The page for all unknown addresses. */
export const LazySiteNotFoundPage = screenWithIcons(
  async () => (await import("./site/knowledge/SiteNotFoundPage")).SiteNotFoundPage,
);

/** The screens outside `/app`, by address. */
export const siteScreens: Record<SiteAddress, LazyScreen> = {
  "/dla-kogo": screenWithIcons(
    async () => (await import("./site/audiences/AudiencePage")).AudiencePage,
  ),
  "/dla/:id": screenWithIcons(async () => (await import("./site/audiences/RolePage")).RolePage),
  "/": screenWithIcons(async () => {
    const page = import("./site/home/HomePage");
    void prefetch("/public/reviews?limit=3", page);
    return (await page).HomePage;
  }),
  "/jak-to-dziala": screenWithIcons(
    async () => (await import("./site/info/HowItWorksPage")).HowItWorksPage,
  ),
  "/aplikacja": screenWithIcons(async () => (await import("./site/info/AppPage")).AppPage),
  "/pobierz": screenWithIcons(async () => (await import("./site/info/DownloadPage")).DownloadPage),
  "/bezpieczenstwo": screenWithIcons(
    async () => (await import("./site/info/SecurityPage")).SecurityPage,
  ),
  "/wdrozenie": screenWithIcons(
    async () => (await import("./site/info/DeploymentPage")).DeploymentPage,
  ),
  "/o-nas": screenWithIcons(async () => (await import("./site/info/AboutPage")).AboutPage),
  "/funkcje": screenWithIcons(
    async () => (await import("./site/features/FeatureCatalogPage")).FeatureCatalogPage,
  ),
  "/funkcje/:id": screenWithIcons(
    async () => (await import("./site/features/FeatureDetailPage")).FeatureDetailPage,
  ),
  "/opinie": screenWithIcons(
    async () => (await import("./site/reviews/PublicReviewsPage")).PublicReviewsPage,
  ),
  "/baza-wiedzy": screenWithIcons(
    async () => (await import("./site/knowledge/KnowledgeBasePage")).KnowledgeBasePage,
  ),
  "/wiedza/:slug": screenWithIcons(
    async () => (await import("./site/knowledge/ArticlePage")).ArticlePage,
  ),
  "/pomoc": screenWithIcons(async () => (await import("./site/knowledge/HelpPage")).HelpPage),
  "/cennik": screenWithIcons(async () => {
    const page = import("./site/pricing/PricingPage");
    void prefetch("/public", page);
    return (await page).PricingPage;
  }),
  "/kontakt": screenWithIcons(async () => (await import("./site/contact/ContactPage")).ContactPage),
  "/regulamin": legalDocument,
  "/prywatnosc": legalDocument,
  "/cookies": legalDocument,
  "/odstapienie": legalDocument,
  "/start": screenWithIcons(async () => (await import("./sign-in/StartPage")).StartPage),
  "/logowanie": lazyScreen(async () => (await import("./sign-in/LoginPage")).LoginPage),
  "/odzyskaj": screenWithIcons(async () => (await import("./sign-in/RecoveryPage")).RecoveryPage),
  "/rejestracja": screenWithIcons(
    async () => (await import("./sign-in/register/RegisterPage")).RegisterPage,
  ),
  "/potwierdz": screenWithIcons(
    async () => (await import("./sign-in/register/VerifyEmailPage")).VerifyEmailPage,
  ),
  "/usuwanie-konta": screenWithIcons(
    async () => (await import("./administration/deletion/AccountDeletionPage")).AccountDeletionPage,
  ),
  "/tablica/:id": screenWithIcons(
    async () => (await import("./teaching/boards/PublicBoard")).PublicBoard,
  ),
};

const START_VIEW_TIMEOUT = 1000;

/** Loads everything that an address needs, so that the screen itself replaces the splash. */
export async function loadFirstScreen(path: string): Promise<void> {
  if (isAppPath(path)) {
    // Starts after the `/bootstrap` request below, since that takes longer.
    const frame = Promise.resolve().then(() =>
      Promise.all([LazyApplication.load(), loadScreen(path)]),
    );
    // The start screen depends on who is signed in. If the server is slow, the client shows a
    // loading state instead.
    const startView = prefetch<Bootstrap>("/bootstrap", frame).then(async ({ user }) => {
      // If the client has already used the response, it loads the start screen itself.
      if (isPrefetched("/bootstrap")) await loadStartView(path, user, frame);
    });
    const timeout = new Promise((resolve) => setTimeout(resolve, START_VIEW_TIMEOUT));
    await Promise.all([frame, Promise.race([startView, timeout]).catch(() => {})]);
    return;
  }
  const shown = phoneStartPaths.includes(path) ? "/start" : path;
  await (findScreen(siteScreens, shown) ?? LazySiteNotFoundPage).load();
}
