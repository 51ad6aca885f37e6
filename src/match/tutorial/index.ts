import { mainGuide } from '../../model/guides';
import { User } from '../../model/User';
import { GuideBattle } from '../../names/match/battle';
import { guideSlots } from '../BattleGuide';
import { BattleGuide0 } from './BattleGuide0';
import { BattleGuide1 } from './BattleGuide1';
import { BattleGuide2 } from './BattleGuide2';
import { BattleGuide3 } from './BattleGuide3';
import { BattleGuide5 } from './BattleGuide5';
import { BattleGuide6 } from './BattleGuide6';

/** By the player's `armyId`. */
const scripts = [BattleGuide0, BattleGuide1, BattleGuide2, BattleGuide3, BattleGuide5, BattleGuide6];

guideSlots.chooseScript = battle => {
  const { armyId, tempData } = User.Instance;
  const isRematch = armyId === GuideBattle.upLevel && tempData === 'loseBattle';
  const Script = scripts.at(armyId);
  return Script && !isRematch && !mainGuide.guideEnd() ? new Script(battle) : undefined;
};
