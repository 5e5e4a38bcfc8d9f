import { useLocation } from "react-router";
import { LanguageSelect } from "./LanguageSelect";

const paths = ["/pomoc", "/logowanie", "/rejestracja", "/potwierdz", "/odzyskaj"];

/** Whether the sign-in, help and article pages' toolbar and footer belong to this address. */
export const hasAuthChrome = (path: string) => paths.includes(path) || path.startsWith("/wiedza/");

export function LanguageToolbar() {
  const { pathname } = useLocation();
  if (!hasAuthChrome(pathname)) return null;
  return (
    <header className="vs-language-toolbar">
      <LanguageSelect />
    </header>
  );
}
