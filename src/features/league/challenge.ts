import { BattleManager } from '../../common/battle/BattleManager';
import { gcore } from '../../core/gcore';
import { User } from '../../model/User';
import { ChoiceStage } from '../../names/competitions/league';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { SubscribeType } from '../../names/hosts/host';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { LeagueRecord } from './records';

const openTalk = () => void gcore.uiMgr.openUI('prefab_buffView', GameModule.Buff);
const openCoach = () => void gcore.uiMgr.openUI('prefab_coachskill_window', GameModule.Buff, null, openTalk);
const withLineup = (then: () => void) => Network.Instance.send(Actions.LeagueGetFormation, then);

/** Goes on towards the next match from where the user has left its preparation. */
export function challenge({ fightTimes, eventStage, coachEventStage, defTeam }: LeagueRecord): void {
  const battles = BattleManager.Instance;
  const hasCoach = User.Instance.dlcVersion > 0;
  const coachStage = !hasCoach || defTeam?.isSelf ? ChoiceStage.chosen : coachEventStage;
  const talkStage = hasCoach || User.Instance.isFuncOpen(FuncId.Buff) ? eventStage : ChoiceStage.none;

  if (fightTimes <= 0) SdkManager.Instance.subscribe(SubscribeType.LeagueTimes);
  else if (coachStage === ChoiceStage.toChoose) withLineup(openCoach);
  else if (coachStage === ChoiceStage.none || talkStage === ChoiceStage.none) battles.createLeagueBattle();
  else if (talkStage === ChoiceStage.toChoose) withLineup(openTalk);
  else if (hasCoach) battles.startBattle();
  else withLineup(() => battles.startBattle());
}
