import {
  ACESFilmicToneMapping,
  type Bone,
  Box3,
  Color,
  DirectionalLight,
  HemisphereLight,
  type Mesh,
  type Object3D,
  PerspectiveCamera,
  PMREMGenerator,
  Scene,
  Texture,
  Vector3,
  WebGLRenderer,
} from "three";
import { OrbitControls } from "three/addons/controls/OrbitControls.js";
import { RoomEnvironment } from "three/addons/environments/RoomEnvironment.js";
import { AvatarRuntime } from "./AvatarRuntime";
import { CompanionActor, type DesiredState } from "./CompanionActor";
import { loadCompanion } from "./loadCompanion";

/** Minimum milliseconds between two frames: at most 31 frames a second, to save battery. */
const FRAME_INTERVAL = 32;
/** The longest animation step in seconds, so that the figure doesn't jump after a slow frame. */
const MAX_STEP = 0.06;

/**
 * Renders a companion in an element of the page until the signal aborts. Reads the desired state in
 * every frame.
 */
export async function openCompanion(
  host: HTMLElement,
  id: string,
  desiredState: () => DesiredState,
  signal: AbortSignal,
): Promise<void> {
  const cleanups: (() => void)[] = [];
  const close = () => {
    for (const cleanup of cleanups.splice(0).reverse()) cleanup();
  };
  signal.addEventListener("abort", close);
  try {
    await setUp(host, id, desiredState, signal, (cleanup) => cleanups.push(cleanup));
  } catch (error) {
    close();
    throw error;
  }
}

async function setUp(
  host: HTMLElement,
  id: string,
  desiredState: () => DesiredState,
  signal: AbortSignal,
  addCleanup: (cleanup: () => void) => void,
): Promise<void> {
  const renderer = openRenderer(host);
  addCleanup(() => {
    renderer.dispose();
    renderer.forceContextLoss();
    renderer.domElement.remove();
  });
  const scene = new Scene();
  addLights(scene);
  let environment = addEnvironment(scene, renderer);
  addCleanup(() => environment.dispose());
  // When a device wakes up, the browser may restore the canvas, but not the environment map.
  // Without it, the figure would be dark.
  renderer.domElement.addEventListener("webglcontextrestored", () => {
    environment = addEnvironment(scene, renderer);
  });

  const model = await loadCompanion(id, signal);
  if (signal.aborted) {
    disposeModel(model.scene);
    return;
  }
  scene.add(model.scene);
  addCleanup(() => disposeModel(scene));
  const runtime = new AvatarRuntime(model.scene, model.animations);
  addCleanup(() => runtime.dispose());
  const height = placeOnFloor(model.scene);

  const camera = new PerspectiveCamera(32, 1, 0.01, 30);
  const controls = openControls(camera, renderer.domElement, height);
  addCleanup(() => controls.dispose());
  const aimCamera = (fullBody: boolean) => {
    const cameraHeight = height * (fullBody ? 0.5 : 0.76);
    camera.position.set(height * 0.06, cameraHeight, height * (fullBody ? 2.15 : 1.05));
    controls.target.set(0, cameraHeight, 0);
    controls.update();
  };
  let { fullBody } = desiredState();
  aimCamera(fullBody);

  const bones: Object3D[] = [];
  model.scene.traverse((object) => (object as Bone).isBone && bones.push(object));
  // Attributes for styles and browser tests.
  Object.assign(host.dataset, {
    bindings: runtime.bindings.size,
    bones: bones.length,
    clips: model.animations.length,
    asset: model.assetId,
    ready: true,
  });
  addCleanup(() => delete host.dataset.ready);

  const resize = () => {
    const { clientWidth, clientHeight } = host;
    renderer.setSize(clientWidth, clientHeight, false);
    camera.aspect = clientWidth / Math.max(1, clientHeight);
    camera.updateProjectionMatrix();
  };
  const observer = new ResizeObserver(resize);
  observer.observe(host);
  addCleanup(() => observer.disconnect());
  resize();

  const actor = new CompanionActor(runtime);
  let frames = 0;
  let last = performance.now();
  let frameId = 0;
  const renderFrame = (now: number) => {
    frameId = requestAnimationFrame(renderFrame);
    if (document.hidden || now - last < FRAME_INTERVAL) return;
    const step = Math.min((now - last) / 1000, MAX_STEP);
    last = now;
    const wanted = desiredState();
    const shown = actor.act(wanted, step);
    if (!shown) return;
    frames++;
    Object.assign(host.dataset, { ...shown, frames });
    if (wanted.fullBody !== fullBody) {
      fullBody = wanted.fullBody;
      aimCamera(fullBody);
    }
    controls.update();
    renderer.render(scene, camera);
  };
  frameId = requestAnimationFrame(renderFrame);
  addCleanup(() => cancelAnimationFrame(frameId));
}

function openRenderer(host: HTMLElement): WebGLRenderer {
  const canvas = document.createElement("canvas");
  const contextOptions: WebGLContextAttributes = {
    alpha: true,
    antialias: true,
    powerPreference: "low-power",
  };
  // Create the context here, since the library would log an error on a device without WebGL.
  const context = canvas.getContext("webgl2", contextOptions);
  // untranslated: the page shows its own message
  if (!context) throw new Error("WebGL 2 is not available");
  const renderer = new WebGLRenderer({ ...contextOptions, canvas, context });
  renderer.setPixelRatio(Math.min(devicePixelRatio, 1.5));
  renderer.toneMapping = ACESFilmicToneMapping;
  renderer.toneMappingExposure = 0.95;
  canvas.setAttribute("role", "img");
  canvas.setAttribute("aria-label", "Interaktywny model 3D. Obróć przeciągnięciem.");
  host.append(canvas);
  return renderer;
}

/** Returns the environment map, which must be disposed at the end. */
function addEnvironment(scene: Scene, renderer: WebGLRenderer) {
  const room = new RoomEnvironment();
  const generator = new PMREMGenerator(renderer);
  const environment = generator.fromScene(room, 0.06);
  generator.dispose();
  room.dispose();
  scene.environment = environment.texture;
  scene.environmentIntensity = 0.65;
  return environment;
}

function addLights(scene: Scene): void {
  const sky = new Color().setRGB(229 / 255, 243 / 255, 1, "srgb");
  const ground = new Color().setRGB(113 / 255, 129 / 255, 153 / 255, "srgb");
  const lamp = new DirectionalLight("white", 1.4);
  lamp.position.set(2, 4, 3);
  scene.add(new HemisphereLight(sky, ground, 0.9), lamp);
}

/** Puts a model on the floor in the middle and returns its height. */
function placeOnFloor(model: Object3D): number {
  const box = new Box3().setFromObject(model);
  const { x, z } = box.getCenter(new Vector3());
  model.position.x -= x;
  model.position.y -= box.min.y;
  model.position.z -= z;
  return box.max.y - box.min.y;
}

function openControls(camera: PerspectiveCamera, canvas: HTMLElement, height: number) {
  // The wheel scrolls the page. Only a pinch, which arrives as a wheel event with Ctrl, zooms the
  // figure.
  const ignoreScrolling = (event: WheelEvent) => {
    if (!event.ctrlKey) event.stopImmediatePropagation();
  };
  canvas.addEventListener("wheel", ignoreScrolling, { capture: true });

  const controls = new OrbitControls(camera, canvas);
  // The controls would otherwise block scrolling by touch.
  canvas.style.touchAction = "";
  controls.enablePan = false;
  controls.enableDamping = true;
  controls.minAzimuthAngle = -0.7;
  controls.maxAzimuthAngle = 0.7;
  controls.minPolarAngle = 1.25;
  controls.maxPolarAngle = 1.65;
  controls.minDistance = height * 0.8;
  controls.maxDistance = height * 2.5;
  return controls;
}

function disposeModel(scene: Object3D): void {
  scene.traverse((object) => {
    const { geometry, material: materials = [] } = object as Partial<Mesh>;
    geometry?.dispose();
    for (const material of [materials].flat()) {
      for (const value of Object.values(material)) if (value instanceof Texture) value.dispose();
      material.dispose();
    }
  });
}
