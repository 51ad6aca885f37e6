import { Picture } from '../../src/engine/assets/Picture';
import '../../src/engine/components';
import { MultBatch2D } from '../../src/engine/draw/batch/TextureSlots';
import { SceneRenderer } from '../../src/engine/draw/SceneRenderer';
import { Sprite } from '../../src/engine/draw/sprite/Sprite';
import { font } from '../../src/engine/draw/text/Font';
import { Label } from '../../src/engine/draw/text/Label';
import { ImageSource, Texture, WebGLRenderer } from '../../src/engine/pixi';
import { instantiate } from '../../src/engine/prefab/instantiate';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { director } from '../../src/engine/scene/Director';
import type { Node } from '../../src/engine/scene/Node';
import { screen } from '../../src/engine/scene/Screen';
import { pause, typical } from './timing';

const COLUMNS = 6;
const ROWS = 11;
const ROUNDS = 30;
/** Frames of one round. */
const FRAMES = 8;
const WHOLE = { width: 750, height: 1334 };
/** So few pixels that only the script counts. */
const SMALL = { width: 75, height: 133 };

type Pair = { ours: number; plain: number };

/** A round picture with a pattern of its own, so that a wrong texture is seen. */
function disc(name: string, index: number): Picture {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 100;
  const context = canvas.getContext('2d')!;
  context.fillStyle = `hsl(${index * 47} 80% 60%)`;
  context.arc(50, 50, 45, 0, 7);
  context.fill();
  context.fillStyle = '#0008';
  context.fillRect((index * 13) % 80, 20, 20, 60);
  const texture = new Texture({ source: new ImageSource({ resource: canvas }) });
  return new Picture('bench', `${name}${index}`, 100, 100, texture);
}

const pictures = (name: string, count: number) => Array.from({ length: count }, (_, index) => disc(name, index));
const frames = pictures('frame', 6);
const portraits = pictures('portrait', 40);
const badges = pictures('badge', 12);

const sprite = (name: string, x: number, y: number, size: number, mode: 'simple' | 'sliced' = 'simple'): NodeData => ({
  name,
  x,
  y,
  width: size,
  height: size,
  components: [{ type: 'Sprite', mode }],
});

const card: NodeData = {
  name: 'card',
  width: 120,
  height: 120,
  children: [
    sprite('frame', 0, 0, 118, 'sliced'),
    sprite('portrait', 0, 8, 90),
    sprite('badge', 35, 35, 40),
    { name: 'name', y: -45, components: [{ type: 'Label', text: '', fontSize: 22, outlineWidth: 2 }] },
  ],
};

/** Cards of all kinds: coloured, grey and half seen. */
function addCard(row: Node, index: number): void {
  const node = row.addChild(instantiate(card, new Map(), 'bench'));
  node.setPosition((index % COLUMNS) * 122 + 68, 0);
  node.opacity = index % 7 === 0 ? 120 : 255;
  node.find('frame')!.get(Sprite)!.picture = frames[index % frames.length]!;
  const portrait = node.find('portrait')!.get(Sprite)!;
  portrait.picture = portraits[index % portraits.length]!;
  portrait.gray = index % 5 === 0;
  const badge = node.find('badge')!.get(Sprite)!;
  badge.picture = badges[index % badges.length]!;
  if (index % 3 === 0) badge.color = '#ff8040';
  node.find('name')!.get(Label)!.text = `Lv.${index * 7}`;
}

function makeScreen(): Node {
  const world = director.scene.addChild(instantiate({ name: 'world' }, new Map(), 'bench'));
  for (let at = 0; at < ROWS; at++) {
    const mask: NodeData['components'] = at % 4 === 0 ? [{ type: 'Mask' }] : [];
    const data: NodeData = { name: 'row', width: 1400, height: 100, y: 65 + at * 120, components: mask };
    const row = world.addChild(instantiate(data, new Map(), 'bench'));
    for (let column = 0; column < COLUMNS; column++) addCard(row, at * COLUMNS + column);
  }
  return world;
}

/** One screen, drawn by our batcher or by the library's own. */
class Stage {
  private readonly world = makeScreen();

  constructor(private readonly renderer: WebGLRenderer) {
    const scene = new SceneRenderer(renderer);
    director.onPhase('draw', () => scene.draw());
  }

  setSize({ width, height }: typeof WHOLE): void {
    this.renderer.resize(width, height);
    screen.setWindow(width, height);
  }

  use(batcher: keyof Pair): void {
    MultBatch2D.enable = batcher === 'ours';
    this.drawAnew();
  }

  /** A frame with all batches made anew. */
  drawAnew(): void {
    this.world.view.restructure();
    this.draw();
  }

  /** Two neighbours change their badges: the batch stays as it is. */
  swapBadges(): void {
    const [one, other] = this.world.children[1]!.children.map(card => card.find('badge')!.get(Sprite)!);
    [one!.picture, other!.picture] = [other!.picture, one!.picture];
  }

  /** Reading its pixels waits until a frame is drawn to its end. */
  draw({ width, height } = { width: 1, height: 1 }): Uint8Array {
    director.step(1 / 60);
    const pixels = new Uint8Array(width * height * 4);
    const { gl } = this.renderer;
    gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    return pixels;
  }
}

/** Throws when the two batchers draw different pictures, or nothing. */
function checkPictures(stage: Stage): void {
  const [ours, plain] = (['ours', 'plain'] as const).map(batcher => {
    stage.use(batcher);
    stage.swapBadges();
    const pixels = stage.draw(WHOLE);
    stage.swapBadges();
    return pixels;
  });
  const differing = ours!.filter((value, at) => value !== plain![at]).length;
  const bright = ours!.filter(value => value > 100).length;
  if (differing > 0 || bright < ours!.length / 4) throw new Error(`${differing} values differ, ${bright} are bright.`);
}

/** Milliseconds of a frame. Both take turns, so that whatever disturbs the machine disturbs both. */
async function compare(stage: Stage): Promise<Pair> {
  const times: Record<keyof Pair, number[]> = { ours: [], plain: [] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const batcher of ['ours', 'plain'] as const) {
      stage.use(batcher);
      for (let frame = 0; frame < FRAMES; frame++) {
        const start = performance.now();
        stage.drawAnew();
        times[batcher].push(performance.now() - start);
      }
      await pause();
    }
  }
  return { ours: typical(times.ours), plain: typical(times.plain) };
}

export async function run(): Promise<{ whole: Pair; small: Pair }> {
  await font.load();
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas: document.createElement('canvas'), antialias: true, manageImports: false });
  const stage = new Stage(renderer);
  stage.setSize(WHOLE);
  checkPictures(stage);
  const whole = await compare(stage);
  stage.setSize(SMALL);
  return { whole, small: await compare(stage) };
}
