/*
 * Measures the script time of a frame while a table of 10,000 cards flies past, and the same for
 * one of 100. Both tables stay in the scene for the whole run, but only one is active at a time.
 * They take turns over 20 rounds, each keeping its position, direction and times in its Flight.
 * The cards are filled with changing pictures, numbers and stars, so that new cells cost real
 * work.
 */
import { itemCard, table } from '../../content/kit';
import { Picture } from '../../src/engine/assets/Picture';
import '../../src/engine/components';
import { SceneRenderer } from '../../src/engine/draw/SceneRenderer';
import { Sprite } from '../../src/engine/draw/sprite/Sprite';
import { font } from '../../src/engine/draw/text/Font';
import { Label } from '../../src/engine/draw/text/Label';
import { ImageSource, Texture, WebGLRenderer } from '../../src/engine/pixi';
import { setPlatform } from '../../src/engine/platform/current';
import { PagePlatform } from '../../src/engine/platform/PagePlatform';
import { instantiate } from '../../src/engine/prefab/instantiate';
import { Prefab } from '../../src/engine/prefab/Prefab';
import { director } from '../../src/engine/scene/Director';
import type { Node } from '../../src/engine/scene/Node';
import { screen } from '../../src/engine/scene/Screen';
import { ScrollView } from '../../src/engine/widgets/ScrollView';
import { TableView3 } from '../../src/widgets/tables/TableView3';
import { pause, typical } from './timing';

const ROUNDS = 20;
/** Frames of one round. */
const FRAMES = 20;
/** Units a frame: faster than a finger flings. */
const SPEED = 150;
/** Few pixels: software drawing would otherwise hide what the script costs. */
const SIZE = { width: 75, height: 133 };

function disc(hue: number): Picture {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 100;
  const context = canvas.getContext('2d')!;
  context.fillStyle = `hsl(${hue} 80% 60%)`;
  // The end angle of 7 is more than a full turn of about 6.28, so the circle closes.
  context.arc(50, 50, 45, 0, 7);
  context.fill();
  return new Picture('bench', `disc${hue}`, 100, 100, new Texture({ source: new ImageSource({ resource: canvas }) }));
}

const frames = Array.from({ length: 6 }, (_, index) => disc(index * 60));
/**
 * The hues run 3, 10, 17 up to 346 and meet none of the frames' 0, 60 up to 300, so no two
 * pictures share a name.
 */
const icons = Array.from({ length: 50 }, (_, index) => disc(index * 7 + 3));

/** Each filling writes a new number of five digits, also where a short table shows the same cards again. */
let fillings = 0;

/** Cards of many kinds: every part that a factory sets is set. */
function fill(cell: Node, index: number): void {
  cell.find('sprite_bg')!.get(Sprite)!.picture = frames[index % frames.length]!;
  cell.find('sprite_card')!.get(Sprite)!.picture = icons[index % icons.length]!;
  // Runs from 10000 to 99999 and then starts again, so the text keeps its five digits.
  cell.find('label_num')!.get(Label)!.text = String(10_000 + (fillings++ % 90_000));
  cell.find('sprite_spice')!.active = index % 3 === 0;
  cell.find('sprite_trial')!.active = index % 5 === 0;
  cell.find('starGroup')!.active = index % 2 === 0;
  // Card 8 shows two stars, as 8 % 6 is 2 and only stars 0 and 1 are below it.
  for (const [star, node] of cell.find('starGroup')!.children.entries()) node.active = star < index % 6;
}

interface Flight {
  node: Node;
  scrollView: ScrollView;
  way: number;
  times: number[];
}

/**
 * With five cards a line and 140 units from line to line, 100 cards make 20 lines, about 2,800
 * units; 10,000 make a hundred times that.
 */
function openTable(count: number): Flight {
  const cell = new Prefab('bench', 'card', itemCard('card'), new Map());
  const data = table('list', { size: [750, 1334], cell: [120, 120], gap: [20, 20], perLine: 5 });
  const node = director.scene.addChild(instantiate(data, new Map(), 'bench'));
  node.setPosition(375, 667);
  node.get(TableView3)!.init(count, cell, fill);
  director.step(1 / 60);
  return { node, scrollView: node.get(ScrollView)!, way: SPEED, times: [] };
}

/** Some frames with this table alone on the screen. */
async function fly(flight: Flight): Promise<void> {
  const { node, scrollView, times } = flight;
  node.active = true;
  // Showing the table again has its cost in this step, which is not timed.
  director.step(1 / 60);
  for (let frame = 0; frame < FRAMES; frame++) {
    const { y } = scrollView.offset;
    // Turns round before the offset would leave its range: at 100 with a way of -150 the next
    // would be -50, so the table goes to 250 instead. The short table turns often, the long one
    // hardly.
    if (y + flight.way < 0 || y + flight.way > scrollView.maxOffset.y) flight.way = -flight.way;
    const start = performance.now();
    scrollView.scrollToOffset(0, y + flight.way);
    director.step(1 / 60);
    times.push(performance.now() - start);
    // The pause comes after the time is taken, so waiting for the browser does not count.
    if (frame % 4 === 0) await pause();
  }
  node.active = false;
}

/** Milliseconds of a frame for each length. */
export async function run(): Promise<{ long: number; short: number }> {
  setPlatform(new PagePlatform());
  await font.load();
  const renderer = new WebGLRenderer();
  await renderer.init({ ...SIZE, canvas: document.createElement('canvas'), manageImports: false });
  const scene = new SceneRenderer(renderer);
  screen.setWindow(SIZE.width, SIZE.height);
  director.onPhase('draw', () => scene.draw());
  const flights = [openTable(10_000), openTable(100)];
  for (const { node } of flights) node.active = false;
  for (let round = 0; round < ROUNDS; round++) for (const flight of flights) await fly(flight);
  // Of 400 times the first 100 are dropped as warming up; typical then averages the middle 150 of
  // the other 300.
  const [long, short] = flights.map(({ times }) => typical(times.slice(times.length / 4)));
  return { long: long!, short: short! };
}
