/*
 * Paints the referee's calls and the banners that go with skills, each picked by matching a
 * picture's name against the patterns in `rules`. What a pattern captures is handed to its
 * painter: a call's name selects words, tone and gesture from the tables, a tone's name is
 * resolved by `toneOf`, and free text is lettered as it comes. `title` serves both the plain title
 * banners and the skill codes, which are first turned into words. Painters that letter text are
 * async because `letters` has to be awaited.
 */
import { hash } from '../../hash';
import { letters } from '../../lettering';
import { appealFrame, refereeCall, type Signal, shout } from '../../match/referee';
import { color, type Tone, type ToneName, toneOf, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { path, rect, star, svg } from '../../svg';

/**
 * Shared by `raises` and `points`, which differ in the right point alone; `wavesOff` sets both
 * points itself.
 */
const DOWN: Signal['left'] = [160, 350];
const raises = (holds?: string): Signal => ({ left: DOWN, right: [396, 126], holds });
const points = (holds?: string): Signal => ({ left: DOWN, right: [446, 236], holds });
const wavesOff: Signal = { left: [74, 276], right: [446, 276] };

/**
 * Keyed by the last part of the picture's name, so a key has to equal the requested name exactly.
 * The tone stays a name here and becomes colours in `referee`.
 */
const calls: Record<string, [text: string, tone: ToneName, signal: Signal]> = {
  var: ['视频回看', 'purple', raises('television')],
  yuewei: ['越位', 'orange', raises('triangular-flag')],
  renyiqiu: ['任意球', 'blue', raises()],
  jiaoqiu: ['角球', 'green', points('triangular-flag')],
  dianqiu: ['点球', 'red', points('soccer-ball')],
  huangpai: ['黄牌警告', 'yellow', raises('#ffd92e')],
  hongpai: ['红牌罚下', 'red', raises('#ec2f2f')],
  bufangui: ['没有犯规', 'green', wavesOff],
  shensushibai: ['申诉失败', 'gray', wavesOff],
  jinqiuwuxiao: ['进球无效', 'red', raises('cross-mark')],
  shiyacaipan: ['施压裁判', 'orange', raises('sweat-droplets')],
  ldzss: ['据理力争', 'purple', raises('red-question-mark')],
  quxiaopanfa: ['取消判罚', 'blue', wavesOff],
  weichipanfa: ['维持判罚', 'orange', raises('check-mark-button')],
};

const shouts: Record<string, string> = {
  attfangui: '进攻犯规！',
  deffangui: '防守犯规！',
  bieluanchui: '别乱吹！',
  eyzr: '恶意挑衅！',
};

/**
 * Looks in `calls` first and in `shouts` second; a name in neither still gets the shout 犯规！. So
 * `huangpai` gives a call in yellow, while `eyzr` gives a shout.
 */
const referee: Painter = name => {
  const call = calls[name];
  return call ? refereeCall(call[0], tones[call[1]], call[2]) : shout(shouts[name] ?? '犯规！');
};

/** A band of streaks between golden edges. No two lie alike, so that it flickers when it is flipped. */
function streaks({ light, main, dark }: Tone): string {
  // The starting heights run from 16 to 220.6 in steps of 6.2, which keeps them between the two
  // edges at 2 and 228.
  const lines = Array.from({ length: 34 }, (_, i) => {
    const seed = hash(`streak ${i * 7919}`);
    // Subtracting 150 lets some streaks begin outside the left side. The length, 160 to 459, comes
    // from higher bits of the seed, so that it does not simply follow the position.
    const [x, y, length] = [(seed % 800) - 150, 16 + i * 6.2, 160 + ((seed >>> 10) % 300)];
    const fill = [light, color.white, dark][i % 3]!;
    // A wedge with its tip at the left. For `i` = 3 it rises 5 and then drops 10, so its right end
    // reaches 5 above and 5 below the tip.
    return path(`M${x} ${y}l${length} -${2 + (i % 4)}v${4 + 2 * (i % 4)}Z`, { fill, opacity: 0.6 });
  });
  // Wider than the picture on both sides, so that the ink at its ends falls outside.
  const edge = (y: number) => rect(-10, y, 770, 10, 0, { fill: color.gold, line: color.ink, width: 3 });
  return svg(
    750,
    240,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${dark}"/><stop offset=".5" stop-color="${main}"/><stop offset="1" stop-color="${dark}"/></linearGradient>` +
      rect(0, 0, 750, 240, 0, { fill: 'url(#g)' }) +
      lines.join('') +
      edge(2) +
      edge(228),
  );
}

const title: Painter = async text =>
  svg(
    560,
    130,
    path('M40 26H552L520 112H8Z', { fill: tones.red.dark, line: color.ink, width: 6 }) +
      path('M48 36H538l-8 22H40Z', { fill: tones.red.main }) +
      path(star(44, 30, 26, 11, 4) + star(520, 104, 22, 9, 4), { fill: color.white, line: color.gold, width: 3 }) +
      (await letters(text, 280, 64, 96, { fill: '#ffe26b', maxWidth: 440 })),
  );

/**
 * A code that is not listed is titled 传奇降临 by the last rule.
 */
const linkSkills: Record<string, string> = {
  xzbw: '吸星波纹',
  fjlx: '飞箭流星',
  sdzs: '上帝之射',
  txfc: '天蝎飞铲',
  qsbf: '起势爆发',
  frzs: '飞人之盾',
};

/**
 * The hem from 73 to 207 fits just inside the body's outline, whose strokes of width 9 are centred
 * on 68 and 212. Moving one means moving the other.
 */
const shirt = ({ light, main, dark }: Tone): string =>
  svg(
    280,
    280,
    path('M100 24q40 30 80 0l60 24 32 70-48 22-12-24V258H68V116L56 140 8 118 40 48Z', {
      fill: main,
      line: color.ink,
      width: 9,
    }) +
      path('M100 26q40 44 80 0M18 104l44 20M262 104l-44 20', { line: color.white, width: 9 }) +
      rect(73, 230, 134, 23, 0, { fill: dark }) +
      path('M84 80v60', { line: light, width: 8 }),
  );

/** The referee's calls, and the banners and cut-ins of skills. */
export const rules: RuleSet = {
  battle: [
    [/^texture\/referee\/sprite_battle_referee_(\w+)$/, referee],
    [/^texture\/referee\/appeal_frame$/, () => appealFrame(tones.purple)],
    [/^texture\/banner\/streaks_(\w+)$/, tone => streaks(toneOf(tone))],
    [/^texture\/banner\/shirt_(\w+)$/, tone => shirt(toneOf(tone))],
    [/^texture\/banner\/title_(.+)$/, title],
    [/^texture\/banner\/word_(.+)$/, async text => svg(260, 80, await letters(text, 130, 40, 58, { maxWidth: 240 }))],
    [
      /^texture\/banner\/plate$/,
      () => svg(460, 176, path('M34 6H454L426 170H6Z', { fill: '#17241c', line: color.gold, width: 5, opacity: 0.85 })),
    ],
    [/^texture\/mrt\/sprite_skill_(\w+)$/, code => title(linkSkills[code] ?? '传奇降临')],
  ],
};
