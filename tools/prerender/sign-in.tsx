/*
 * Renders the top of the sign-in page to static HTML, which `prerenderPages` asks for once in each
 * language during the build.
 */
import { LanguageToolbar } from "../../src/core/locale/LanguageToolbar";
import type { Locale } from "../../src/core/locale/locale";
import { LoginPage } from "../../src/sign-in/LoginPage";
import { renderTop } from "./renderTop";

// The styles of everything that this file imports.
export { styles } from "./styles";

export const render = (locale: Locale) =>
  renderTop(
    "/logowanie",
    <>
      <LanguageToolbar />
      <LoginPage />
    </>,
    locale,
  );
