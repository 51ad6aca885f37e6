/*
 * Paints the signs around the town: feature entries, notice bubbles, chat channel labels and
 * campaign icons. A picture's name can spell out the tone, sign and text itself, as in the
 * ui/entry and ui/notice rules, or it can be a fixed key whose look stands in a table. Both ways
 * end in the same painters, so a change to entry or bubble shows in all their pictures.
 */
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type ToneName, toneOf } from '../../palette';
import type { Painter, Rule, RuleSet } from '../../rules';
import { circle, path, rect, svg } from '../../svg';

/**
 * The inner circles shrink by 4 and 10 and move up by 2 and 4, which makes the disc look raised.
 * With radius 40 the dark rim is 2 wide at the top and 6 at the bottom.
 */
const disc = (x: number, y: number, radius: number, tone: string): string => {
  const { light, main, dark } = toneOf(tone);
  return (
    circle(x, y, radius, { fill: dark, line: color.ink, width: 3.5 }) +
    circle(x, y - 2, radius - 4, { fill: main }) +
    circle(x, y - 4, radius - 10, { fill: light, opacity: 0.55 })
  );
};

/** A way into a feature: its sign on a disc, and its name. */
const entry: Painter = async (tone, sign, name) =>
  svg(
    96,
    104,
    disc(48, 44, 40, tone) +
      (await icon(sign, 48, 41, 58, 2.5)) +
      (await letters(name, 48, 87, 23, { maxWidth: 88, lineWidth: 4 })),
  );

/**
 * The tail is drawn first so that the disc covers its top: it starts at y 62, while the disc
 * reaches down to 67.
 */
const bubble: Painter = async (tone, sign) =>
  svg(
    72,
    80,
    path('M26 62 36 77 46 62Z', { fill: toneOf(tone).dark, line: color.ink, width: 3.5 }) +
      disc(36, 35, 32, tone) +
      (await icon(sign, 36, 33, 42, 2)),
  );

/** The pictures that code chooses for a button. */
const entries: Record<string, [tone: ToneName, sign: string, name: string]> = {
  activity_coach: ['purple', 'man-teacher', '名帅来袭'],
  activity_coach2: ['blue', 'man-teacher', '名帅来袭'],
  activity_coach3: ['red', 'man-teacher', '名帅来袭'],
  activity_summer: ['blue', 'beach-with-umbrella', '夏日盛典'],
  activity_CNcharge: ['red', 'red-envelope', '新年累充'],
  activity_chongwu: ['orange', 'dog-face', '新年贺礼'],
  activity_valentine: ['pink', 'heart-with-ribbon', '浪漫之约'],
  activity_peaksummer: ['red', 'firecracker', '新春庆典'],
  activity_women: ['pink', 'tulip', '女神节'],
  activity_brazilpre: ['green', 'parrot', '桑巴心愿'],
  activity_justarpre: ['purple', 'glowing-star', '巨星心愿'],
  activity_bazhudrop: ['orange', 'lion', '霸主招募'],
  droprush: ['red', 'fire', '招募冲刺'],
  activity_leichong51: ['yellow', 'money-bag', '五一累充'],
  activity_voridudileichong: ['purple', 'bank', '巨星回馈'],
  activity_summerliangou: ['blue', 'ice-cream', '盛夏连环购'],
  activity_mingrentangzhuli: ['yellow', 'military-medal', '名人堂助力'],
  activity_wordqiuwang: ['red', 'crown', '全场明星'],
  activity_qiuduichongxin: ['green', 'star', '球队冲星'],
  activity_baqiangrongyao: ['blue', '1st-place-medal', '八强荣耀'],
  activity_gongfangduijue: ['orange', 'boxing-glove', '攻防对决'],
  activity_cqzx: ['purple', 'dizzy', '传奇之星'],
  activity_jinxuepifu: ['yellow', 'tornado', '热带风暴'],
  kfmatch: ['blue', 'stadium', '跨服联赛'],
  kfmatch2: ['purple', 'stadium', '跨服联赛'],
};

/**
 * The dialog rule lists the same four keys, so a new channel has to be added to both.
 */
const channels: Record<string, [tone: ToneName, name: string]> = {
  world: ['blue', '世界'],
  private: ['pink', '私聊'],
  system: ['orange', '系统'],
  unionteam: ['green', '俱乐部'],
};

const channel: Painter = async key => {
  // There is no fallback here; the rule's pattern is what keeps other keys out.
  const [tone, name] = channels[key];
  return svg(
    60,
    26,
    rect(1, 1, 58, 24, 8, { fill: toneOf(tone).dark }) +
      (await letters(name, 30, 13, 18, { maxWidth: 52, lineWidth: 0 })),
  );
};

/**
 * Type numbers wrap around the six signs: 0 and 6 both give wrapped-gift, and 7 gives
 * party-popper. A change in length therefore shifts the higher types.
 */
const CAMPAIGN_SIGNS = ['wrapped-gift', 'party-popper', 'loudspeaker', 'ticket', 'trophy', 'red-envelope'];

/**
 * The table of entries is turned into one rule per key, and its tuples are spread into entry, so
 * they must keep the order tone, sign, name. The closing $ stops activity_coach from matching
 * activity_coach2. In ui/entry names the sign may hold hyphens, and the last part takes whatever
 * follows, since \w would not match Chinese text.
 */
export const rules: RuleSet = {
  common: [
    [/^ui\/entry\/(\w+)\/([\w-]+)\/(.+)$/, entry],
    [/^ui\/notice\/(\w+)\/([\w-]+)$/, bubble],
    ...Object.entries(entries).map(
      ([key, look]): Rule => [RegExp(`^texture/func/sprite_${key}$`), () => entry(...look)],
    ),
    [
      /^texture\/func\/sprite_cp_type(\d+)$/,
      async type => svg(80, 80, await icon(CAMPAIGN_SIGNS[Number(type) % CAMPAIGN_SIGNS.length], 40, 40, 68, 3)),
    ],
    [/^texture\/icon\/sprite_kfmatch_bz$/, () => bubble('blue', 'clipboard')],
    [/^texture\/icon\/sprite_kfmatch_gz$/, () => bubble('blue', 'stadium')],
    [/^texture\/dialog\/sprite_dialog_(world|private|system|unionteam)$/, channel],
  ],
};
