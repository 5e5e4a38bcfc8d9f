import {
  type AnimationClip,
  Box3,
  type Group,
  LoadingManager,
  type Mesh,
  type Object3D,
  Vector3,
} from "three";
import { GLTFLoader } from "three/addons/loaders/GLTFLoader.js";
import { sha256 } from "../../../core/text/sha256";

interface AssetFile {
  /** Relative to the manifest's folder. */
  path: string;
  size: number;
  /** Hexadecimal, in lower case. */
  sha256: string;
}

export interface AssetManifest {
  schemaVersion: number;
  status: string;
  purpose: string;
  source: string;
  assetId: string;
  version: unknown;
  entrypoints?: { model?: string; map?: string };
  files: AssetFile[];
}

/** Boxes on a floor plan, whose `y` is the `z` of the 3D scene. */
interface AssetMap {
  obstacles: { x: number; y: number; width: number; depth: number; height: number }[];
}

type Triple = [x: number, y: number, z: number];

interface Collider {
  name: string;
  center: Triple;
  size: Triple;
}

interface VerifiedAsset {
  manifest: AssetManifest;
  scene?: Group;
  animations: AnimationClip[];
  map?: AssetMap;
  colliders: Collider[];
  /** The URL of the manifest's folder. */
  base: string;
}

type Fetcher = (
  address: string,
) => Promise<Pick<Response, "ok" | "status" | "json" | "arrayBuffer">>;

const statuses = ["REVIEW", "APPROVED", "EXPORTED", "REJECTED"];
const SIZE_LIMIT = 512 * 1024 * 1024;

/**
 * Loads the model and the map from a manifest, and none of its other files. Checks the digest of
 * both before parsing them, and rejects a model that refers to anything outside its own file.
 */
export async function loadVerifiedAssetManifest(
  address: string,
  { fetcher = (address) => fetch(address) }: { fetcher?: Fetcher } = {},
): Promise<VerifiedAsset> {
  const response = await fetcher(address);
  if (!response.ok) throw new Error(`Manifest HTTP ${response.status}`);
  const manifest: AssetManifest = await response.json();
  const { schemaVersion, purpose, status } = manifest;
  if (schemaVersion !== 1 || purpose !== "PREVIEW_ONLY" || !statuses.includes(status)) {
    throw new Error("Unapproved/unsupported asset manifest");
  }

  const base = new URL(".", new URL(address, globalThis.location?.href)).href;
  const { modelFile, mapFile } = entryFiles(manifest);
  const contents = new Map<AssetFile, ArrayBuffer>();
  for (const file of manifest.files) {
    if (file === modelFile || file === mapFile) {
      contents.set(file, await fetchVerified(file, base, fetcher));
    }
  }

  const modelBytes = modelFile && contents.get(modelFile);
  const mapBytes = mapFile && contents.get(mapFile);
  const model = modelBytes && (await parseModel(modelBytes, base));
  const map: AssetMap | undefined = mapBytes && JSON.parse(new TextDecoder().decode(mapBytes));
  const colliders = [
    ...(model ? modelColliders(model.scene) : []),
    ...(map ? mapColliders(map) : []),
  ];
  if (model) applyLodVisibility(model.scene);
  return {
    manifest,
    scene: model?.scene,
    animations: model?.animations ?? [],
    map,
    colliders,
    base,
  };
}

function entryFiles({ files, entrypoints }: AssetManifest) {
  const at = (path?: string) => files.find((file) => file.path === path);
  return {
    modelFile:
      at(entrypoints?.model) ??
      at("processed/blender/model.glb") ??
      files.find(({ path }) => path.endsWith(".glb") && !path.includes("/kit/")),
    mapFile: at(entrypoints?.map) ?? files.find(({ path }) => path.endsWith("/map.json")),
  };
}

async function fetchVerified(
  { path, size, sha256: expected }: AssetFile,
  base: string,
  fetcher: Fetcher,
): Promise<ArrayBuffer> {
  if (size > SIZE_LIMIT) throw new Error("Asset exceeds loader size limit");
  const response = await fetcher(resolveManifestAssetUrl(base, path));
  if (!response.ok) throw new Error(`Missing asset file: ${path}`);
  const bytes = await response.arrayBuffer();
  if (bytes.byteLength !== size || (await sha256(bytes)) !== expected) {
    throw new Error(`Checksum mismatch: ${path}`);
  }
  return bytes;
}

/** The URL of a file in the manifest. Rejects paths that lead out of the manifest's folder. */
export function resolveManifestAssetUrl(base: string, path: string): string {
  const decoded = decodeURIComponent(path);
  if (decoded.startsWith("/") || /\.\.|[\\:?#]/.test(decoded)) {
    throw new Error("Unsafe manifest path");
  }
  const folder = new URL(base);
  const address = new URL(path, folder);
  if (address.origin !== folder.origin || !address.pathname.startsWith(folder.pathname)) {
    throw new Error("Asset escapes package");
  }
  return address.href;
}

async function parseModel(bytes: ArrayBuffer, base: string) {
  const refusal = new Error("Use self-contained GLB; external dependencies are not verified");
  let hasExternalFile = false;
  const manager = new LoadingManager();
  manager.setURLModifier((address) => {
    if (/^(blob|data):/.test(address)) return address;
    hasExternalFile = true;
    throw refusal;
  });
  const model = await new GLTFLoader(manager).parseAsync(bytes, base);
  // The loader ignores a texture that failed to load, so throw here.
  if (hasExternalFile) throw refusal;
  return model;
}

const isCollider = ({ name }: Object3D) => name.startsWith("UCX_");

function modelColliders(scene: Object3D): Collider[] {
  const colliders: Collider[] = [];
  scene.updateMatrixWorld(true);
  scene.traverse((object) => {
    if (!(object as Mesh).isMesh || !isCollider(object)) return;
    const box = new Box3().setFromObject(object);
    colliders.push({
      name: object.name,
      center: box.getCenter(new Vector3()).toArray(),
      size: box.getSize(new Vector3()).toArray(),
    });
  });
  return colliders;
}

/** Every obstacle is on the floor. */
const mapColliders = ({ obstacles }: AssetMap): Collider[] =>
  obstacles.map(({ x, y, width, depth, height }, index) => ({
    name: `cover_${index}`,
    center: [x + width / 2, height / 2, y + depth / 2],
    size: [width, height, depth],
  }));

/** Shows the objects of one level of detail and hides all colliders. */
function applyLodVisibility(scene: Object3D, level = 0): void {
  scene.traverse((object) => {
    const [, objectLevel] = /_LOD(\d+)/i.exec(object.name) ?? [];
    if (isCollider(object)) object.visible = false;
    else if (objectLevel) object.visible = Number(objectLevel) === level;
  });
}
