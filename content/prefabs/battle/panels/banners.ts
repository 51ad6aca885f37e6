/*
 * Builds the announcements that cross the match screen: skill cards, coach banners, a fame scene,
 * the referee's verdict and the two-player combination scenes. Small builders return node trees,
 * and the exported record files them under their prefab names. Much of it starts hidden or outside
 * a 750 wide view, so it stays unseen until something moves or shows it. The combination scenes
 * run by themselves through a clip, whose tracks find nodes by path; node names there must match
 * the track paths.
 */
import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { area, type Child, edge, fill, masked, node, overlay, richText, SCREEN, slot, sprite } from '../../../kit';
import { caption, matchSprite, OWNERS, playing, SIDES, track } from '../../../kit/competitions/match';

/**
 * Mask and picture share this size, so the streaks fill their window exactly; mirroring them by
 * `-way` keeps that fit.
 */
const STRIP: [number, number] = [750, 240];

const shade = (alpha: number): NodeData => area('sprite_shade', '#0b1a12', { size: SCREEN, pin: fill, alpha });

/** Streaks of light in a team's colour. Code flips them fast, so that they seem to rush by. */
const strip = (tone: string, way: number): NodeData =>
  masked(
    'mask',
    { size: STRIP },
    matchSprite('sprite_bg', `banner/streaks_${tone}`, { size: STRIP, scale: [-way, 1] }),
  );

/**
 * Gives the content of one card: `fly` joins the streaks, `scale` stands apart from them so that
 * it can be sized by itself.
 */
type Parts = (tone: string, way: number) => { fly: Child[]; scale: Child[] };

/** The same card four times: for the user and the opponent, from the left and from the right. */
const flyingCards = (name: string, parts: Parts): NodeData =>
  overlay(
    name,
    {},
    OWNERS.map(([owner, tone]) =>
      SIDES.map(([side, way]) => {
        // Called anew for each owner and side, so every card gets nodes of its own.
        const { fly, scale } = parts(tone, way);
        // With `way` -1 the text group stands at +130 while the portraits passed in stand at -226,
        // so picture and words keep to opposite halves.
        return node(
          `${owner}_${side}`,
          { hidden: true },
          node('fly', {}, strip(tone, way), fly),
          node('scale', { at: [-way * 130, 0] }, scale),
        );
      }),
    ),
  );

/**
 * The tone goes unused here because the strip behind the portrait already shows it.
 */
const skill = flyingCards('prefab_battle_skill', (_tone, way) => ({
  fly: [slot('sprite_head', [330, 330], { at: [way * 226, 56] })],
  scale: [
    matchSprite('sprite_bg', 'banner/plate', { size: [460, 176] }),
    caption('label_name', '', [0, 34], [380, 78], { style: 'gold', outlineWidth: 6 }),
    caption('label_skilladd', '', [0, -40], [390, 58], { fontSize: 26 }),
  ],
}));

/**
 * `label_number` occurs under `fly`, `scale` and `scale/cq`, so it must be looked up by path. The
 * `cq` group lies exactly on the first wording: its number at 42 + 0 = 42, its word at 42 - 6 =
 * 36.
 */
const number = flyingCards('prefab_battle_number_skill', (tone, way) => ({
  fly: [
    sprite('sprite_cq_effect', 'ui/glow', { at: [way * 226, 16], size: [440, 440] }),
    slot('sprite_cq', [260, 260], { at: [way * 226, 16] }),
    matchSprite('sprite_head', `banner/shirt_${tone}`, { at: [way * 226, 16], size: [280, 280] }),
    caption('label_number', '', [way * 226, -4], [130, 130], { outlineWidth: 7 }),
  ],
  scale: [
    caption('label_number', '', [-126, 42], [130, 110], { style: 'gold', outlineWidth: 7, align: 'right' }),
    matchSprite('sprite_hao', 'banner/word_号球衣技', { at: [70, 36], size: [260, 80] }),
    node(
      'cq',
      { at: [0, 42] },
      caption('label_number', '', [-126, 0], [130, 110], { style: 'gold', outlineWidth: 7, align: 'right' }),
      matchSprite('sprite_word', 'banner/word_号传奇技', { at: [70, -6], size: [260, 80] }),
    ),
    caption('label_intro', '', [0, -54], [440, 76], { fontSize: 28 }),
  ],
}));

/**
 * Rests outside the strip: the inner edge is at 600 - 192 = 408, beyond the 375 that half of 750
 * gives. The portrait keeps to the outer end and the text to the inner one.
 */
const coachBanner = (name: string, way: number): NodeData =>
  matchSprite(
    name,
    'bars/plate_purple',
    { at: [way * 600, 0], size: [384, 150] },
    slot('sprite_head', [150, 150], { at: [way * 116, 14] }),
    caption('label_name', '', [way * 116, -54], [136, 28]),
    caption('label_name_skill', '', [-way * 66, 44], [220, 38], { style: 'gold' }),
    richText('rich_intro', '', {
      at: [-way * 66, -20],
      size: [226, 80],
      fontSize: 20,
      lineHeight: 25,
      color: '#ffffff',
      align: 'center',
    }),
  );

/**
 * The name and the intro wait on opposite sides: the name ends at -750 + 280 = -470, the intro
 * begins at 750 - 320 = 430. `role` is an empty holder between the light and the words.
 */
const fame = overlay(
  'prefab_battle_mrt_skill',
  {},
  shade(190),
  sprite('sprite_light', 'ui/glow', { at: [0, 30], size: [1100, 1100] }),
  node('role', { at: [0, 30] }),
  slot('sprite_skill', [560, 130], { at: [-750, 354] }),
  caption('label_intro', '', [750, -285], [640, 72], { style: 'gold', fontSize: 30 }),
);

/**
 * `sprite_result` needs no hiding, since it has no picture until one is set.
 */
const referee = overlay(
  'prefab_battle_referee',
  {},
  matchSprite('sprite_shensu', 'referee/appeal_frame', { at: [0, 40], size: [520, 520], hidden: true }),
  sprite('sprite_result', null, { at: [0, 70] }),
  slot('sprite_dialog', [300, 130], { at: [200, 330], hidden: true }),
  slot('sprite_skill_dialog', [300, 130], { at: [-200, 330], hidden: true }),
);

/**
 * An easing belongs to the stretch that starts at its key. The band opens by 0.2 s, the partners
 * arrive at 0.4 and 0.5 s and then drift inwards, the title lands at 0.7 s, and the band closes
 * from 1.3 to 1.5 s.
 */
export const clips: Record<string, ClipData> = {
  combination: {
    tracks: [
      track('band', 'scaleY', [0, 0, 'backOut'], [0.2, 1], [1.3, 1, 'quadIn'], [1.5, 0]),
      track('band/streaks', 'x', [0, -300], [1.5, 300]),
      track('band/light', 'angle', [0, 0], [1.5, -90]),
      track('band/partner1', 'x', [0, -640], [0.1, -640, 'backOut'], [0.4, -150], [1.5, -120]),
      track('band/partner2', 'x', [0, 640], [0.2, 640, 'backOut'], [0.5, 150], [1.5, 120]),
      track('band/title', 'opacity', [0, 0], [0.45, 0], [0.55, 255]),
      ...['scaleX', 'scaleY'].map(axis => track('band/title', axis, [0, 3], [0.45, 3, 'backOut'], [0.7, 1])),
    ],
  },
};

/** Two players rush together, and the name of what they do slams down on them. */
function combination(key: string, title: string, tone: string): [string, NodeData] {
  // The key also picks the portraits: `sjk` with partner 1 loads the picture ending in `sjk1`.
  const name = `prefab_battle_heti_${key}`;
  const partner = (k: number) =>
    sprite(`partner${k}`, `playerrolehalf:textures/player_half/sprite_portrait_half_${key}${k}`, {
      at: [k === 1 ? -640 : 640, 44],
      size: [400, 400],
    });
  // The starting values equal the clip's first keys, so nothing flashes up before it plays. The
  // streaks are 1400 wide because they travel 300 either way: 700 - 300 = 400 still covers half of
  // a 750 view.
  const band = node(
    'band',
    { scale: [1, 0] },
    matchSprite('streaks', `banner/streaks_${tone}`, { size: [1400, 360] }),
    sprite('light', 'ui/glow', { at: [0, 60], size: [760, 760] }),
    partner(1),
    partner(2),
    matchSprite('title', `banner/title_${title}`, { at: [0, -160], size: [620, 144], opacity: 0 }),
  );
  // The record key has the folder `heti/` in front, while the root node bears the bare name.
  return [`heti/${name}`, overlay(name, { components: [playing('combination')] }, shade(150), band)];
}

/**
 * The pairs from `combination` are spread in last, so a key equal to one above would replace it.
 */
export const prefabs = {
  prefab_battle_skill: skill,
  prefab_battle_number_skill: number,
  prefab_battle_mrt_skill: fame,
  prefab_battle_referee: referee,
  prefab_battle_coach: edge(
    'prefab_battle_coach',
    'top',
    { size: [750, 170], pin: { top: 200 } },
    coachBanner('host', -1),
    coachBanner('guest', 1),
  ),
  ...Object.fromEntries([
    combination('xjttfj', '雷霆反击', 'purple'),
    combination('mfryq', '魔法任意球', 'pink'),
    combination('sjk', '连环补射', 'orange'),
  ]),
};
