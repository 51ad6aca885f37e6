import type { SkillCode } from '../../../../content/catalogue/skills';
import type { SkillEntry } from '../../../../src/model/records/match/SkillEntry';
import type { Athlete } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import type { Amounts } from '../game/amounts';

/** A skill as it acts. */
export interface Use {
  holder: Athlete;
  /** Its entry in the frame, to which the skill adds what its flow reads. */
  entry: SkillEntry;
  amounts: Amounts;
  /** Where the attack goes from here, when the skill has a say in that. */
  next?: Phase;
}

/** What a skill does. It may name the next phase. */
// biome-ignore lint/suspicious/noConfusingVoidType: most effects end without a word
export type Effect = (attack: Attack, use: Use) => Phase | void;

/** A skill that is chosen at the panel. */
export interface ChosenRule {
  code: SkillCode;
  /** How likely it is to act, or to be on offer, when it could. */
  chance?: number;
  when?(attack: Attack, holder: Athlete): boolean;
  /** It goes on with what the same skill has begun, so having spent that does not matter. */
  follows?: boolean;
  play: Effect;
}

/** Those in whose hands a skill would act now. For a coach's skill: the player of his side whom it is measured by. */
export type Holders = (attack: Attack) => Athlete[];

/** A skill that acts by itself. */
export interface Rule extends ChosenRule {
  by: Holders;
}
