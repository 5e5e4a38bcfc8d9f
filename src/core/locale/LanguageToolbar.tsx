import { useLocation } from "react-router";
import { hasSignInLayout } from "../addresses";
import { LanguageSelect } from "./LanguageSelect";

/** The language selection on sign-in, help and article pages, which have no top bar. */
export function LanguageToolbar() {
  const { pathname } = useLocation();
  if (!hasSignInLayout(pathname)) return null;
  return (
    <header className="vs-language-toolbar">
      <LanguageSelect />
    </header>
  );
}
