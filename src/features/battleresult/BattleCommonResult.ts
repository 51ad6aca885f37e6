import { WindowDialog } from '../../common/screen/WindowDialog';
import { parseScore } from '../../common/tournament/score';
import { nameOf, serverText, showEmblem } from '../../common/tournament/teams';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { TournamentMatch, TournamentTeam } from '../../model/records/competitions/tournament';

interface Ending {
  result: string;
  matchData: TournamentMatch;
  endFunction?: () => void;
}

/** Seconds before a tap closes it. */
const READING_TIME = 1;

/** How a live match has ended that the user did not see. */
export class BattleCommonResult extends WindowDialog {
  declare args: [ending: Ending];

  protected override readonly settings = { closers: [] };

  protected onOpen(): void {
    const [{ result, matchData }] = this.args;
    const [host, guest] = parseScore(result).goals;
    const lead = matchData.defTeam.isSelf ? guest - host : host - guest;
    const word = lead === 0 ? 'equal' : lead > 0 ? 'win' : 'lose';
    this.setSpriteNode('sprite_result', `sprite_battle_result_${word}/spriteFrame`, this.module);
    this.updateSide('host', 'left', matchData.attTeam, host);
    this.updateSide('guest', 'right', matchData.defTeam, guest);
    this.delayTask(() => this.onClickNode('sprite_mask', this.clickClose), READING_TIME);
  }

  private updateSide(side: string, half: string, team: TournamentTeam, goals: number): void {
    showEmblem(this.getNode(`kfmatch/${side}_badge`), team);
    this.setLabel(`kfmatch/label_${side}_name`, nameOf(team));
    this.setLabel(`kfmatch/label_${side}_server`, serverText(team.serverName));
    this.setShown(`kfmatch/label_${side}_giveup`, goals === 0);
    this.setRichText(`rich_score_${half}`, getText('text00412', goals));
  }

  private clickClose(): void {
    this.args[0].endFunction?.();
    this.handleClose();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'battleresult:prefab_common_battleresult': BattleCommonResult['args'];
  }
}
registerComponent('BattleCommonResult', BattleCommonResult);
