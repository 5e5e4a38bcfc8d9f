import { createHash } from "node:crypto";
import { beforeEach, expect, it, vi } from "vitest";
import {
  type AssetManifest,
  loadVerifiedAssetManifest,
  resolveManifestAssetUrl,
} from "./loadVerifiedAssetManifest";

const base = "https://school.example/models/olek/";

/** A model of boxes one metre wide, each with a name and a position. */
const boxes = (names: string[], more: object = {}) =>
  JSON.stringify({
    asset: { version: "2.0" },
    scene: 0,
    scenes: [{ nodes: names.map((_, index) => index) }],
    nodes: names.map((name, index) => ({ name, mesh: 0, translation: [index, 0, 0] })),
    meshes: [{ primitives: [{ attributes: { POSITION: 0 } }] }],
    accessors: [{ componentType: 5126, type: "VEC3", count: 3, min: [0, 0, 0], max: [1, 1, 1] }],
    ...more,
  });

const entry = (path: string, content: string) => ({
  path,
  size: Buffer.byteLength(content),
  sha256: createHash("sha256").update(content).digest("hex"),
});

/** Loads a package of files. The manifest describes them correctly, except for `changes`. */
async function load(files: Record<string, string>, changes: Partial<AssetManifest> = {}) {
  const manifest = {
    schemaVersion: 1,
    status: "REVIEW",
    purpose: "PREVIEW_ONLY",
    files: Object.entries(files).map(([path, content]) => entry(path, content)),
    ...changes,
  };
  const requested: string[] = [];
  const fetcher = async (address: string) => {
    const path = address.slice(base.length);
    requested.push(path);
    const content = path === "manifest.json" ? JSON.stringify(manifest) : files[path];
    return new Response(content, { status: content === undefined ? 404 : 200 });
  };
  return { ...(await loadVerifiedAssetManifest(`${base}manifest.json`, { fetcher })), requested };
}

beforeEach(() => {
  // The loader looks for browser APIs on `self`.
  vi.stubGlobal("self", globalThis);
  return () => vi.unstubAllGlobals();
});

it("returns the model and the map with their colliders, and fetches nothing else", async () => {
  const map = { obstacles: [{ x: 2, y: 4, width: 2, depth: 6, height: 1 }] };
  const loaded = await load({
    "a/kit/box.glb": "never read",
    "a/olek.glb": boxes(["UCX_Body", "Body_LOD0", "Body_LOD1", "Head_lod2_x", "Hat"]),
    "a/map.json": JSON.stringify(map),
    "notes.txt": "never read",
  });
  expect(loaded.requested).toEqual(["manifest.json", "a/olek.glb", "a/map.json"]);
  expect(loaded).toMatchObject({ base, map, animations: [] });
  expect(loaded.colliders).toEqual([
    { name: "UCX_Body", center: [0.5, 0.5, 0.5], size: [1, 1, 1] },
    { name: "cover_0", center: [3, 0.5, 7], size: [2, 1, 6] },
  ]);
  const shown = loaded.scene?.children.filter(({ visible }) => visible).map(({ name }) => name);
  expect(shown).toEqual(["Body_LOD0", "Hat"]);
});

it("loads the model that the manifest names, or else the processed one", async () => {
  const files = { "a.glb": boxes(["A"]), "processed/blender/model.glb": boxes(["B"]) };
  const nameOf = async (entrypoints?: AssetManifest["entrypoints"]) =>
    (await load(files, { status: "REJECTED", entrypoints })).scene?.children[0]?.name;
  expect(await nameOf()).toBe("B");
  expect(await nameOf({ model: "a.glb" })).toBe("A");
  expect((await load({ "notes.txt": "" })).scene).toBeUndefined();
});

const model = boxes(["A"]);
const good = entry("a.glb", model);

it.each<[why: string, error: string, changes: Partial<AssetManifest>]>([
  ["another purpose", "Unapproved/unsupported asset manifest", { purpose: "RELEASE" }],
  ["an unknown status", "Unapproved/unsupported asset manifest", { status: "DRAFT" }],
  ["a later schema", "Unapproved/unsupported asset manifest", { schemaVersion: 2 }],
  ["another file's digest", "Checksum mismatch: a.glb", { files: [{ ...good, sha256: "0" }] }],
  [
    "a digest in capitals",
    "Checksum mismatch: a.glb",
    { files: [{ ...good, sha256: good.sha256.toUpperCase() }] },
  ],
  ["another size", "Checksum mismatch: a.glb", { files: [{ ...good, size: good.size + 1 }] }],
  ["a huge file", "Asset exceeds loader size limit", { files: [{ ...good, size: 2 ** 29 + 1 }] }],
  ["a missing file", "Missing asset file: b.glb", { files: [{ ...good, path: "b.glb" }] }],
])("refuses %s", async (_why, error, changes) => {
  await expect(load({ "a.glb": model }, changes)).rejects.toThrow(error);
});

it.each([
  [
    "buffer",
    {
      buffers: [{ uri: "b.bin", byteLength: 36 }],
      bufferViews: [{ buffer: 0, byteLength: 36 }],
      accessors: [{ bufferView: 0, componentType: 5126, type: "VEC3", count: 3 }],
    },
  ],
  [
    "texture",
    {
      meshes: [{ primitives: [{ attributes: { POSITION: 0 }, material: 0 }] }],
      materials: [{ pbrMetallicRoughness: { baseColorTexture: { index: 0 } } }],
      textures: [{ source: 0 }],
      images: [{ uri: "b.bin" }],
    },
  ],
])(
  "refuses a model with a %s in another file, even if the manifest lists that file",
  async (_what, more) => {
    vi.spyOn(console, "error").mockReturnValue();
    const files = { "a.glb": boxes(["A"], more), "b.bin": "0".repeat(36) };
    await expect(load(files)).rejects.toThrow("Use self-contained GLB");
  },
);

it.each([
  ["textures/../../x.png", "Unsafe manifest path"],
  ["/abs.glb", "Unsafe manifest path"],
  ["a:b", "Unsafe manifest path"],
  ["x?y", "Unsafe manifest path"],
  ["a%5Cb", "Unsafe manifest path"],
  ["%2e%2e/model.glb", "Unsafe manifest path"],
  ["%", "URI malformed"],
])("refuses the path %s", (path, error) => {
  expect(() => resolveManifestAssetUrl(base, path)).toThrow(error);
});

it("finds a file in the package's folder", () => {
  expect(resolveManifestAssetUrl(base, "a/b c.glb")).toBe(`${base}a/b%20c.glb`);
});
