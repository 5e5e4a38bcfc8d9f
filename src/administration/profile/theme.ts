type Theme = "light" | "dark";

export const currentTheme = (): Theme =>
  document.documentElement.dataset.theme === "dark" ? "dark" : "light";

/** Applies the theme and returns whether the device could save it. */
export function chooseTheme(theme: Theme): boolean {
  document.documentElement.dataset.theme = theme;
  try {
    localStorage.setItem("vs-theme", theme);
    return true;
  } catch {
    return false;
  }
}
