import { Component, type ReactNode } from "react";
import { BrandLogo } from "./BrandLogo";
import { Icon } from "./Icon";

/** Catches any failure to draw. The only way on is to load the page anew. */
export class RootErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch() {
    // Most often a screen could not be fetched on the way; then nobody has to press anything.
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

/** What the console learns of such a failure: that there was one, and nothing of the user's data. */
export const reportRenderFailure = () =>
  console.error(JSON.stringify({ event: "ui_render_failed" }));
