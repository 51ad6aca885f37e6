import { skillOf } from '../../../../content/catalogue/skills';
import type { SidePanel } from '../../../../src/model/records/match/Frame';
import { BattleLine } from '../../../../src/names/match/BattleConst';
import { Choice } from '../../../../src/names/match/battle';
import type { Athlete } from '../game/Athlete';
import type { Attack } from '../game/Attack';
import type { Question } from '../game/Game';
import { OPTION, optionPower } from '../game/odds';
import type { Side } from '../game/Side';
import { isSpent } from '../skills/fire';
import type { ChosenRule } from '../skills/Rule';

/** How the panel shows a skill. */
enum SkillState {
  none = 0,
  ready = 2,
  spent = 3,
  /** It would do nothing now, or nothing against this kind of ball. */
  unfit = 12,
  silenced = 16,
}

/** What one side may do at a shot. */
export interface Offer extends Question {
  panel: SidePanel;
  /** The rules behind the two skill buttons, where those can be chosen. */
  skill?: ChosenRule;
  link?: ChosenRule;
}

/** The rules that can be chosen in a role. */
export interface Repertoire {
  skills: ChosenRule[];
  links: ChosenRule[];
  /** Which part of a team's `aiParam` is about this role. */
  habit: number;
}

function stateOf(attack: Attack, athlete: Athlete, rule?: ChosenRule): SkillState {
  if (!rule) return SkillState.none;
  if (isSpent(athlete, rule)) return SkillState.spent;
  if (attack.silenced === athlete) return SkillState.silenced;
  if (rule.when?.(attack, athlete) ?? true) return SkillState.ready;
  // A keeper's has the same stamp as one that is spent, and so is to take no tap either: that would come to a plain save.
  return athlete.line === BattleLine.goal_keeper ? SkillState.spent : SkillState.unfit;
}

/** The two options that every panel has. */
export const plainPanel = (strength: number): SidePanel => ({
  skillState: SkillState.none,
  l_value: OPTION.accuracy,
  r_value: optionPower(strength),
});

/** The plain option that a side takes by itself. */
export const habitOf = ({ team }: Side, part: number): Choice =>
  team.aiParam.split(',')[part] === '2' ? Choice.right : Choice.left;

/** By itself a side takes the partner's skill, else its player's own, else what it is used to. */
export function offerOf(attack: Attack, side: Side, athlete: Athlete, roles: Repertoire, strength: number): Offer {
  const { game, script } = attack;
  const own = roles.skills.find(({ code }) => game.codes.has(code) && athlete.has(code));
  const partner = roles.links.find(({ code }) => game.codes.has(code) && athlete.has(code));
  const panel = plainPanel(strength);
  const offer: Offer = { side, panel, offered: [Choice.left, Choice.right], own: habitOf(side, roles.habit) };
  panel.skillState = stateOf(attack, athlete, own);
  if (panel.skillState === SkillState.ready) {
    offer.skill = own;
    if (script.skills?.includes(own!.code) ?? true) offer.own = Choice.skill;
    offer.offered.push(Choice.skill);
  }
  if (!partner || stateOf(attack, athlete, partner) !== SkillState.ready) return offer;
  if (!(script.skills?.includes(partner.code) ?? game.happens(partner.chance ?? 1))) return offer;
  panel.linkSkillId = skillOf(partner.code).id;
  panel.linkSkillState = SkillState.ready;
  offer.link = partner;
  offer.own = Choice.link;
  offer.offered.push(Choice.link);
  return offer;
}
