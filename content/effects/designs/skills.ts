/*
 * Builds a table from effect name to named clips, each a scene of some seconds filled with layers
 * of motifs. The small helpers fix the looks that several effects share, and `keeperAs` and
 * `charge` make whole sets of clips from a creature and a colour. Everything is put together once,
 * when the module loads; later only the motion functions inside the layers are called. These get
 * time as a share from 0 to 1, so a longer scene slows its layers down instead of leaving a gap at
 * the end. The effects' test wants an entry for each effect, with a list of motifs that no other
 * has.
 */
import { Effect, EffectAnim } from '../../../src/names/match/Effect';
import { hue } from '../hues';
import { burst, flicker, moving, orbit, pop, steady, stream, travel, wave } from '../layers';
import type { Motif } from '../motifs';
import { type Design, type Layer, scene } from '../scene';

/**
 * A pair in pixels from the player's feet: x grows to the right and y upwards, which is why the
 * `fall` of a burst is subtracted from y. The type has to be written out for constants such as the
 * one below, since TypeScript would take a bare `[0, 60]` for a list of any length, and the layers
 * accept only pairs.
 */
type Place = [x: number, y: number];

// Effects stand at a player's feet and look to the right, unless their flows lift or mirror them.
const CHEST: Place = [0, 60];

/**
 * A circle on the grass seen at a slant: the height is 0.36 of the width, so the usual 200 gives a
 * ring of 200 by 72, and 300 gives 108. It has no place of its own and so lies round the feet. As
 * a wave it starts at 0.15 of its size and is at about 0.89 halfway through the scene, which is
 * when it begins to fade. Callers set the width alone, so that all these rings keep the same
 * slant.
 */
const onGround = (tint: string, width = 200): Layer => wave('ring', [width, width * 0.36], { tint });
/**
 * Spreads far to the sides and hardly upwards, 110 against 24, so that it hugs the ground. Chance
 * makes each cloud go between 0.65 and about 1.05 of that way, the same on every run, so the
 * widest end near 115 pixels out. They shrink to 0.55 as they go: 50 becomes 27.5. The result is a
 * list with one layer for each cloud, so a higher count means more layers to draw.
 */
const dust = (size = 50, count = 7): Layer[] => burst('smoke', size, count, [110, 24], { tint: hue.dust, at: [0, 12] });
/**
 * Hides a change of shape: eight large clouds open round the chest, a little higher than wide. It
 * has no `during`, so it stretches over the whole scene. In the keeper's first clip of 0.3 seconds
 * the clouds are at full strength from 0.125 to 0.75 of the time, and by then the creature behind
 * them has grown from 0.4 to 0.85 of its size. A longer scene would also make the cloud linger.
 */
const puff = (tint: string): Layer[] => burst('smoke', 84, 8, [52, 62], { tint, at: CHEST });
/**
 * For effects with a single clip, which is then called `idle`. An effect whose only clip has
 * another name, such as `idle1` or `skill1`, has to write out its record instead. Layers may come
 * singly or in lists, because `burst`, `stream` and `orbit` return lists while `pop` and `wave`
 * return one; both are handed on to `scene` in the given order. A `during` counts in shares of
 * these seconds: 0.35 in a scene of 1.1 seconds is about 0.39 seconds after the start.
 */
const once = (seconds: number, ...layers: (Layer | Layer[])[]): Design => ({ idle: scene(seconds, ...layers) });

/** A keeper who has turned into a creature: he comes, waits, hurls the ball, is beaten, or holds it. */
function keeperAs(creature: Motif, tint: string, around: Motif): Design {
  // The creature at its usual size and place, with a motion added on top: a `y` of -24 lowers it
  // from 84 to 60. The waiting clip needs `steady` and therefore repeats 190 and `[0, 84]`; change
  // them together, or the creature jumps between clips. The motions also join up: the first ends
  // at scale 1, where waiting begins. `Math.min(1, time * 2)` finishes a move in half the clip, so
  // the beaten keeper reaches 70 degrees at 0.5 and stays down, while the throw has swung to both
  // sides and is upright again by then.
  const body = (at: Parameters<typeof moving>[3]) => moving(creature, 190, { at: [0, 84] }, at);
  return {
    idle1: scene(
      0.3,
      body(time => ({ scale: 0.4 + 0.6 * time })),
      puff(tint),
    ),
    idle2: scene(
      0.9,
      steady('glow', 250, { tint, at: [0, 80], alpha: 0.6 }),
      steady(creature, 190, { at: [0, 84], throb: 0.04, bob: 8 }),
      orbit(around, 44, 4, [104, 64], { at: [0, 86] }),
    ),
    idle3: scene(
      1.3,
      body(time => ({ angle: 22 * Math.sin(Math.min(1, time * 2) * 2 * Math.PI) })),
      travel('ball', 32, [900, 260], { at: [50, 110], spin: -4, during: [0.3, 1] }),
    ),
    idle4: scene(
      0.8,
      body(time => ({ angle: 70 * Math.min(1, time * 2), y: -24 * Math.min(1, time * 2) })),
      burst('star', 30, 5, 90, { tint: hue.gold, at: [0, 110] }),
    ),
    idle5: scene(
      0.5,
      body(time => ({ tall: 1 - 0.14 * Math.sin(time * Math.PI) })),
      steady('ball', 34, { at: [56, 74] }),
      wave('impact', 110, { tint, at: [56, 74] }),
    ),
  };
}

/** A beast that comes up round a runner, charges with him, and goes. */
function charge(beast: Motif, tint: string, x: number): Design {
  // Shared by the three clips, so that the beast keeps its place and direction from one to the
  // next. Animal icons look to the left and effects to the right, hence `mirrored`. `x` moves the
  // whole effect along the run: 0 puts the bison at 20, and 80 puts the rhino at 100. Without `as
  // Place` the pair would widen to a plain list of numbers, which the layers refuse.
  const look = { at: [x + 20, 66] as Place, mirrored: true };
  // The run, `idle1`, leaves out `during`, so its smoke does not fade in and out with the clip:
  // each cloud is as far on its way at the end as at the start, and the clip can repeat without a
  // jump. `idle2` grows the beast from 72 to 180 pixels in 0.15 seconds. In `idle3` it goes 90
  // further, from `x + 20` to `x + 110`, and the impact waits at `x + 100`, close to where it
  // ends. For the rhino that is from 100 to 190, with the impact at 180. Keep these offsets in
  // step when changing the way.
  return {
    idle1: scene(
      0.4,
      steady('streak', [300, 130], { tint, at: [x - 60, 60] }),
      stream('smoke', 50, 5, [-150, 30], { tint: hue.dust, at: [x - 40, 0] }),
      steady(beast, 180, { ...look, bob: 12 }),
    ),
    idle2: scene(
      0.15,
      moving(beast, 180, look, time => ({ scale: 0.4 + 0.6 * time })),
    ),
    idle3: scene(0.5, travel(beast, 180, [90, 0], look), wave('impact', 190, { tint, at: [x + 100, 60] })),
  };
}

/**
 * For the clips in which the dinosaur turns or falls, since `steady` sets only scale and height.
 * The clips that do use `steady` repeat 200 and `[0, 92]`, so all must change together. Motions
 * add to that place: `skill_wxwb4` tips it over to 80 degrees and 40 lower, and `skill_wxwb3`
 * holds just that pose, at a height of 52. If one of the two changes without the other, the beast
 * jerks between falling and lying.
 */
const dinosaur = (at: Parameters<typeof moving>[3]) => moving('dinosaur', 200, { at: [0, 92], mirrored: true }, at);

/** What players' own skills show. */
export const skills: Record<string, Design> = {
  [Effect.effect_biaoqing]: {
    guilian: scene(0.45, pop('grimace', 64, { at: [0, 26] })),
    renzhen: scene(0.45, pop('resolve', 64, { at: [0, 26] })),
  },

  // Goalkeepers
  [Effect.keeper_adddef]: once(
    1.1,
    [0, 1, 2, 3, 4, 5].map(i =>
      pop('wall', 62, { at: [-62 - (i % 2) * 34, 22 + Math.floor(i / 2) * 42 - (i % 2) * 14], during: [i * 0.06, 1] }),
    ),
    pop('dome', 200, { tint: hue.ice, at: [0, 70] }),
    pop('shield', 84, { at: [-78, 76], during: [0.35, 1] }),
  ),
  [Effect.skill_empj]: {
    idle1: scene(
      0.4,
      stream('wisp', 44, 5, [0, 60], { tint: hue.dark, at: CHEST, spread: [30, 10] }),
      steady('ghost', 96, { at: [0, 70], bob: 8, tint: hue.violet }),
    ),
  },
  [Effect.skill_xjfj]: keeperAs('octopus', hue.violet, 'glove'),
  [Effect.skill_xjfj_sd]: keeperAs('snowman', hue.ice, 'snowflake'),
  [Effect.skill_voridudi]: once(
    1.6,
    steady('dancer', 170, { at: [0, 80], bob: 10, mirrored: true }),
    stream('heart', 34, 6, [190, 30], { at: [30, 110], spread: [0, 30], endScale: 1.3 }),
    burst('smoke', 80, 7, 56, { tint: hue.pink, at: CHEST, during: [0, 0.3] }),
  ),
  [Effect.skill_lsshs_fjms]: {
    idle1: scene(
      1.2,
      pop('pillar', [150, 300], { tint: hue.gold, at: [0, 140] }),
      pop('glove', 170, { at: [70, 110], tint: hue.gold, during: [0.15, 1] }),
      burst('spark', 30, 8, 130, { at: [60, 100], during: [0.2, 1] }),
    ),
    idle2: scene(
      0.9,
      onGround(hue.gold),
      stream('spark', 30, 7, [0, 150], { tint: hue.gold, spread: [50, 0], during: [0, 1] }),
    ),
  },
  [Effect.skill_bfgr]: {
    [EffectAnim.bfgr_back]: scene(
      3.3,
      pop('rune', [330, 120], { tint: hue.ice }),
      pop('rays', 420, { tint: hue.ice, at: [0, 90], spin: 0.5 }),
    ),
    [EffectAnim.bfgr_front]: scene(
      3.3,
      [0, 1, 2, 3, 4].map(i =>
        pop('shard', [56, 130 + 26 * (i % 3)], {
          tint: hue.ice,
          at: [70 + i * 14, 120 - i * 36],
          during: [0.2 + i * 0.07, 1],
        }),
      ),
      stream('snowflake', 34, 12, [60, -260], {
        at: [20, 260],
        spread: [130, 0],
        spin: 1,
        endScale: 0.8,
        during: [0, 1],
      }),
    ),
  },

  // Defenders
  [Effect.skill_fsbq]: once(0.3, puff(hue.white), burst('leaf', 30, 4, 90, { at: CHEST, spin: 1 })),
  [Effect.skill_mzz]: {
    idle1: scene(
      0.7,
      pop('fist', 150, { during: [0, 0.7] }),
      wave('impact', 220, { tint: hue.gold, during: [0.1, 0.7] }),
      burst('star', 40, 6, 140, { tint: hue.gold, spin: 1, during: [0.15, 1] }),
    ),
    idle2: scene(
      0.9,
      steady('ring', [110, 40], { tint: hue.pale, at: [-78, 80], alpha: 0.7 }),
      orbit('star', 40, 4, [52, 18], { tint: hue.gold, at: [-78, 80] }),
    ),
  },
  [Effect.skill_xfdtt]: once(
    1,
    stream('drop', 20, 3, [0, -44], { spread: [34, 0], endScale: 0.8 }),
    steady('bandage', 50, { at: [18, 6], throb: 0.08 }),
  ),
  [Effect.skill_gs]: once(
    0.6,
    wave('crack', [130, 50]),
    pop('shard', [44, 110], { tint: hue.dust, at: [0, 46] }),
    [-30, 30].map(x => pop('shard', [30, 66], { tint: hue.stone, at: [x, 24], angle: -x * 0.7 })),
  ),
  [Effect.skill_sys]: once(
    1.4,
    pop('eye', 110, { at: [0, 100] }),
    [0, 0.2, 0.4].map(from =>
      travel('ring', [40, 100], [100, 0], { tint: hue.pink, at: [10, 100], during: [from, from + 0.5] }),
    ),
    burst('heart', 30, 5, 60, { at: [100, 110], during: [0.5, 1] }),
  ),
  [Effect.skill_ttzd]: once(
    1.2,
    pop('slash', [120, 170], { at: [40, 70], angle: 30, during: [0, 0.3] }),
    dust(),
    travel('streak', [260, 44], [120, 620], { tint: hue.gold, at: [30, -20], angle: 79, during: [0.08, 0.7] }),
    travel('ball', 34, [120, 620], { at: [50, 80], spin: 3, during: [0.08, 0.7] }),
    pop('spark', 70, { at: [170, 560], during: [0.65, 1], spin: 0.5 }),
  ),

  // Midfielders
  [Effect.skill_asyq]: once(
    0.5,
    wave('hole', [110, 170], { at: [0, 36] }),
    wave('swirl', 170, { tint: hue.violet, at: [0, 36], spin: 1 }),
    burst('wisp', 36, 6, 90, { tint: hue.dark, at: [0, 36] }),
  ),
  [Effect.skill_chgr]: once(
    1,
    pop('rainbow', [250, 190], { at: [70, 110] }),
    stream('spark', 30, 7, [40, -110], { at: [70, 170], spread: [110, 10], during: [0, 1] }),
  ),
  [Effect.skill_qjj]: {
    idle: scene(
      0.5,
      stream('dome', 20, 4, [-80, 10], { tint: hue.green, spread: [0, 14] }),
      steady('drink', 56, { spin: -1 }),
    ),
    idle1: scene(
      0.7,
      pop('drink', 70, { at: [0, 70], angle: 30 }),
      burst('dome', 26, 7, 80, { tint: hue.green, at: [0, 30] }),
    ),
    idle2: scene(
      1,
      pop('pillar', [120, 220], { tint: hue.green, at: [0, 104] }),
      stream('chevron', 34, 5, [0, 150], { tint: hue.green, angle: 90, spread: [44, 0], during: [0, 1] }),
    ),
  },
  [Effect.skill_bsmc]: {
    idle1: scene(
      0.8,
      pop('rune', [170, 62], { tint: hue.pink }),
      orbit('blossom', 34, 5, [64, 24], { at: CHEST, during: [0, 1] }),
    ),
    idle2: scene(
      1,
      pop('dome', 190, { tint: hue.pink, at: [0, 70] }),
      burst('blossom', 36, 9, 120, { at: [0, 90], spin: 1, fall: 70 }),
    ),
    idle3: scene(
      0.5,
      steady('glow', 120, { tint: hue.pink, at: CHEST }),
      orbit('blossom', 26, 4, [42, 42], { at: CHEST }),
      steady('heart', 52, { at: CHEST, throb: 0.12 }),
    ),
  },
  [Effect.skill_hxhjc]: once(
    0.4,
    steady('tornado', [130, 120], { at: [0, 10], alpha: 0.85, throb: 0.1 }),
    steady('wing', 96, { at: [-48, 100], throb: 0.2 }),
    orbit('feather', 34, 3, [70, 24], { at: CHEST }),
  ),
  [Effect.skill_htezw]: {
    [EffectAnim.htezw_jump_front]: scene(0.4, burst('notes', 40, 4, 90, { at: CHEST })),
    [EffectAnim.htezw_jump_back]: scene(0.4, onGround(hue.violet), wave('rays', 240, { tint: hue.pink, at: CHEST })),
    [EffectAnim.htezw_dance]: scene(
      1,
      [hue.cyan, hue.pink].map((tint, i) =>
        flicker('pillar', [110, 230], 2, {
          tint,
          at: [i * 70 - 35, 100],
          angle: 165 + i * 30,
          alpha: 0.7,
          shift: i / 2,
        }),
      ),
      steady('mirrorBall', 64, { at: [0, 214] }),
      stream('notes', 34, 4, [30, 110], { at: CHEST, spread: [70, 0] }),
    ),
  },

  // Forwards
  [Effect.skill_mrcf]: charge('bison', hue.red, 0),
  [Effect.skill_mrcf2]: charge('rhino', hue.gold, 80),
  [Effect.skill_wxwb]: {
    skill_wxwb1: scene(
      0.4,
      stream('smoke', 50, 5, [-140, 24], { tint: hue.dust, at: [-30, 10] }),
      steady('dinosaur', 200, { at: [0, 92], mirrored: true, bob: 14 }),
    ),
    skill_wxwb2: scene(
      0.6,
      dinosaur(time => ({ angle: 20 * Math.sin(time * 2 * Math.PI) })),
      stream('flame', 60, 6, [170, -40], { at: [70, 140], angle: 90, endScale: 1.6, during: [0.3, 1] }),
    ),
    skill_wxwb3: scene(
      0.9,
      dinosaur(() => ({ angle: 80, y: -40 })),
      orbit('star', 30, 3, [40, 14], { tint: hue.gold, at: [-70, 110] }),
    ),
    skill_wxwb4: scene(
      0.4,
      dinosaur(time => ({ angle: 80 * time, y: -40 * time })),
      dust(),
    ),
    skill_wxwb5: scene(
      0.7,
      steady('rays', 320, { tint: hue.gold, at: [0, 100], spin: 0.1 }),
      steady('dinosaur', 200, { at: [0, 92], mirrored: true, bob: 30 }),
    ),
  },
  [Effect.skill_ldjds]: {
    [EffectAnim.ldjds_run]: scene(
      0.4,
      stream('flame', 56, 7, [0, 130], { at: [0, 16], spread: [44, 0], alpha: 0.8 }),
      flicker('arc', [150, 70], 3, { tint: hue.pale, at: CHEST, angle: 60 }),
    ),
    [EffectAnim.ldjds_strike]: scene(
      0.7,
      onGround(hue.red, 300),
      flicker('bolt', [130, 420], 3, { tint: hue.gold, at: [0, 220], during: [0, 0.6] }),
      burst('flame', 56, 8, [130, 70], { at: [0, 40], during: [0.25, 1] }),
    ),
  },
  [Effect.skin_clsq]: once(
    1.4,
    pop('rune', [220, 80], { tint: hue.cyan }),
    orbit('sword', 62, 6, [96, 34], { at: [0, 76], angle: 45, during: [0, 1] }),
  ),

  // The combination that breaks the ground and turns markers to stone
  [Effect.skill_xjttfj_lf]: {
    skill1: scene(
      1,
      stream('flame', 96, 9, [0, 170], { at: [0, -30], spread: [56, 0], during: [0, 1] }),
      wave('impact', 240, { tint: hue.orange, during: [0, 0.4] }),
    ),
  },
  [Effect.skill_xjttfj_lf2]: {
    idle: scene(
      0.5,
      stream('flame', 60, 6, [-150, 30], { angle: 70, spread: [0, 12] }),
      steady('rock', 62, { spin: -1, tint: hue.orange }),
    ),
    skill2: scene(
      0.8,
      moving('crack', [320, 130], {}, time => ({ scale: Math.min(1, time * 5) })),
      burst('rock', 34, 7, [150, 90], { at: [0, 40], fall: 70, spin: 1 }),
    ),
  },
  [Effect.skill_xjttfj_nd]: once(
    1.6,
    pop('snake', 110, { at: [-20, 80], mirrored: true }),
    travel('streak', [200, 80], [90, 0], { tint: hue.stone, at: [60, 80], mirrored: true, during: [0.2, 0.7] }),
    burst('shard', [14, 26], 8, [70, 50], { tint: hue.stone, at: [130, 70], spin: 1, during: [0.42, 0.9] }),
  ),

  // Partners from the hall of fame
  [Effect.link_bianshen]: {
    idle1: scene(
      0.6,
      pop('pillar', [150, 320], { tint: hue.gold, at: [0, 150] }),
      puff(hue.pale),
      moving('card', 130, { at: [0, 90] }, time => ({ wide: Math.cos(time * 3 * Math.PI), alpha: 3 - 3.4 * time })),
    ),
    idle2: scene(0.45, puff(hue.pale), burst('card', 34, 5, 110, { at: CHEST, spin: 1 })),
  },
  [Effect.link_xwz]: once(
    0.4,
    steady('streak', [190, 70], { tint: hue.violet, at: [-70, 0] }),
    stream('ring', [24, 80], 3, [-130, 0], { endScale: 1.5 }),
    steady('fist', 92, { throb: 0.08 }),
  ),
  [Effect.link_xzbw]: once(
    0.4,
    orbit('rock', 26, 4, [70, 20], { at: [0, 30] }),
    steady('tornado', [140, 180], { at: [0, 76], throb: 0.08 }),
    orbit('leaf', 32, 3, [80, 24], { at: [0, 120] }),
  ),
  [Effect.link_sdzs]: {
    idle1: scene(
      0.9,
      flicker('bolt', [110, 330], 4, { tint: hue.ice, at: [0, 150], during: [0, 0.6] }),
      onGround(hue.ice, 240),
      burst('arc', [60, 34], 6, 110, { tint: hue.pale, aligned: true, during: [0.2, 1] }),
    ),
    idle2: scene(
      0.4,
      steady('glow', 130, { tint: hue.blue, throb: 0.15 }),
      [0, 60, 120].map((angle, i) => flicker('arc', [130, 50], 3, { tint: hue.pale, angle, shift: i / 3 })),
      steady('ball', 38, { tint: hue.ice, spin: -1 }),
    ),
  },
  [Effect.link_txfc]: {
    [EffectAnim.txfc_strike]: scene(
      0.5,
      [0, 1, 2].map(i =>
        travel('slash', [70, 170 - i * 30], [150, 0], {
          tint: i ? hue.white : hue.red,
          at: [-i * 36, 60],
          during: [i * 0.1, 1],
        }),
      ),
      dust(40, 5),
    ),
  },
  [Effect.skill_sjhf]: once(
    0.8,
    steady('rays', 300, { tint: hue.gold, at: [0, 90], spin: 0.1 }),
    steady('gorilla', 230, { at: [-24, 116], mirrored: true, alpha: 0.75, throb: 0.04 }),
  ),
  [Effect.skill_hlfr]: {
    idle1: scene(
      1.2,
      steady('dome', 180, { tint: hue.gold, at: [0, 68], throb: 0.025 }),
      orbit('shield', 40, 3, [82, 22], { at: [0, 56] }),
    ),
    idle2: scene(0.6, onGround(hue.gold, 280), dust(), travel('shield', 110, [0, 110], { at: CHEST })),
  },
};
