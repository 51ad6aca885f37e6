import { label, node, skeleton, sprite, starGroup } from '../../kit';

/** The honour above a manager's head. */
export default node(
  'prefab_title',
  { size: [240, 80] },
  sprite('pic', null, { hidden: true }),
  node(
    'spine',
    { hidden: true },
    skeleton('sp', 'title:spine/title/champions'),
    starGroup('starGroup', { at: [0, 44], star: 28 }),
    sprite(
      'specStar',
      'texture/card/sprite_card_star_cai',
      { at: [-12, 46], size: [36, 36], hidden: true },
      label('txt', '', { at: [20, 0], anchor: [0, 0.5], style: 'gold', fontSize: 26 }),
    ),
  ),
);
