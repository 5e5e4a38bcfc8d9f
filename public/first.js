// Runs before the first paint, and waits for nothing. A file of its own, since a strict
// content-security policy refuses inline scripts.
{
  const page = document.documentElement;
  let theme = "light";
  try {
    // A dark school never flashes white.
    if (localStorage.getItem("vs-theme") === "dark") theme = "dark";
  } catch {
    // Blocked storage: the light theme.
  }
  page.dataset.theme = theme;

  // A file of the client that was lost on the way is asked for again by a new page only.
  addEventListener("vs:client-lost", startAnew);
  addEventListener(
    "error",
    ({ target }) => target.matches?.("script, [rel=stylesheet]") && startAnew(),
    true,
  );

  const path = location.pathname.replace(/^\/en(?=\/)/, "");
  const language = path === location.pathname ? "pl" : "en";

  // Which screen `/app` starts with depends on who has signed in: the school is asked at once, and the
  // client takes the answer over.
  if (/^\/app(\/|$)/.test(path) && !window.Capacitor) {
    // Read first: a sign-in that comes between only makes the client ask again.
    const cookies = document.cookie;
    const answer = fetch("/api/v1/bootstrap", {
      headers: { "Accept-Language": language },
      signal: AbortSignal.timeout(30_000),
    }).then(async (response) => new Response(await response.text(), response));
    // Whoever takes it hears of its failure.
    answer.catch(() => {});
    window.vsWho = { cookies, answer };
  }

  // Codes from a pupil's link and a second factor are the client's to fill in.
  if (path === "/logowanie" && !location.search && !history.state?.usr && !window.Capacitor) {
    page.dataset.picture = language;
    document.addEventListener("DOMContentLoaded", showSignIn);
  }

  function startAnew() {
    const reload = () => {
      const isDrawn = !page.dataset.picture && document.querySelector("#root > *");
      if (!isDrawn) location.reload();
    };
    addEventListener("online", reload);
    // Once, so that a page whose files are missing for good does not flicker for ever.
    const isSecondTry = performance.getEntriesByType("navigation")[0]?.type === "reload";
    if (navigator.onLine && !isSecondTry) reload();
  }

  /** The page has brought the form along: it takes what is typed until the client goes on with it. */
  function showSignIn() {
    const root = document.getElementById("root");
    const picture = document.getElementById(`sign-in-${page.dataset.picture}`);
    if (!picture) {
      delete page.dataset.picture;
      return;
    }
    root.append(picture.content);
    root.lastElementChild.addEventListener("click", (event) => {
      const button = event.target.closest("button");
      if (!button) return;
      // Nobody answers yet, and the browser's own way would put the password into the address.
      event.preventDefault();
      root.querySelector("[aria-busy]")?.removeAttribute("aria-busy");
      button.setAttribute("aria-busy", "true");
      page.dataset.pressed = button.value || button.type;
    });
    // Before the styles are there, it would cost a layout of its own.
    requestAnimationFrame(() => {
      const isFree = page.dataset.picture && document.activeElement === document.body;
      if (isFree && matchMedia("(pointer: fine)").matches) root.querySelector("input").focus();
    });
  }
}
