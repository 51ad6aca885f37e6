/*
 * Builds the tall coach card with a red dot and a post tag.
 */
import { node, pressable, ROLE_CARD, redDot, sprite, tallCardFace } from '../../kit';

/**
 * Both tags start hidden on one spot; show one.
 */
const post = (name: string, picture: string) => sprite(name, `ui/word/${picture}`, { size: [104, 40], hidden: true });

export default node(
  'prefab_roleCoachCard',
  { size: ROLE_CARD, components: pressable },
  tallCardFace(3),
  node('tagGroup', { at: [-56, 142] }, post('main', 'orange/主教练'), post('vice', 'blue/副教练')),
  redDot([102, 158]),
);
