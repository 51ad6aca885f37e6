import { gcore } from '../../core/gcore';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { LAST_SCRIPTED_STAGE } from '../../model/PlayerState';
import type { MatchEnd } from '../../model/records/match/MatchResult';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';
import { isGuideType1 } from '../city/CityConst';

/** How a match has ended for the player. */
export type MatchOutcome = MatchEnd | 'quit' | null;

const isWon = (outcome: MatchOutcome) => outcome !== 'quit' && !!outcome?.win;

/** Later stages are told by the server, and those of the shorter tutorial by the match's gateway. */
export function advanceScriptedCampaign(outcome: MatchOutcome): void {
  const user = User.Instance;
  if (isWon(outcome) && !isGuideType1() && user.armyId <= LAST_SCRIPTED_STAGE) user.armyId++;
}

/** For tutorials that wait for the end of a match. */
export function tellOutcome(outcome: MatchOutcome): void {
  if (isWon(outcome)) return triggerGuide(Events.Event_Guide_Trigger_Battle_Finish);
  if (outcome !== 'quit') triggerGuide(Events.Event_Guide_Trigger_Battle_Lose);
  finishGuideAction(GameConst.Guide_Func_Battle_Lose_Finish);
}

/** Back to the screen from which a league match was started. */
export function leadOnAfterLeague(result: MatchEnd): void {
  const { uiMgr } = gcore;
  if (!result.gotoStr) {
    void uiMgr.openPanel(UI.match, GameModule.Match, result);
  } else if (result.gotoStr === 'activity_collection') {
    void uiMgr.openUI(UI.activity_rushMatch, GameModule.Activity_RushMatch);
    uiMgr.showTops();
  }
}
