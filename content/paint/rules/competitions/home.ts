import { combinations } from '../../../catalogue/squad/combinations';
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type Tone, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { pill } from '../../surfaces';
import { ellipse, group, path, rays, rect, svg } from '../../svg';
import { chest } from '../../town/props';
import { itemPicture } from '../items';

const BOX_TONES = [tones.green, tones.blue, tones.purple, tones.yellow, tones.red];

const REGIONS: Record<string, [tone: Tone, icon: string]> = {
  asia: [tones.red, 'globe-showing-asia-australia'],
  africa: [tones.yellow, 'globe-showing-europe-africa'],
  americas: [tones.green, 'globe-showing-americas'],
  europe: [tones.blue, 'globe-showing-europe-africa'],
};

const FUNCTIONS: Record<string, string> = {
  league: 'trophy',
  market: 'handshake',
  jiaoyi: 'money-with-wings',
  arena: 'crossed-swords',
  formationgroup: 'clipboard',
  numberSkill: 'running-shirt',
  equip: 'running-shoe',
  runFast: 'person-running',
  teambattle: 'people-hugging',
  coach: 'megaphone',
  collect: 'framed-picture',
  skillvideo: 'film-projector',
  chuanqiqiyi: 'crown',
};

const large = async (name: string) => svg(260, 260, await icon(name, 130, 130, 236, 5));

const tinted = ({ light, main }: Tone, width: number, height: number) => {
  const sheet = (paint: object) => rect(2, 2, width - 4, height - 4, 20, paint);
  return sheet({ fill: color.cream }) + sheet({ fill: light, opacity: 0.6 }) + sheet({ line: main, width: 4 });
};

async function regionRow(region: string): Promise<string> {
  const [tone, globe] = REGIONS[region];
  return svg(690, 170, `${tinted(tone, 690, 170)}<g opacity=".16">${await icon(globe, 600, 85, 150)}</g>`);
}

const combinationOf = (id: string) => combinations[Number(id) - 1] ?? combinations[0];

async function combinationTag(id: string): Promise<string> {
  const { name, tone } = combinationOf(id);
  return svg(
    230,
    56,
    path('M3 3H227L207 28 227 53H3Z', { fill: tones[tone].main, line: color.ink }) + (await letters(name, 108, 28, 32)),
  );
}

/** The yard in which chests wait to be shot at. */
async function depot(): Promise<string> {
  const slats = Array.from({ length: 9 }, (_, i) => `M130 ${520 + i * 40}H620`).join('');
  const lawn = Array.from({ length: 7 }, (_, i) =>
    rect(0, 880 + i * 115, 750, 116, 0, { fill: i % 2 ? '#46b55c' : '#3fa954' }),
  );
  return svg(
    750,
    1670,
    rect(0, 0, 750, 900, 0, { fill: color.sky }) +
      path(rays(375, 700, 900, 12), { fill: color.white, opacity: 0.25 }) +
      rect(60, 440, 630, 450, 0, { fill: tones.cream.dark, line: color.ink, width: 6 }) +
      path('M30 450 110 370H640L720 450Z', { fill: tones.orange.main, line: color.ink, width: 6 }) +
      rect(130, 490, 490, 400, 8, { fill: '#9fb2bf', line: color.ink, width: 5 }) +
      path(slats, { line: '#7d94a3', width: 5 }) +
      (await letters('绿茵快递站', 375, 410, 52)) +
      lawn.join('') +
      path('M-5 880H755', { line: color.ink, width: 5 }) +
      group(
        'translate(0 836)',
        (await icon('deciduous-tree', 30, -20, 150, 4)) + (await icon('deciduous-tree', 724, -20, 150, 4)),
      ),
  );
}

/** An open fridge with three shelves, and a drawer below them. */
const fridge = () =>
  svg(
    710,
    1160,
    rect(4, 4, 702, 1152, 44, { fill: '#eef7fc', line: color.ink, width: 7 }) +
      rect(28, 140, 654, 560, 22, { fill: '#bfe9fb', line: '#7d94a3' }) +
      [0, 1, 2]
        .map(i => rect(34, 304 + i * 180, 642, 16, 6, { fill: color.white, line: '#7d94a3', width: 3 }))
        .join('') +
      rect(28, 770, 654, 360, 22, { fill: '#d6e9f5', line: '#7d94a3' }),
  );

export const rules: RuleSet = {
  common: [[/^texture\/res\/sprite_icon_active$/, () => itemPicture('fire')]],
  task: [[/^textures\/sprite_task_box([1-4])(?:_active)?$/, box => chest(BOX_TONES[Number(box) - 1])]],
  chest: [
    [/^textures\/sprite_icon_expressbox0([1-5])$/, grade => chest(BOX_TONES[Number(grade) - 1])],
    [/^textures\/sprite_depot$/, depot],
    [/^textures\/sprite_shadow$/, () => svg(120, 40, ellipse(60, 20, 58, 18, { fill: color.shade, opacity: 0.2 }))],
  ],
  hot: [
    [/^sprite_bg_(asia|africa|americas|europe)$/, regionRow],
    [/^sprite_btn_(light|dark)$/, look => pill(look === 'light' ? tones.green : tones.gray)],
  ],
  membergroup: [
    [/^bg_(\d+)$/, id => svg(640, 320, tinted(tones[combinationOf(id).tone], 640, 320))],
    [/^tag_(\d+)$/, combinationTag],
  ],
  funcopen: [[/^texture\/func_(\w+)$/, name => large(FUNCTIONS[name] ?? 'unlocked')]],
  tanlian: [[/^textures\/sprite_gift$/, () => large('wrapped-gift')]],
  cook: [[/^textures\/sprite_fridge$/, fridge]],
};
