import { useLocation } from "react-router";
import { LanguageSelect } from "./LanguageSelect";

const paths = ["/pomoc", "/logowanie", "/rejestracja", "/potwierdz", "/odzyskaj"];

/** The choice of language on sign-in, help and article pages, which have no top bar for it. */
export function LanguageToolbar() {
  const { pathname } = useLocation();
  if (!paths.includes(pathname) && !pathname.startsWith("/wiedza/")) return null;
  return (
    <header className="vs-language-toolbar">
      <LanguageSelect />
    </header>
  );
}
