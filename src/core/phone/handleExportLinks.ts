import { errorText } from "../api/apiError";
import { downloadApiFile } from "../files/saveOrShareFile";
import { uiText } from "../translation/translateText";

const API = "/api/v1";

/**
 * Links to exported files need the sign-in headers, and the phone app has no downloads. So when the
 * user clicks one, this fetches the file and saves or shares it. Returns the function that removes
 * the handler.
 */
export function handleExportLinks(): () => void {
  const follow = (event: MouseEvent) => {
    const link = event.target instanceof Element ? event.target.closest("a") : null;
    if (!link) return;
    const { pathname, search } = link;
    if (!pathname.startsWith(`${API}/export/`)) return;
    event.preventDefault();
    const name = pathname.split("/").at(-1) || "VovazEzozer.pdf";
    downloadApiFile(pathname.slice(API.length) + search, `VovazEzozer-${name}`).catch((failure) =>
      alert(uiText(errorText(failure))),
    );
  };
  document.addEventListener("click", follow);
  return () => document.removeEventListener("click", follow);
}
