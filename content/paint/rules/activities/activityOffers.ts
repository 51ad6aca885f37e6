import { featured } from '../../../catalogue/featured';
import { FIGURE, figure } from '../../figure';
import { letters } from '../../lettering';
import { lookOf } from '../../looks';
import { color, type Tone, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { ribbon } from '../../surfaces';
import { circle, path, rays, rect, svg } from '../../svg';
import { portrait } from '../people';
import { header } from '../screens';

const word = async (text: string, size: number, fill: string) =>
  svg(420, 100, await letters(text, 210, 50, size, { fill, maxWidth: 396 }));

const plate = ({ light, main }: Tone) =>
  svg(
    72,
    72,
    rect(2, 2, 68, 68, 16, { fill: color.cream }) +
      rect(2, 2, 68, 68, 16, { fill: light, opacity: 0.55 }) +
      rect(2, 2, 68, 68, 16, { line: main, width: 3 }),
    [24, 24, 24, 24],
  );

/** A burst of light in a frame, for a star to stand in. */
const stage = ({ light, dark }: Tone) =>
  svg(
    652,
    440,
    `<clipPath id="c">${rect(2, 2, 648, 436, 20, { fill: color.white })}</clipPath><g clip-path="url(#c)">` +
      rect(0, 0, 652, 440, 0, { fill: dark }) +
      path(rays(490, 220, 700, 16), { fill: light, opacity: 0.28 }) +
      circle(490, 220, 160, { fill: light, opacity: 0.4 }) +
      `</g>${rect(2, 2, 648, 436, 20, { line: color.ink })}`,
  );

const TIER_TITLES = [
  '首充豪礼',
  '6元送橙卡前锋',
  '再充有礼',
  '王牌前锋再升星',
  '三充巨献',
  '红卡核心加盟',
  '至尊回馈',
  '巨星更进一步',
];
const TIER_TONES: Record<string, Tone> = { 2: tones.orange, 3: tones.green, 4: tones.purple, 5: tones.pink };
const CELL_TONES: Record<string, Tone> = { 2: tones.yellow, 3: tones.green, 4: tones.pink, 5: tones.blue };
const WELFARE: Record<string, string> = {
  meiri: '每日福利',
  shouchong: '首充福利',
  xianshi: '限时礼包',
  liangou: '连购豪礼',
};
const PASSES: [Tone, string[]][] = [
  [tones.red, ['crossed-swords', 'shield', 'fire']],
  [tones.purple, ['trophy', 'sports-medal', 'chart-increasing']],
  [tones.green, ['high-voltage', 'cup-with-straw', 'running-shoe']],
];

/** What the windows of offers and passes change by the tier, the tab or the kind. */
export const rules: RuleSet = {
  'activity-firstcharge': [
    [/^sprite_firstcharge_bg([01])$/, n => stage(n === '1' ? tones.red : tones.purple)],
    [/^sprite_firstcharge_bg([2-5])$/, n => plate(TIER_TONES[n]!)],
    [/^sprite_firstcharge_bg_name(2?)$/, n => svg(320, 84, ribbon(320, 84, n ? tones.blue : tones.orange))],
    [
      /^sprite_firstcharge_role([2-4]?)$/,
      async n => svg(...FIGURE, await figure(lookOf(featured.firstCharge[Number(n) > 2 ? 1 : 0].pic))),
    ],
    [
      /^sprite_firstcharge_title([2-8]?)$/,
      n => {
        const index = Number(n || 1) - 1;
        return index % 2 ? word(TIER_TITLES[index]!, 48, color.white) : word(TIER_TITLES[index]!, 82, color.gold);
      },
    ],
  ],
  'activity-chongxing': [[/^sprite_role([1-3])$/, n => portrait(lookOf(featured.starUp[Number(n) - 1]!.pic), 'half')]],
  'activity-accumulatecharge': [[/^sprite_bg_item([2-5])$/, n => plate(CELL_TONES[n]!)]],
  'activity-dailygift': [[/^bg([12])$/, n => plate(n === '1' ? tones.pink : tones.blue)]],
  'activity-channelserver': [[/^common\/title_(\w+)$/, name => word(WELFARE[name] ?? '', 52, color.white)]],
  'activity-challengepass': [
    [/^bg([1-3])$/, n => header(PASSES[Number(n) - 1]![0], 652, 186, PASSES[Number(n) - 1]![1])],
  ],
};
