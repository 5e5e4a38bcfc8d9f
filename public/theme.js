// Runs before the first paint, so that a dark school never flashes white. A file of its own, since
// a strict content-security policy refuses inline scripts.
let theme = "light";
try {
  if (localStorage.getItem("vs-theme") === "dark") theme = "dark";
} catch {
  // Blocked storage: the light theme.
}
document.documentElement.dataset.theme = theme;
