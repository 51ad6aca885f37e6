import type { PanelInfo } from '../../../../src/model/records/match/Frame';
import { PanelType } from '../../../../src/names/match/BattleConst';
import { Choice } from '../../../../src/names/match/battle';
import type { Attack, Phase } from '../game/Attack';
import { leastOf, type ShotOdds, shotOdds } from '../game/odds';
import { breathers, deflections, interventions, numberShots, shotStoppers } from '../skills/aroundShots';
import { fireAll, fireFirst, use } from '../skills/fire';
import { keeperLinks, keeperSkills } from '../skills/keepers';
import { shooterLinks, shooterSkills } from '../skills/shooters';
import { type Offer, offerOf, type Repertoire } from './offer';

const SHOOTER: Repertoire = { skills: shooterSkills, links: shooterLinks, habit: 0 };
const KEEPER: Repertoire = { skills: keeperSkills, links: keeperLinks, habit: 1 };

function panelOf({ shot, lofted, def }: Attack, odds: ShotOdds, shooter: Offer, keeper: Offer): PanelInfo {
  const accuracy = Math.round(100 * shot.accuracy) / 100;
  return {
    panelType: lofted ? PanelType.GK : PanelType.DM,
    attPanel: shooter.panel,
    defPanel: keeper.panel,
    shootValue: odds.strength,
    shootProb: odds.accuracy,
    defNum: odds.markers,
    defValue: odds.blocked,
    defProb: odds.disturbed,
    keeperValue: def.keeper.hp,
    minValue: leastOf(odds.strength),
    shootEffect: [shot.power && `kick=${shot.power}`, accuracy && `kicke=${accuracy}`].filter(Boolean).join('&'),
  };
}

/** The left option is about the aim, the right one about the strength. `sign` is -1 for the keeper's. */
export function applyOption({ shot }: Attack, choice: Choice, { panel }: Pick<Offer, 'panel'>, sign: number): void {
  if (choice === Choice.left) shot.accuracy += sign * panel.l_value;
  if (choice === Choice.right) shot.power += sign * panel.r_value;
}

/** What the shooter does, and what the defenders do about it. One skill of the two at most takes over the pitch. */
function shape(attack: Attack, choice: Choice, { skill }: Offer): Phase | undefined {
  const next = choice === Choice.skill ? use(attack, skill!, attack.carrier).next : undefined;
  if (next) return next;
  // Of the shooter's own skills, only the run to the goal line has a way to show a deflection.
  const numbers = choice !== Choice.skill ? numberShots : attack.shot.style === 'charged' ? deflections : [];
  return (fireFirst(attack, numbers) ?? fireFirst(attack, shotStoppers))?.next;
}

/** Both sides choose. Their skills act in the order in which clients show them: partners first, the keeper last. */
export function decision(attack: Attack): Phase {
  const { game, att, def, carrier } = attack;
  const odds = shotOdds(attack);
  const shooter = offerOf(attack, att, carrier, SHOOTER, odds.strength);
  attack.shot.mayGrow = Boolean(shooter.skill ?? shooter.link);
  const keeper = offerOf(attack, def, def.keeper, KEEPER, odds.strength);
  attack.move.panelInfo = panelOf(attack, odds, shooter, keeper);
  if (attack.move.toPlayer) fireAll(attack, breathers);

  const { frame, attOpt, defOpt } = game.ask(shooter, keeper);
  attack.write(frame);
  applyOption(attack, attOpt, shooter, 1);
  if (attOpt === Choice.right) attack.shot.option = `kick=${shooter.panel.r_value}`;
  applyOption(attack, defOpt, keeper, -1);
  // A partner leaves the kick to the player, and the keeper's skill is told only when it comes to it.
  if (attOpt === Choice.link) frame.attOpt = Choice.right;
  if (defOpt === Choice.skill) frame.defOpt = Choice.left;

  const early =
    (defOpt === Choice.link ? use(attack, keeper.link!, def.keeper).next : undefined) ??
    (attOpt === Choice.link ? use(attack, shooter.link!, carrier).next : undefined) ??
    fireFirst(attack, interventions)?.next ??
    shape(attack, attOpt, shooter);
  if (early || defOpt !== Choice.skill) return early ?? 'strike';
  frame.defOpt = Choice.skill;
  return use(attack, keeper.skill!, def.keeper).next ?? 'strike';
}
