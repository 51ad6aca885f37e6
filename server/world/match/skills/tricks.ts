import { BattleLine, Buff, PassType } from '../../../../src/names/match/BattleConst';
import type { ShotStyle } from '../game/Attack';
import { besideCarrier, both, carrier, floorMarkers, goTo, isMarked, shapeShot, spare } from './parts';
import type { Effect, Rule } from './Rule';

/** He takes what his markers deal, but stays on his feet. */
const getPast: Effect = ({ pressure }) => {
  pressure.outcome = 'won';
};

/** They don't get near him. */
const slipPast: Effect = ({ pressure }) => {
  pressure.guard = 1;
  pressure.outcome = 'won';
  return 'delivery';
};

/** He shoots from where he is, and nobody is asked. */
const shootAtOnce = (style: ShotStyle): Effect =>
  both(shapeShot, floorMarkers, ({ shot }) => {
    shot.style = style;
    return 'strike';
  });

/** What a midfielder can do in his duel. The phase that one names follows when he has won it. */
export const tricks: Rule[] = [
  { code: 'ASYQ', by: carrier, when: isMarked, play: slipPast },
  {
    code: 'ZQEGY',
    by: besideCarrier(({ att }) => att.inLine(BattleLine.att_midfield)),
    when: isMarked,
    play: slipPast,
  },
  { code: 'MSTP', by: carrier, when: isMarked, play: spare },
  { code: '11', by: carrier, when: isMarked, play: both(spare, getPast) },
  {
    code: 'CHGR',
    by: carrier,
    when: isMarked,
    play: both(spare, (_attack, { entry, amounts }) => {
      entry.recoverHP = amounts.hp;
      return 'chip';
    }),
  },
  {
    code: 'ZSGR',
    by: carrier,
    when: isMarked,
    play: both(spare, getPast, ({ carrier }, { entry, amounts: { dam } }) => {
      entry.attDams = carrier.markers.map(({ id }) => ({ id, dam }));
      for (const marker of carrier.markers) marker.hurt(dam);
    }),
  },
  {
    code: 'MZZ',
    by: carrier,
    when: isMarked,
    play: both(spare, getPast, ({ carrier }) => carrier.markers[0].afflict(Buff.xuanyun, 1)),
  },
  { code: 'SDJG', by: carrier, play: both(getPast, goTo('sprint')) },
  { code: 'CLSQ', by: carrier, play: both(getPast, shootAtOnce('distant')) },
];

/** What he can do in the place of the usual pass. */
export const surprises: Rule[] = [
  { code: '10', by: carrier, play: shootAtOnce('sudden') },
  { code: '10_1', by: carrier, play: shootAtOnce('sudden') },
  {
    code: '10_2',
    by: carrier,
    play: both(shapeShot, floorMarkers, attack => {
      const { frame, game, receiver } = attack;
      attack.passTo(receiver, game.happens(0.5));
      attack.receive();
      frame.toPlayer = receiver.id;
      frame.passType = attack.lofted ? PassType.overHead : PassType.floor;
      return 'decision';
    }),
  },
];
