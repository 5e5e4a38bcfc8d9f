import { apiFetch, apiOrigin } from "../../../core/api/client";
import { loadVerifiedAssetManifest } from "./loadVerifiedAssetManifest";

const API = "/api/v1";
const folder = `${API}/avatar-review/`;

/** Loads a companion's model, only from the school's server and with the user's session. */
export async function loadCompanion(id: string, signal: AbortSignal) {
  const origin = apiOrigin || location.origin;
  const fetcher = (address: string) => {
    const url = new URL(address);
    if (url.origin !== origin || !url.pathname.startsWith(folder)) {
      throw new Error("Nieprawidłowa ścieżka modelu.");
    }
    return apiFetch(url.pathname.slice(API.length) + url.search, { signal });
  };
  const address = `${origin}${folder}${encodeURIComponent(id)}/manifest.json`;
  const { scene, animations, manifest } = await loadVerifiedAssetManifest(address, { fetcher });
  if (!scene) throw new Error("Brak modelu.");
  return { scene, animations, assetId: manifest.assetId };
}
