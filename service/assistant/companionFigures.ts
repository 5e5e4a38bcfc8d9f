import { createHash } from "node:crypto";
import type { AssetManifest } from "../../src/assistant/companions/scene/loadVerifiedAssetManifest";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { looks } from "./figures/looks";

const MODEL = "model.glb";

type Figure = Uint8Array<ArrayBuffer>;

/** Each figure is built on the first request, and cached. */
const cached = new Map<string, Promise<Figure>>();

/** 3D models of the companions. This is a trial, so only test schools see them. */
export const companionFigures: ApiModule = (api) => {
  api.get("/avatar-review/:id/manifest.json", async (call): Promise<AssetManifest> => {
    const figure = await figureFor(call);
    return {
      schemaVersion: 1,
      status: "REVIEW",
      purpose: "PREVIEW_ONLY",
      source: "Built from simple shapes by a script",
      assetId: `companion-${call.params.id}`,
      version: 1,
      entrypoints: { model: MODEL },
      files: [
        {
          path: MODEL,
          size: figure.length,
          sha256: createHash("sha256").update(figure).digest("hex"),
        },
      ],
    };
  });

  api.get(`/avatar-review/:id/${MODEL}`, async (call) => {
    const headers = { "Content-Type": "model/gltf-binary" };
    return new Response(await figureFor(call), { headers });
  });
};

function figureFor({ params: { id }, school }: Call<"id">): Promise<Figure> {
  const look = looks.get(id);
  if (!look || !school.isTest) throw Refusal.notFound();
  const figure =
    cached.get(id) ?? import("./figures/buildFigure").then(({ buildFigure }) => buildFigure(look));
  cached.set(id, figure);
  return figure;
}
