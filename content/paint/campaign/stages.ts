import { StageKind } from '../../../src/names/competitions/stages';
import { kitOf } from '../../catalogue/kits';
import { stageKind } from '../../catalogue/stages';
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, type Tone, tones } from '../palette';
import { scenes } from '../scenes';
import { circle, ellipse, group, outlined, path, rect, svg } from '../svg';

const KINDS: Record<StageKind, { name: string; tone: Tone; sign: string; scene: string }> = {
  [StageKind.attackDrill]: { name: '进攻训练', tone: tones.orange, sign: 'soccer-ball', scene: 'goal' },
  [StageKind.defenceDrill]: { name: '防守训练', tone: tones.blue, sign: 'gloves', scene: 'goal' },
  [StageKind.homeMatch]: { name: '主场比赛', tone: tones.green, sign: 'stadium', scene: 'stadium' },
  [StageKind.awayMatch]: { name: '客场决战', tone: tones.red, sign: 'trophy', scene: 'night' },
};

const BODY = 'M32 12 22 17 20 50V92Q50 98 80 92V50L78 17 68 12Q60 22 50 22T32 12Z';
const SLEEVES = 'M32 12 12 22 4 44 20 50H80L96 44 88 22 68 12Z';
const PATTERNS = [
  '',
  'M30 26V93H39V26ZM61 26V93H70V26Z',
  'M20 52H80V66H20Z',
  'M68 14 79 24 30 93 20 92V80Z',
  'M50 22Q60 22 68 12L78 17 80 92Q65 95 50 95Z',
];

/** The shirt of a kit. */
export function stageShirt(key: string): string {
  const { shirt, trim, pattern } = kitOf(key);
  const collar = path('M32 12Q40 22 50 22T68 12M6 41 20 46M94 41 80 46', { line: trim, width: 5 });
  const cloth = outlined(path(SLEEVES, { fill: shirt }) + path(BODY, { fill: shirt }), 3);
  return svg(100, 100, cloth + path(PATTERNS[pattern], { fill: trim, opacity: 0.85 }) + collar);
}

/** The plinth of a place on the page, with its number and the sign of its kind. */
export async function plinth(place: number): Promise<string> {
  const { tone, sign } = KINDS[stageKind(place)];
  return svg(
    160,
    80,
    ellipse(80, 46, 72, 30, { fill: tone.dark, line: color.ink }) +
      ellipse(80, 36, 68, 25, { fill: tone.main, line: tone.light, width: 3 }) +
      circle(24, 36, 20, { fill: color.cream, line: color.ink, width: 3 }) +
      (await letters(String(place), 24, 36, 28, { fill: color.ink, lineWidth: 0 })) +
      (await icon(sign, 136, 34, 40, 2.5)),
  );
}

export async function kindTag(kind: StageKind): Promise<string> {
  const { name, tone, sign } = KINDS[kind];
  const plate = rect(30, 12, 286, 62, 31, { fill: tone.main, line: color.ink });
  return svg(320, 86, plate + (await icon(sign, 44, 42, 74, 3)) + (await letters(name, 192, 42, 44, { lineWidth: 4 })));
}

/** The place of a kind of stage, moved up so that its ground shows above the sheet. */
export async function kindScene(kind: StageKind): Promise<string> {
  const { scene, sign } = KINDS[kind];
  const isDrill = scene === 'goal';
  const thing = isDrill ? await icon(sign, 375, kind === StageKind.attackDrill ? 650 : 570, 120, 4) : '';
  // The scene is moved up: the grass below it is as dark as its own.
  const dusk = scene === 'night' ? rect(0, 0, 750, 1670, 0, { fill: color.night, opacity: 0.35 }) : '';
  return svg(
    750,
    1670,
    rect(0, 0, 750, 1670, 0, { fill: color.pitch }) +
      dusk +
      group(`translate(0 ${isDrill ? -170 : -290})`, await scenes[scene]()) +
      thing,
  );
}

/** The strip on which called players arrive. */
export async function arrival(scene: string): Promise<string> {
  const lane =
    rect(-10, 380, 770, 150, 0, { fill: '#6f7b86', line: color.ink }) +
    path('M30 455h90m80 0h90m80 0h90m80 0h90m80 0h90', { line: color.white, width: 8 });
  const frame = rect(-10, 3, 770, 694, 0, { line: color.gold, width: 8 });
  return svg(750, 700, group('translate(0 -640)', await scenes[scene]()) + lane + frame);
}
