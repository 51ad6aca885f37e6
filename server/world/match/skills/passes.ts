import { ShotCode } from '../../../../src/names/match/battle';
import { shotDamage, shotOdds } from '../game/odds';
import {
  backs,
  both,
  carrier,
  defenders,
  floorMarkers,
  goTo,
  isLofted,
  isOnGround,
  markers,
  press,
  shapeShot,
} from './parts';
import type { Effect, Rule } from './Rule';
import { awardPenalty, Verdict } from './referee';

const FOULED_BY_KEEPER = 0.2;
/** How a run at the keeper ends without a foul. */
const SOLO = { goal: 1, saved: 3 };
const SURE_CUT = 0.15;

/** Cuts out the pass that is on its way. */
const cut: Effect = ({ receiver, move }, { entry }) => {
  entry.ballOwner = receiver.id;
  entry.targetId = receiver.id;
  move.succ = false;
  return 'over';
};

/** The holder joins the markers of whoever is about to get the ball. */
const escort: Pick<Rule, 'when' | 'play'> = {
  when: ({ receiver }, holder) => !receiver.markers.includes(holder),
  play: (attack, { holder, entry }) => {
    const { carrier, receiver } = attack;
    attack.mark(holder, receiver);
    Object.assign(entry, { ballOwner: carrier.id, defId: receiver.id, defPlayer: receiver.id });
  },
};

export const tightMarking: Rule[] = [{ code: '13', by: markers, chance: 0.6, play: press }];

/** While the ball goes from one midfielder to another. */
export const squarePassSkills: Rule[] = [
  ...tightMarking,
  { code: 'TRBD', by: defenders, chance: 0.6, ...escort },
  { code: 'WDJG', by: carrier, chance: 0.6, play: shapeShot },
];

/** A midfielder keeps the ball and takes on the keeper. */
export const soloRuns: Rule[] = [
  {
    code: 'ZFYTL',
    by: carrier,
    play: both(shapeShot, floorMarkers, (attack, { holder }) => {
      const { game, def } = attack;
      attack.passTo(holder, false);
      if (game.happens(FOULED_BY_KEEPER)) {
        attack.move.skillResult = { result: Verdict.keeperFoul, dam: 0 };
        return awardPenalty(attack, attack.move.skillResult);
      }
      const dam = shotDamage(attack, shotOdds(attack));
      const scores = dam >= def.keeper.hp;
      def.keeper.hurt(dam);
      attack.move.skillResult = { result: scores ? SOLO.goal : SOLO.saved, dam };
      attack.shot.result = scores ? ShotCode.goal : ShotCode.saved;
      return scores ? 'goal' : 'over';
    }),
  },
];

const steals: Rule[] = [
  { code: '6', by: defenders, chance: SURE_CUT, when: isOnGround, play: cut },
  { code: '5', by: backs, chance: SURE_CUT, when: isLofted, play: cut },
];

/** What ends the pass to a forward. */
export const passCuts: Rule[] = [{ code: '4', by: backs, chance: SURE_CUT / 2, play: goTo('over') }, ...steals];

/** What ends a pass that the forwards play across or back. */
export const volleyCuts: Rule[] = [
  { code: 'TTZD', by: backs, chance: 0.5, play: cut },
  { code: 'V_FXZD', by: backs, chance: 0.5, play: cut },
];

export const crossCuts: Rule[] = [...volleyCuts, ...steals];

export const escorts: Rule[] = [{ code: 'YDJG', by: backs, ...escort }];

/** What the passer gives the ball on its way to a forward. */
export const passSkills: Rule[] = [
  { code: 'JZCQ', by: carrier, chance: 0.6, when: isOnGround, play: shapeShot },
  { code: 'CCCD', by: carrier, chance: 0.6, when: isLofted, play: shapeShot },
  { code: 'SZYQ', by: carrier, chance: 0.6, when: isLofted, play: shapeShot },
  { code: 'YHCD', by: carrier, chance: 0.6, when: isLofted, play: floorMarkers },
  { code: 'QJJ', by: carrier, chance: 0.5, play: shapeShot },
  {
    code: 'BSMC',
    by: carrier,
    chance: 0.5,
    play: ({ receiver }, { entry, amounts }) => {
      entry.recoverHp = amounts.hp;
      receiver.hp += amounts.hp;
    },
  },
];

/** What his equipment adds. */
export const passGear: Rule[] = [
  {
    code: 'CQDS',
    by: carrier,
    chance: 0.6,
    play: both(shapeShot, ({ receiver }, { entry, amounts }) => {
      entry.toId = receiver.id;
      entry.kicke = amounts.kicke;
    }),
  },
];
