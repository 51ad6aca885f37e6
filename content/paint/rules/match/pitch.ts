/*
 * Gathers what is seen on the pitch during a battle: ground, goal, ball, shadows, name plates,
 * status signs and players turned to stone. Larger subjects are passed straight to painters from
 * other modules, and the small ones are drawn here. `plate` and `status` are called once per rule
 * as the table is built and return the painter that later does the drawing.
 */
import { motifSheet } from '../../../effects/motifs';
import { icon } from '../../icon';
import { color, type ToneName, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { football } from '../../stadium/football';
import { goalFloor, goalSheet } from '../../stadium/goal';
import { matchGround } from '../../stadium/matchGround';
import { circle, ellipse, group, path, rect, svg } from '../../svg';

/** The plate over a shooter or a goalkeeper, pointing down at him. */
const plate =
  (tone: ToneName): Painter =>
  () =>
    svg(
      132,
      68,
      path('M18 4H114Q128 4 128 18V38Q128 52 114 52H78L66 64L54 52H18Q4 52 4 38V18Q4 4 18 4Z', {
        fill: tones[tone].dark,
        line: color.ink,
      }) + rect(10, 9, 112, 19, 9, { fill: tones[tone].main }),
    );

/**
 * The icon is awaited when the picture is asked for, not when the table is built.
 */
const status =
  (symbol: string): Painter =>
  async () =>
    svg(64, 64, circle(32, 32, 29, { fill: color.cream, line: color.ink }) + (await icon(symbol, 32, 32, 44)));

const STONE = '#a9adb5';
/**
 * Left and right arm for each pose, as path data that `statue` puts before the legs.
 */
const arms = ['M38 84L18 104M84 84L104 104', 'M38 84L12 62M84 84L110 62', 'M38 84L16 100M84 84L108 58'];

/** A player turned to stone, in one of three poses. */
const statue: Painter = number => {
  // Poses count from 1 and wrap round, so 1 takes the first pair of arms and 4 takes it again.
  const limbs = `${arms[(Number(number) - 1) % arms.length]}M50 112L44 140M72 112L80 140`;
  const stone = { fill: STONE, line: color.ink, width: 5 };
  // The limbs are stroked twice, ink at 22 and stone at 13, which leaves a rim of 4.5 on each
  // side. Body and head come later and cover the joints.
  return svg(
    122,
    156,
    path(limbs, { line: color.ink, width: 22 }) +
      path(limbs, { line: STONE, width: 13 }) +
      rect(40, 72, 42, 48, 10, stone) +
      path('M30 22L48 6L80 7L96 26L94 58L78 76H46L28 58Z', stone) +
      path('M56 38l12 8m0 -8l-12 8M78 38l10 8m0 -8l-10 8M64 62H80', { line: color.ink, width: 4 }) +
      path('M50 7L46 20L54 26L44 36M62 80L56 94L66 100L60 114', { line: '#6f747e', width: 3.5 }),
  );
};

/**
 * The football is drawn around its own origin, so it is shrunk and then moved to the middle of the
 * 64 square.
 */
export const rules: RuleSet = {
  battle: [
    [/^texture\/bg\/sprite_battle_bg(\w+)$/, matchGround],
    [/^texture\/door\/sprite_door_floor(\w+)$/, goalFloor],
    [/^sheet\/goal(\w+)$/, goalSheet],
    [/^sheet\/motifs$/, motifSheet],
    [/^texture\/ball\/mat$/, () => svg(64, 64, group('translate(32 32) scale(0.52)', football()))],
    [
      /^texture\/ball\/light$/,
      () => svg(64, 64, path('M57 20A28 28 0 1 1 10 50A34 34 0 0 0 57 20Z', { fill: '#10203a', opacity: 0.22 })),
    ],
    [/^texture\/shadow$/, () => svg(96, 32, ellipse(48, 16, 46, 14, { fill: '#0b2414', opacity: 0.3 }))],
    [/^texture\/hud\/sprite_info_left$/, plate('blue')],
    [/^texture\/hud\/sprite_info_right$/, plate('red')],
    [/^texture\/status\/status_blpq$/, status('adhesive-bandage')],
    [/^texture\/status\/status_chenmo$/, status('zipper-mouth-face')],
    [/^texture\/effect\/sprite_shitou(\d)$/, statue],
  ],
};
