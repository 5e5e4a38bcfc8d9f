import { Component, type ReactNode } from "react";
import { BrandLogo } from "./BrandLogo";
import { Icon } from "./Icon";

/** Catches every rendering error. The only way on is to reload the page. */
export class RootErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch() {
    // Usually the code of a screen could not be fetched. The page then reloads by itself once the
    // device is online.
    window.addEventListener("online", () => location.reload(), { once: true });
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <main className="connection-state recovery-state" role="alert">
        <BrandLogo />
        <h1>Przywróć swój szkolny widok</h1>
        <p>
          Nie udało się wyświetlić ekranu. Sprawdź połączenie i uruchom widok ponownie. Zapisane
          dane pozostają na koncie; niezapisane zmiany mogą wymagać ponownego wpisania.
        </p>
        <button type="button" className="button primary" onClick={() => location.reload()}>
          <Icon name="RefreshCw" size={18} />
          Uruchom widok ponownie
        </button>
      </main>
    );
  }
}

/** Logs only that there was an error, and none of the user's data. */
export const reportRenderFailure = () =>
  console.error(JSON.stringify({ event: "ui_render_failed" }));
