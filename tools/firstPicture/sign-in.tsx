import { LanguageToolbar } from "../../src/core/locale/LanguageToolbar";
import type { Locale } from "../../src/core/locale/locale";
import { LoginPage } from "../../src/sign-in/LoginPage";
import { drawTop } from "./drawTop";

export { styles } from "./styles";

export const draw = (locale: Locale) =>
  drawTop(
    "/logowanie",
    <>
      <LanguageToolbar />
      <LoginPage />
    </>,
    locale,
  );
