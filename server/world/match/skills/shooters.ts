import { BattleLine, Buff } from '../../../../src/names/match/BattleConst';
import { ShotCode } from '../../../../src/names/match/battle';
import { pick } from '../../chance';
import type { Attack, ShotStyle } from '../game/Attack';
import { shotDamage, shotOdds } from '../game/odds';
import { fireFirst } from './fire';
import {
  attackers,
  besideCarrier,
  both,
  floorMarkers,
  forwards,
  healAll,
  isLofted,
  isOnGround,
  shapeShot,
} from './parts';
import { volleyCuts } from './passes';
import type { ChosenRule, Effect } from './Rule';
import { dive } from './referee';

const inStyle =
  (style: ShotStyle): Effect =>
  ({ shot }) => {
    shot.style = style;
  };

/** The shot takes all but the last of the shooter's stamina. */
const burnOut: Effect = ({ carrier }) => {
  carrier.hp = 1;
};

const midfielders = ({ att }: Attack) => att.inLine(BattleLine.att_midfield);
const otherForwards = besideCarrier(forwards);

/** He runs the keeper over, or is stopped by him. */
const charge: Effect = (attack, { holder, entry, amounts }) => {
  const { keeper } = attack.def;
  const shootDam = shotDamage(attack, shotOdds(attack));
  const scores = shootDam >= keeper.hp;
  entry.yuanShenDam = Math.min(amounts.dam, holder.hp - 1);
  holder.hurt(entry.yuanShenDam);
  keeper.hurt(shootDam);
  attack.frame.shoot = { result: scores ? ShotCode.openGoal : ShotCode.saved, shootDam };
  return scores ? 'goal' : 'over';
};

/** He lays the ball back for a midfielder's long shot. */
const layOff: Effect = (attack, { entry, amounts }) => {
  attack.receiver = pick(attack.game.random, midfielders(attack));
  entry.attMiddleId = attack.receiver.id;
  entry.resist = amounts.resist;
  entry.triggerIntercept = fireFirst(attack, volleyCuts) !== undefined;
  attack.receive();
  attack.lofted = false;
  return entry.triggerIntercept ? 'over' : 'strike';
};

/** He crosses to another forward, and takes his marker off the pitch with him. */
const crossOver: Effect = (attack, { holder, entry, amounts }) => {
  entry.defId = attack.opponents.at(0)?.id ?? 0;
  entry.resist = amounts.resist;
  attack.pinned = attack.opponents.at(0) ?? attack.pinned;
  attack.silenced = holder;
  attack.newShot();
  attack.shot.power = amounts.resist;
  attack.passTo(pick(attack.game.random, otherForwards(attack)), true);
  return 'cross';
};

/** What a shooter can choose. */
export const shooterSkills: ChosenRule[] = [
  { code: 'JZCS', when: isOnGround, play: shapeShot },
  { code: 'QWSK', when: isOnGround, play: shapeShot },
  { code: 'SDSM', when: isOnGround, play: shapeShot },
  { code: 'MHSM', play: shapeShot },
  { code: 'SDJG', follows: true, play: shapeShot },
  { code: 'RXCS', when: isOnGround, play: both(shapeShot, burnOut) },
  { code: 'MRCF', when: isOnGround, play: both(shapeShot, floorMarkers) },
  {
    code: 'XJZJ',
    when: isOnGround,
    play: both(shapeShot, inStyle('curled'), (_attack, { entry }) => {
      entry.transfer = { kick: 0 };
    }),
  },
  {
    code: 'LDJDS',
    when: isOnGround,
    play: both(shapeShot, inStyle('charged'), burnOut, ({ shot, frame }, { holder, amounts }) => {
      shot.onGoal = () => Object.assign(frame.shoot!, { recoverInfo: healAll([holder], amounts.hp) });
    }),
  },
  { code: 'WXWB', when: isOnGround, play: both(shapeShot, charge) },
  { code: 'JS', when: isOnGround, play: dive },
  { code: 'YD', when: isOnGround, play: dive },
  { code: 'TQBK_B', when: isLofted, play: shapeShot },
  { code: 'BLCS_H', when: isLofted, play: shapeShot },
  { code: 'DGJG_H', when: isLofted, play: shapeShot },
  {
    code: 'DLJGT',
    when: isLofted,
    play: both(shapeShot, ({ shot, def }) => {
      shot.onGoal = () => def.keeper.afflict(Buff.zhongshang2, 1);
    }),
  },
  { code: 'GWZY', when: isLofted, play: both(shapeShot, floorMarkers, inStyle('distant'), layOff) },
  {
    code: 'HXHJC',
    when: attack => attack.lofted && !attack.fired.has('HXHJC') && otherForwards(attack).length > 0,
    play: crossOver,
  },
];

/** What his partner can do for him. */
export const shooterLinks: ChosenRule[] = [
  { code: 'QSBF', play: shapeShot },
  {
    code: 'SDZS',
    chance: 0.2,
    play: (attack, { entry, amounts }) => {
      entry.recoverInfo = healAll(attackers(attack), amounts.hp);
      return 'goal';
    },
  },
];
