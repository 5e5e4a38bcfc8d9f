import { useLocation } from "react-router";
import { isAuthPage } from "../addresses";
import { LanguageSelect } from "./LanguageSelect";

/** The language selection on sign-in, help and article pages, which have no top bar. */
export function LanguageToolbar() {
  const { pathname } = useLocation();
  if (!isAuthPage(pathname)) return null;
  return (
    <header className="vs-language-toolbar">
      <LanguageSelect />
    </header>
  );
}
