import { Picture } from '../../src/engine/assets/Picture';
import { SceneRenderer } from '../../src/engine/draw/SceneRenderer';
import { Sprite } from '../../src/engine/draw/sprite/Sprite';
import { font } from '../../src/engine/draw/text/Font';
import { Label } from '../../src/engine/draw/text/Label';
import {
  BitmapText,
  Container,
  ImageSource,
  Sprite as PixiSprite,
  TextStyle,
  Texture,
  WebGLRenderer,
} from '../../src/engine/pixi';
import { instantiate } from '../../src/engine/prefab/instantiate';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { director } from '../../src/engine/scene/Director';
import { Node } from '../../src/engine/scene/Node';
import { screen } from '../../src/engine/scene/Screen';
import { pause, typical } from './timing';

const GROUPS = 1500;
const SPRITES = 1000;
const LABELS = 500;
const CHANGED = 100;
const WARM_UP = 15;
const ROUNDS = 120;
/** Of one round. */
const FRAMES = 4;
/** Few pixels: software drawing would otherwise hide what the scene itself costs. */
const SIZE = { width: 75, height: 133 };

const SIBLINGS = 30;
const STEPS = 20_000;

type Pair = { ours: number; plain: number };
type Frame = (frame: number) => void;

/** All sprites move; with texts, a fifth of the labels change too. */
interface Scene {
  frame: Frame;
  frameWithTexts: Frame;
  canvas: HTMLCanvasElement;
}

async function startRenderer(): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer();
  await renderer.init({ ...SIZE, canvas: document.createElement('canvas'), manageImports: false });
  return renderer;
}

function discTexture(): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 64;
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#fff';
  context.arc(32, 32, 30, 0, 7);
  context.fill();
  return new Texture({ source: new ImageSource({ resource: canvas }) });
}

const placeX = (index: number, frame: number) => (index * 37 + frame) % 750;
const placeY = (index: number, frame: number) => (index * 91 + frame * 2) % 1334;
const numberOf = (index: number, frame: number) => String(1000 + ((index * 7 + frame) % 9000));

function withTexts(labels: { text: string }[], frame: Frame, { canvas }: WebGLRenderer): Scene {
  const frameWithTexts: Frame = at => {
    for (let i = 0; i < CHANGED; i++) labels[(at * CHANGED + i) % LABELS]!.text = numberOf(i, at);
    frame(at);
  };
  return { frame, frameWithTexts, canvas };
}

async function engineScene(texture: Texture): Promise<Scene> {
  const renderer = await startRenderer();
  const scene = new SceneRenderer(renderer);
  screen.setWindow(SIZE.width, SIZE.height);
  director.onPhase('draw', () => scene.draw());
  const picture = new Picture('bench', 'disc', 64, 64, texture);
  const world = director.scene.addChild(new Node('world'));
  const groups = Array.from({ length: GROUPS }, () => world.addChild(new Node('group')));
  const sprites = Array.from({ length: SPRITES }, (_, index) => {
    const node = groups[index]!.addChild(new Node('sprite'));
    node.setSize(64, 64);
    node.add(Sprite, { picture });
    return node;
  });
  const labels = Array.from({ length: LABELS }, (_, index) => {
    const node = groups[SPRITES + index]!.addChild(new Node('label'));
    node.setPosition(placeX(index, 0), placeY(index, 0));
    return node.add(Label, { text: numberOf(index, 0), fontSize: 24 });
  });
  const frame: Frame = frame => {
    for (let i = 0; i < SPRITES; i++) sprites[i]!.setPosition(placeX(i, frame), placeY(i, frame));
    director.step(1 / 60);
  };
  return withTexts(labels, frame, renderer);
}

async function pixiScene(texture: Texture): Promise<Scene> {
  const renderer = await startRenderer();
  const style = new TextStyle({ fontFamily: 'sans-serif', fontSize: 24, fill: 0xffffff });
  const world = new Container({ scale: 0.1 });
  const groups = Array.from({ length: GROUPS }, () => world.addChild(new Container()));
  const sprites = Array.from({ length: SPRITES }, (_, index) =>
    groups[index]!.addChild(new PixiSprite({ texture, anchor: 0.5 })),
  );
  const labels = Array.from({ length: LABELS }, (_, index) => {
    const label = new BitmapText({ text: numberOf(index, 0), style, anchor: 0.5 });
    label.position.set(placeX(index, 0), placeY(index, 0));
    return groups[SPRITES + index]!.addChild(label);
  });
  const frame: Frame = frame => {
    for (let i = 0; i < SPRITES; i++) sprites[i]!.position.set(placeX(i, frame), placeY(i, frame));
    renderer.render(world);
  };
  return withTexts(labels, frame, renderer);
}

/** Draws one frame and counts its bright pixels: nobody is fast by drawing less. */
function brightness({ frameWithTexts, canvas }: Scene): number {
  const copy = document.createElement('canvas');
  copy.width = canvas.width;
  copy.height = canvas.height;
  const context = copy.getContext('2d')!;
  frameWithTexts(0);
  context.drawImage(canvas, 0, 0);
  const { data } = context.getImageData(0, 0, copy.width, copy.height);
  return data.reduce((sum, value, at) => sum + (at % 4 === 0 && value > 100 ? 1 : 0), 0);
}

/**
 * Runs both in turns, so that whatever disturbs the machine disturbs both, and measures several frames at once: the page's
 * clock is a rough one. Answers the mean of the middle half of each.
 */
async function compare(ours: Frame, plain: Frame): Promise<Pair> {
  const times: Record<keyof Pair, number[]> = { ours: [], plain: [] };
  for (let round = 0; round < WARM_UP + ROUNDS; round++) {
    for (const [name, draw] of [
      ['ours', ours],
      ['plain', plain],
    ] as const) {
      const start = performance.now();
      for (let frame = 0; frame < FRAMES; frame++) draw(round * FRAMES + frame);
      if (round >= WARM_UP) times[name].push((performance.now() - start) / FRAMES);
      await pause();
    }
  }
  return { ours: typical(times.ours), plain: typical(times.plain) };
}

/** A screen as content declares them: panels with a background, icons and texts. */
function screenOf200(): NodeData {
  const row = (index: number): NodeData => ({
    name: `row${index}`,
    y: index * 40,
    width: 600,
    height: 40,
    components: [{ type: 'Sprite' }],
    children: [
      { name: 'icon', x: -250, width: 32, height: 32, components: [{ type: 'Sprite' }] },
      { name: 'name', x: -100, components: [{ type: 'Label', text: 'name', fontSize: 24 }] },
      { name: 'slot', x: 200, children: [{ name: 'mark', x: 5 }] },
    ],
  });
  return { name: 'screen', children: Array.from({ length: 39 }, (_, index) => row(index)) };
}

function countNodes(data: NodeData): number {
  return 1 + (data.children ?? []).reduce((sum, child) => sum + countNodes(child), 0);
}

function pixiScreen(data: NodeData, texture: Texture, style: TextStyle): Container {
  const kind = data.components?.[0]?.type;
  const view =
    kind === 'Sprite'
      ? new PixiSprite({ texture, anchor: 0.5 })
      : kind === 'Label'
        ? new BitmapText({ text: 'name', style, anchor: 0.5 })
        : new Container();
  view.position.set(data.x ?? 0, data.y ?? 0);
  if (!data.children) return view;
  const parent = kind ? new Container() : view;
  if (kind) parent.addChild(view);
  for (const child of data.children) parent.addChild(pixiScreen(child, texture, style));
  return parent;
}

async function compareMaking(texture: Texture): Promise<Pair> {
  const data = screenOf200();
  if (countNodes(data) !== 196) throw new Error(`The screen has ${countNodes(data)} nodes.`);
  const style = new TextStyle({ fontFamily: 'sans-serif', fontSize: 24 });
  const world = director.scene.addChild(new Node('made'));
  const plainWorld = new Container();
  const repeat = (work: () => void) => () => {
    for (let i = 0; i < 10; i++) work();
  };
  return compare(
    repeat(() => world.addChild(instantiate(data, new Map(), 'bench')).destroy()),
    repeat(() => plainWorld.addChild(pixiScreen(data, texture, style)).destroy({ children: true })),
  );
}

/** What it costs to give sorted siblings their places again, in milliseconds a step. */
function placingTime(): number {
  const world = new Node('world');
  for (let i = 0; i < SIBLINGS; i++) world.addChild(new Node());
  const sorted = [...world.children];
  const start = performance.now();
  for (let step = 0; step < STEPS; step++) for (let i = 0; i < SIBLINGS; i++) sorted[i]!.siblingIndex = i;
  return (performance.now() - start) / STEPS;
}

/** Milliseconds of each measured pair. */
export async function run() {
  await font.load();
  const texture = discTexture();
  const ours = await engineScene(texture);
  const plain = await pixiScene(texture);
  const ratio = brightness(ours) / brightness(plain);
  if (!(Math.abs(ratio - 1) < 0.05)) throw new Error(`The two pictures differ: ${ratio}`);
  const frame = await compare(ours.frameWithTexts, plain.frameWithTexts);
  return {
    frame,
    moving: await compare(ours.frame, plain.frame),
    making: await compareMaking(texture),
    placing: { ours: placingTime(), plain: frame.plain },
  };
}
