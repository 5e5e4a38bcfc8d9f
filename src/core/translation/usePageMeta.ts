import { useEffect } from "react";
import { useLocale } from "../locale/LocaleProvider";
import { localePath } from "../locale/locale";
import { setPageTitle } from "../text/pageTitle";

/** Sets a public page's title, description and link preview. Pass texts in the current language. */
export function usePageMeta(path: string, title: string, description: string): void {
  const locale = useLocale();
  useEffect(() => {
    setPageTitle(title);
    const address = import.meta.env.VITE_PUBLIC_ORIGIN + localePath(path, locale);
    document.querySelector("link[rel=canonical]")?.setAttribute("href", address);
    const metaTags = {
      'name="description"': description,
      'property="og:url"': address,
      'property="og:locale"': locale === "en" ? "en_GB" : "pl_PL",
      'property="og:title"': title,
      'property="og:description"': description,
    };
    for (const [name, text] of Object.entries(metaTags)) {
      document.querySelector(`meta[${name}]`)?.setAttribute("content", text);
    }
  }, [path, locale, title, description]);
}
