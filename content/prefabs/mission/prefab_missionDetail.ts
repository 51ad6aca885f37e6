/*
 * Builds the node tree of a full-screen mission detail view, with the match-up and campaign title
 * in an upper part and the rewards, cost and actions in a lower window. The repeated pieces come
 * from small builders that turn an index into a node name, and the finished pieces are nested into
 * one exported tree when the module loads. Many labels have empty text and several nodes start
 * hidden, so the tree gives only places and styles, while values and visibility are set while the
 * game runs.
 */
import { AdType } from '../../../src/names/hosts/AdType';
import { upTo } from '../../../src/names/upTo';
import {
  advertButton,
  button,
  caption,
  fill,
  itemCard,
  label,
  leftLabel,
  node,
  richText,
  row,
  SCREEN,
  script,
  slot,
  sprite,
  use,
} from '../../kit';
import { campaignTitle, pinnedBack, stageStars, stormCosts } from '../../kit/competitions/stage';

/**
 * Shared by the wipe and strike buttons, which take each other's places and so need equal sizes.
 */
const SMALL: [number, number] = [196, 80];

/**
 * Side 1 stands at x -190 and side 2 at 190, mirrored around the VS label. The logo is 100 wide at
 * scale 1.6, so it covers 160 units inside the 280 glow.
 */
const team = (i: number) =>
  node(
    `team${i}`,
    { at: [i === 1 ? -190 : 190, 0] },
    sprite('glow', 'ui/glow', { at: [0, 20], size: [280, 280] }),
    node('sprite_team_logo', { at: [0, 20], size: [100, 100], scale: 1.6 }),
    sprite('plate', 'ui/panel/dark', { at: [0, -96], size: [250, 50] }),
    label('label_teamName', '', { at: [0, -96], size: [230, 42], style: 'light', fontSize: 30 }),
  );

/**
 * Index 1 gives `Node1`. The red tag starts hidden with empty text, so a plain reward needs no
 * extra step.
 */
const reward = (i: number) =>
  itemCard(
    `Node${i}`,
    {},
    sprite(
      'prp',
      'ui/tag/red',
      { at: [-26, 52], size: [72, 32], hidden: true },
      label('txt', '', { size: [64, 28], style: 'light', fontSize: 21 }),
    ),
  );

/**
 * The wipe pair and the strike pair use the same two places, the centre and x -212, and all four
 * buttons start hidden; showing both pairs together would stack them. The challenge button is the
 * one visible from the start. Widths of 196 and 216 leave a gap of 16 on both sides of the centre
 * button.
 */
const buttons = node(
  'btnGroup',
  { at: [0, -214] },
  richText('richText_league_times', '', { at: [222, 62], align: 'center', fontSize: 24 }),
  button('btn_league', '挑战', { at: [222, 0], size: [216, 88] }),
  button('btn_wipe', '扫荡', { size: SMALL, tone: 'yellow', hidden: true }),
  button('btn_wipeNum', '', { at: [-212, 0], size: SMALL, tone: 'yellow', textName: 'Label', hidden: true }),
  button('btn_strike', '强攻', { size: SMALL, tone: 'red', hidden: true }),
  button('btn_strikeNum', '', { at: [-212, 0], size: SMALL, tone: 'red', hidden: true }),
  label('tipStrike', '次数用完仍可强攻', { at: [-212, 62], style: 'hint', hidden: true }),
  stormCosts([0, 64]),
);

/** `top/tag` and `bottom` show once the stage has come. */
export default node(
  'prefab_missionDetail',
  { size: SCREEN, pin: fill, components: [script('MissionDetailView')] },
  node(
    'top',
    { size: SCREEN, pin: fill },
    sprite('sprite_bg', 'ui/bg/pitch', { size: [750, 1670], components: [use('InputBlocker')] }),
    node(
      'tag',
      { at: [0, 462], size: [340, 160], hidden: true },
      slot('sprite_txt', [320, 86], { at: [0, 36] }),
      stageStars(68, { at: [0, -42] }),
    ),
    node(
      'bisai',
      { at: [0, 240], hidden: true },
      [1, 2].map(team),
      label('label_vs', 'VS', { at: [0, 20], style: 'gold', fontSize: 72 }),
    ),
    label('label_require', '', { at: [0, 70], size: [600, 40], style: 'gold', fontSize: 28 }),
    campaignTitle(),
  ),
  sprite(
    'bottom',
    'ui/panel/window',
    { at: [0, -246], size: [726, 572], hidden: true },
    label('label_require', '', { at: [0, 226], size: [640, 46], style: 'strong', fontSize: 33 }),
    label('label_tip', '', { at: [0, 182], size: [640, 32], style: 'hint', fontSize: 24 }),
    caption('rewardTitle', '通关奖励', { at: [0, 134], size: [640, 36] }),
    row('rewardList', { at: [0, 40], size: [648, 120] }, upTo(5).map(reward)),
    sprite('sprite_cost', 'ui/panel/inset', { at: [0, -76], size: [280, 60] }),
    label('label_cost', '每次消耗', { at: [-62, -76], size: [120, 40] }),
    node(
      'costHp',
      { at: [66, -76], size: [120, 56] },
      sprite('icon', 'texture/res/sprite_icon_energy', { at: [-32, 0], size: [52, 52] }),
      leftLabel('label_num', '', { style: 'strong', fontSize: 28 }),
    ),
    advertButton('advert', AdType.Power_army_num, { at: [242, -76], size: [184, 66] }),
    buttons,
  ),
  pinnedBack(),
);
