export type Theme = "light" | "dark";

export const currentTheme = (): Theme =>
  document.documentElement.dataset.theme === "dark" ? "dark" : "light";

/** Shows the theme, and answers whether this device will show it the next time, too. */
export function chooseTheme(theme: Theme): boolean {
  document.documentElement.dataset.theme = theme;
  try {
    localStorage.setItem("vs-theme", theme);
    return true;
  } catch {
    return false;
  }
}
