/*
 * Paints the lineup editor: the pitch, player plates, warnings, cards, arrows, balls and button
 * grounds, along with coach skill pictures. Most drawings are fixed, while a few take a digit or
 * word from the picture's name. Formation pictures go to formationCard, and skill grounds to
 * cardGround, with their number raised by one and capped at 6, so 0 becomes 1 and 9 becomes 6.
 */
import { formationCard } from '../../formation';
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type Tone, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { pill } from '../../surfaces';
import { circle, path, rect, star, svg } from '../../svg';
import { cardGround } from '../cards';

/**
 * Shared by all the pitch markings; the goals spread it and add a fill.
 */
const CHALK = { line: '#ffffff', width: 5, opacity: 0.55 };

/** A whole pitch from above, for the highest screens. The goal lines lie just behind the editor's goalkeepers. */
function pitch(): string {
  // These bounds enclose the field only, 718 by 982 within a picture of 750 by 1670. The markings
  // derive from top and bottom, but the boxes, goals and centre circle have fixed x positions
  // around 375.
  const [top, bottom, left, right] = [296, 1278, 16, 734];
  const middle = (top + bottom) / 2;
  const stripe = (bottom - top) / 10;
  // Ten stripes of 98.2 cover the field, and starting four earlier carries the grass over the
  // whole picture, from y -96.8 to past 1670. The extra 1 in height overlaps the next stripe and
  // hides the seam.
  const grass = Array.from({ length: 20 }, (_, i) =>
    rect(0, top + (i - 4) * stripe, 750, stripe + 1, 0, { fill: i % 2 ? '#3fa954' : '#37994b' }),
  );
  // Draws one end, with way 1 reaching down from the top line and -1 up from the bottom one. The
  // penalty box runs from 296 to 446, or from 1278 to 1128. Signs are worked out inside the
  // braces, because a path cannot contain v--150. The goal needs its own test, since a rect's
  // height cannot be negative: it starts at y - 22 or at y.
  const end = (y: number, way: number) =>
    path(`M185 ${y}v${150 * way}h380v${-150 * way}M285 ${y}v${60 * way}h180v${-60 * way}`, CHALK) +
    path(`M310 ${y + 150 * way}q65 ${60 * way} 130 0`, CHALK) +
    rect(315, way > 0 ? y - 22 : y, 120, 22, 3, { ...CHALK, fill: '#ffffff55' });
  return svg(
    750,
    1670,
    grass.join('') +
      rect(left, top, right - left, bottom - top, 4, CHALK) +
      path(`M${left} ${middle}H${right}`, CHALK) +
      circle(375, middle, 92, CHALK) +
      end(top, 1) +
      end(bottom, -1),
  );
}

/** The plate of a player: dark, so that names in every quality's colour can be read, with a band in his side's colour. */
const plate = (ground: string, { main, dark }: Tone) =>
  svg(
    134,
    64,
    rect(2, 2, 130, 60, 13, { fill: dark, line: color.ink, width: 3.5 }) +
      path('M4 33V15Q4 4 15 4H119Q130 4 130 15V33Z', { fill: ground }) +
      rect(4, 32, 126, 3, 0, { fill: main }),
    [16, 16, 16, 16],
  );

/**
 * Digits 5 to 9 have no position, so their rule passes 错位 instead.
 */
const warning = async (word: string, tone: Tone) =>
  svg(
    64,
    32,
    rect(2, 2, 60, 28, 10, { fill: tone.main, line: color.ink, width: 3 }) +
      (await letters(word, 32, 16, 22, { lineWidth: 2.5, maxWidth: 54 })),
  );

const arrow = (d: string, tone: Tone) => svg(40, 44, path(d, { fill: tone.main, line: color.ink, width: 3.5 }));

const ball = async (isReady: boolean) =>
  svg(
    100,
    100,
    (await icon('soccer-ball', 50, 50, 88, 3)) + (isReady ? await icon('check-mark-button', 72, 72, 48, 3) : ''),
  );

/**
 * For sprite_copy the group captures nothing, so the default applies and gives a gray ×1; times2
 * gives a red ×2.
 */
const multiplier = async (times = '1') =>
  svg(
    90,
    90,
    path(star(45, 45, 42, 33, 12), { fill: times === '1' ? tones.gray.main : tones.red.main, line: color.ink }) +
      (await letters(`×${times}`, 45, 45, 38, { fill: '#fff2a8', lineWidth: 4 })),
  );

/**
 * The digit in sprite_wrong_line is the index, counted from 0.
 */
const POSITIONS = ['门将', '后卫', '后腰', '前腰', '前锋'];

export const rules: RuleSet = {
  embattle: [
    [/^sprite_pitch$/, pitch],
    [/^sprite_embattle_team_blue$/, () => plate('#0b1526', tones.blue)],
    [/^sprite_embattle_team_red$/, () => plate('#2a0c0f', tones.red)],
    [/^sprite_wrong_line(\d)$/, type => warning(POSITIONS[Number(type)] ?? '错位', tones.red)],
    [/^sprite_wrong_(left|right)$/, foot => warning(foot === 'left' ? '左脚' : '右脚', tones.orange)],
    [
      /^sprite_card_(yellow|red)$/,
      card => svg(28, 36, rect(3, 3, 22, 30, 4, { fill: tones[card as 'red'].main, line: color.ink, width: 3 })),
    ],
    [/^sprite_embattle_up$/, () => arrow('M20 4L36 23H27V40H13V23H4Z', tones.green)],
    [/^sprite_embattle_down$/, () => arrow('M20 40L36 21H27V4H13V21H4Z', tones.red)],
    [/^sprite_embattle_menu_start$/, () => ball(false)],
    [/^team\/sprite_ball_ready$/, () => ball(true)],
    [/^(?:sprite_btn_hide|team\/sprite_formation)$/, () => pill(tones.orange)],
    [/^sprite_btn_show$/, () => pill(tones.night)],
    [/^team\/sprite_finish$/, () => pill(tones.green)],
  ],
  buff: [
    [/^coachskill\/sprite_bg_(\d+)$/, ratio => cardGround(220, 380, `${Math.min(Number(ratio) + 1, 6)}`)],
    [/^coachskill\/sprite_(?:copy|times(\d+))$/, multiplier],
  ],
  formationcommon: [[/^formation\/sprite_embattle_(.*)$/, formationCard]],
};
