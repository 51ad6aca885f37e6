/*
 * Opens and closes one prefab screen 500 times and reports memory, textures and running work, once
 * after 250 openings and once after the last. The bundle comes from memory: source answers each
 * read with the SVG or with JSON from FILES. All openings share one renderer and one Assets, and
 * each takes and gives back its own reference to the prefab. What grows with the openings shows as
 * a second figure above the first.
 */
import '../../src/engine/components';
import { Assets } from '../../src/engine/assets/Assets';
import type { BundleSource } from '../../src/engine/assets/BundleSource';
import { PagePictureMaker } from '../../src/engine/assets/PagePictureMaker';
import { SceneRenderer } from '../../src/engine/draw/SceneRenderer';
import { font } from '../../src/engine/draw/text/Font';
import { observeClick } from '../../src/engine/input/clicks';
import { tween } from '../../src/engine/motion/tween/Tween';
import { tweens } from '../../src/engine/motion/tween/tweens';
import { WebGLRenderer } from '../../src/engine/pixi';
import type { Prefab } from '../../src/engine/prefab/Prefab';
import type { AssetKind, AssetRef, ComponentData, NodeData } from '../../src/engine/prefab/PrefabData';
import { director } from '../../src/engine/scene/Director';
import { screen } from '../../src/engine/scene/Screen';

/** What a page can't find out by itself: see inChromium. */
declare const usedMemory: () => Promise<number>;

const SIZE = { width: 75, height: 133 };
const OPENINGS = 500;
/** By then everything that is made once is there, compiled code included. */
const SETTLED = 250;

const asset = (kind: AssetKind, path: string): AssetRef => ({ $asset: kind, bundle: 'screen', path });
/**
 * Twenty rows share five pictures: rows 2, 7, 12 and 17 all ask for icon2.
 */
const picture = (index: number) => asset('picture', `icon${index % 5}`);
const box = (name: string, height: number, components: ComponentData[], children: NodeData[] = []): NodeData => ({
  name,
  width: 600,
  height,
  components,
  children,
});

const row = (index: number) =>
  box(
    `${index}`,
    90,
    [{ type: 'Sprite', picture: picture(index), gray: index % 2 === 0, mode: 'sliced' }, { type: 'Button' }],
    [box('name', 40, [{ type: 'Label', text: `第${index}行`, outlineWidth: 2 }])],
  );
const rows = Array.from({ length: 20 }, (_, index) => row(index));
/**
 * Twenty rows of 90 come to 1,800 units, three times the height of the view, so the list is longer
 * than its mask.
 */
const content = box('content', 0, [{ type: 'Layout', flow: 'column', resize: true }], rows);

/** One of each component that holds something outside of the scene. */
const root = box(
  'screen',
  1200,
  [{ type: 'ClipPlayer', clips: [asset('clip', 'open')], playOnLoad: true }],
  [
    box('text', 40, [{ type: 'RichText', text: '<b>一</b><color=#ff0000>二<u>三' }]),
    box('shapes', 40, [{ type: 'Graphics', shapes: [{ circle: [0, 0, 10], fill: 0xff0000 }] }]),
    box('figure', 100, [{ type: 'Skeleton', skeleton: asset('skeleton', 'figure'), animation: 'idle' }]),
    box('input', 60, [{ type: 'EditBox', text: 'name' }]),
    box('list', 600, [{ type: 'ScrollView' }], [box('view', 600, [{ type: 'Mask' }], [content])]),
  ],
);

/**
 * Keyed by kind alone, which is enough while the screen uses one prefab, one clip and one
 * skeleton. The clip's keys work out as scale 1 at 0 s and 0.8 at 0.2 s.
 */
const FILES: Partial<Record<AssetKind, object>> = {
  prefab: { root },
  clip: { tracks: [{ property: 'scale', keys: [0, 0.2].map(time => ({ time, value: 1 - time })) }] },
  skeleton: {
    bones: [{ name: 'root', parent: -1, x: 0, y: 0 }],
    slots: [{ name: 'body', bone: 0, x: 0, y: 0, width: 90, height: 90, picture: 'icon0' }],
    skins: {},
    rate: 10,
    clips: [{ frames: 5, bones: {} }],
    animations: { idle: 0 },
  },
};
const SVG = '<svg xmlns="http://www.w3.org/2000/svg" width="90" height="90"><circle cx="45" cy="45" r="40"/></svg>';

const source: BundleSource = {
  index: async () => ({ dependencies: [], assets: { screen: 'prefab' } }),
  // The path is ignored, so all icons have the same bytes under different paths. A kind that FILES
  // lacks would yield empty bytes, not an error.
  read: async (_bundle, _path, kind) =>
    new TextEncoder().encode(kind === 'picture' ? SVG : JSON.stringify(FILES[kind])),
};

async function startDrawing(): Promise<WebGLRenderer> {
  await font.load();
  const renderer = new WebGLRenderer();
  await renderer.init({ ...SIZE, canvas: document.createElement('canvas'), manageImports: false });
  screen.setWindow(SIZE.width, SIZE.height);
  const scene = new SceneRenderer(renderer);
  director.onPhase('draw', () => scene.draw());
  return renderer;
}

/** Loads, shows, moves, closes and releases the screen, as a player's tap on its button does. */
async function openAndClose(assets: Assets): Promise<void> {
  const prefab = (await (await assets.loadBundle('screen')).load('screen', 'prefab')) as Prefab;
  prefab.addRef();
  const node = director.scene.addChild(prefab.instantiate());
  observeClick(node, () => {});
  // One repetition lasts a second, but only 0.3 s pass before the node is destroyed, so the tween
  // is still under way then. Nothing here stops it; one that outlived its node would show in
  // running.
  tween(node).to(0.5, { scale: 1.1 }).to(0.5, { scale: 1 }).repeat().start();
  for (let frame = 0; frame < 3; frame++) director.step(0.1);
  // The node goes before the reference does, so that no living node uses assets which the release
  // may free.
  node.destroy();
  prefab.decRef();
  // This step draws the scene once without the screen, and lets work left for a next frame run
  // before anything is measured.
  director.step(0.1);
}

/** What is left after half of the openings, and after all. */
export async function run() {
  const renderer = await startDrawing();
  const assets = new Assets(source, new PagePictureMaker());
  // The filter passes over empty entries in the renderer's list. The sum in running joins tweens
  // and held assets, so a rise there does not tell which of the two grew.
  const measure = async () => ({
    memory: await usedMemory(),
    textures: renderer.texture.managedTextures.filter(texture => texture).length,
    running: tweens.count + assets.loadedBundles().flatMap(bundle => bundle.held()).length,
  });
  let before: Awaited<ReturnType<typeof measure>> | undefined;
  for (let opening = 1; opening <= OPENINGS; opening++) {
    await openAndClose(assets);
    if (opening === SETTLED) before = await measure();
  }
  // The assertion holds only while SETTLED lies between 1 and OPENINGS; otherwise before is never
  // set.
  return { before: before!, after: await measure() };
}
