/*
 * Paints posts, their buffs, collectibles and card grounds. The name captured by a rule is looked
 * up in the catalogues, and the entry found gives the icon and, for a post, the tone. Unknown
 * names still get a picture, because both lookups have a fallback.
 */
import { BALL, collectibles } from '../../../catalogue/squad/collectibles';
import { invitePosts, posts } from '../../../catalogue/squad/posts';
import { icon } from '../../icon';
import { color, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { group, outlined, path, rect, star, svg } from '../../svg';
import { cardGround } from '../cards';

/**
 * The keys are the values that a post's raises field can take, so a new kind of yield needs a tone
 * here.
 */
const YIELD_TONES = { meals: tones.orange, pot: tones.blue, fans: tones.pink, tickets: tones.green };

/**
 * Ordinary posts are searched before invited ones and so win when a pic occurs in both. An unknown
 * pic gives the first post.
 */
const postOf = (pic: string) => [...posts, ...invitePosts].find(post => post.pic === pic) ?? posts[0]!;

const postTile: Painter = async pic => {
  const { light, main } = YIELD_TONES[postOf(pic).raises];
  return svg(
    110,
    110,
    rect(3, 3, 104, 104, 26, { fill: main, line: color.ink }) +
      rect(10, 10, 90, 86, 20, { fill: light }) +
      (await icon(postOf(pic).icon, 55, 54, 72, 3)),
  );
};

/**
 * Drawn on the 100 by 100 grid that treasure scales.
 */
const FLAME = 'M16 60Q10 34 30 22 30 34 38 34 38 14 60 6 56 20 64 24 74 12 92 10 84 26 84 42 84 70 64 86 28 100 16 60Z';

/** The ball flies in flames; the others stand before a star. */
async function treasure(pic: string, side: number): Promise<string> {
  // An unknown pic becomes the ball, and so gets the flames too.
  const thing = collectibles.find(one => one.pic === pic) ?? BALL;
  const drawn =
    thing === BALL
      ? outlined(path(FLAME, { fill: tones.orange.main }), 2) + (await icon(thing.icon, 46, 62, 54, 2))
      : path(star(50, 52, 48, 32), { fill: color.gold, opacity: 0.7 }) + (await icon(thing.icon, 50, 52, 68, 2));
  // Everything above is laid out for a side of 100, so a side of 300 only scales the group by 3.
  return svg(side, side, group(`scale(${side / 100})`, drawn));
}

/** Pictures of posts, collectibles and the handbook. */
export const rules: RuleSet = {
  common: [[/^texture\/res\/sprite_(collect_\w+)$/, pic => treasure(pic, 100)]],
  cangpin: [[/^texture\/collect\/(\w+)$/, pic => treasure(pic, 300)]],
  tujian: [[/^tuJian\/sprite_quality_(\d+)$/, quality => cardGround(164, 240, quality)]],
  appoint: [
    [/^textures\/sprite_appoint_(\w+)$/, postTile],
    [/^textures\/sprite_buff_(\w+)$/, async pic => svg(100, 100, await icon(postOf(pic).icon, 50, 50, 84, 3))],
    [/^textures\/sprite_gridBg_(\d+)$/, quality => cardGround(200, 270, quality)],
  ],
};
