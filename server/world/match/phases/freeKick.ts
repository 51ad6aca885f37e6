import { BattleLine } from '../../../../src/names/match/BattleConst';
import { Choice, ShotCode } from '../../../../src/names/match/battle';
import type { Attack, Phase } from '../game/Attack';
import { isOnTarget, type ShotOdds, shotDamage, shotOdds } from '../game/odds';
import { use } from '../skills/fire';
import { magicFreeKick } from '../skills/turnovers';
import { applyOption } from './decision';
import { habitOf, plainPanel } from './offer';
import { openSetPiece } from './restarts';

const WALL = { players: 4, blocks: 0.3 };
const PAIRS_IN_THE_BOX = 2;
const POST = 0.25;
const PLAIN = [Choice.left, Choice.right];

enum FreeKickResult {
  pastTheWall = 1,
  blocked = 2,
}

/** The midfield and the backs form the wall; whoever is left of them marks a forward. */
function arrange({ frame, carrier, att, def }: Attack): void {
  const defenders = [...def.inLine(BattleLine.def_midfield), ...def.inLine(BattleLine.back)].map(({ id }) => id);
  const forwards = att.inLine(BattleLine.foward).filter(forward => forward !== carrier);
  frame.kickId = carrier.id;
  frame.renqiangIds = defenders.slice(0, WALL.players);
  frame.attacks = forwards.slice(0, PAIRS_IN_THE_BOX).map(({ id }, i) => {
    return { id, resists: defenders.slice(WALL.players + i, WALL.players + i + 1) };
  });
}

function resultOf(attack: Attack, odds: ShotOdds, damage: number): ShotCode {
  if (!isOnTarget(attack, odds)) return attack.game.happens(POST) ? ShotCode.post : ShotCode.wide;
  return damage >= attack.def.keeper.hp ? ShotCode.goal : ShotCode.saved;
}

/** The fouled player takes it himself. */
export function freeKick(attack: Attack): Phase {
  const { game, att, def, carrier } = attack;
  const hasMagic = attack.fired.has('MFRYQ');
  openSetPiece(attack);
  game.show('freeKick');
  arrange(attack);
  attack.lofted = false;
  attack.shot.isFree = true;
  const odds = shotOdds(attack);
  const panel = plainPanel(odds.strength);
  attack.frame.attPanel = panel;
  attack.frame.defPanel = panel;

  const { frame, attOpt, defOpt } = game.ask(
    { side: att, offered: hasMagic ? [...PLAIN, Choice.skill] : PLAIN, own: hasMagic ? Choice.skill : habitOf(att, 0) },
    { side: def, offered: PLAIN, own: habitOf(def, 1) },
  );
  attack.write(frame);
  applyOption(attack, attOpt, { panel }, 1);
  applyOption(attack, defOpt, { panel }, -1);
  if (attOpt === Choice.skill) use(attack, magicFreeKick, carrier);
  if (attOpt !== Choice.skill && game.happens(WALL.blocks)) {
    game.show('wall');
    frame.freeKickResult = FreeKickResult.blocked;
    frame.shoot = { result: ShotCode.saved, shootDam: 0 };
    return 'over';
  }
  const damage = shotDamage(attack, odds);
  const result = resultOf(attack, odds, damage);
  frame.freeKickResult = FreeKickResult.pastTheWall;
  frame.shoot = { result, shootDam: result === ShotCode.goal || result === ShotCode.saved ? damage : 0 };
  def.keeper.hurt(frame.shoot.shootDam);
  if (result === ShotCode.goal) attack.score(carrier);
  return 'over';
}
