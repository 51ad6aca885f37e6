import { BattleLine } from '../../../../src/names/match/BattleConst';
import { isFullMatch } from '../../../../src/names/match/battle';
import type { Attack } from '../game/Attack';
import { backs, besideCarrier, inLines } from './parts';
import type { Holders, Rule } from './Rule';

/** Time is wasted in the last rounds only. */
const CLOSING_ROUNDS = 2;

const leaders: Holders = ({ att, def }) =>
  att.goals === def.goals ? [] : inLines(att.goals > def.goals ? att : def, BattleLine.back, BattleLine.def_midfield);

const isClosing = ({ game }: Attack) => isFullMatch(game.form) && game.turns.length - game.round < CLOSING_ROUNDS;

/** Skills that act as a listed round opens. */
export const openingSkills: Rule[] = [
  {
    code: '2',
    by: leaders,
    chance: 0.2,
    when: isClosing,
    play: ({ game }) => {
      game.isOver = true;
      return 'over';
    },
  },
  { code: '3', by: backs, play: (attack, { holder }) => attack.mark(holder, attack.carrier) },
  {
    code: 'HTEZW',
    by: besideCarrier(({ att }) => att.inLine(BattleLine.att_midfield)),
    when: ({ receiver }) => receiver.markers.length > 0,
    play: (attack, { entry }) => {
      attack.pinned = attack.receiver.markers.shift();
      entry.targetId = attack.pinned?.id;
    },
  },
];
