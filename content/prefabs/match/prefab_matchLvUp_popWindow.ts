/*
 * Lays out the promotion popup in its state before the entrance: the badges wait on the left, the
 * gains on the right and the market panel below, while the trophy and the banner already stand in
 * place. The positions given here are therefore starting points, and `MatchLvUpDialog` has to
 * bring the parts in.
 */
import { fill, label, mask, node, ROLE_CARD, SCREEN, script, skeleton, slot, sprite, table } from '../../kit';
import { banner, confetti, tapToGoOn, turningGlow } from '../../kit/dialogs/celebration';
import { shareOffer } from '../../kit/society/share';

/** What slides in waits beyond the screen's edge. */
const ASIDE = 800;

/**
 * At x = 800 and 580 wide, the bar's left edge is at 510, outside a 750 wide screen. The text is
 * anchored at its left edge and the number at its right, so they grow towards each other.
 */
const gain = (name: string, icon: string, text: string, y: number) =>
  sprite(
    name,
    'ui/panel/night',
    { at: [ASIDE, y], size: [580, 68] },
    sprite('icon', `ui/icon/${icon}`, { at: [-244, 3], size: [48, 48] }),
    label('txt', text, { at: [-206, 3], anchor: [0, 0.5], style: 'light', fontSize: 28 }),
    label('txtNum', '', { at: [256, 3], anchor: [1, 0.5], style: 'gold', fontSize: 34 }),
  );

/** A promotion: the two leagues, what the new one brings, and who is on its market. */
export default node(
  'prefab_matchLvUp_popWindow',
  { size: SCREEN, pin: fill, components: [script('MatchLvUpDialog')] },
  mask('mask', 240),
  turningGlow([0, 500], 700, 'sprite_light'),
  skeleton('head', 'spine/emblem/trophy', { at: [0, 572] }),
  banner('联赛晋级', 454),
  node(
    'matchNode',
    { at: [-ASIDE, 310] },
    slot('sprite_old', [130, 130], { at: [-150, 0], opacity: 200 }),
    sprite('sprite_arrow', 'ui/glyph/right', { size: [64, 64] }),
    slot('sprite_new', [170, 170], { at: [150, 0] }),
  ),
  node(
    'mid',
    {},
    gain('lv', 'flexed-biceps', '球员等级上限', 180),
    gain('buff', 'money-with-wings', '获胜奖金', 106),
    gain('fan', 'megaphone', '获胜吸引球迷', 32),
  ),
  sprite(
    'bot',
    'ui/panel/night',
    { at: [0, -1100], size: [720, 440] },
    label('label_title', '转会市场新登场', { at: [0, 184], style: 'gold' }),
    table('table', { at: [0, -18], size: [690, 350], horizontal: true, cell: ROLE_CARD, gap: [8, 0] }),
  ),
  shareOffer([220, -600]),
  tapToGoOn(-600),
  confetti([0, 400]),
);
