import { WindowDialog } from '../../../common/screen/WindowDialog';
import { showStandings } from '../../../common/tournament/standings';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { Network } from '../../../net/Network';
import { generations, levelName } from '../generations';
import type { LevelTable } from '../records';

/** The table of any level. */
export class KfMatchScore extends WindowDialog {
  declare args: [clubId: string, matchId: number, leagueLv: number];

  protected readonly generation: Generation = 1;

  protected onOpen(): void {
    this.turnTo(this.args[2]);
  }

  private turnTo(leagueLv: number): void {
    const [clubId, matchId] = this.args;
    const show = this.whileOpen((info: LevelTable) => this.updateUI(info, leagueLv));
    Network.Instance.send(generations[this.generation].table, ({ data }) => show(data), clubId, matchId, leagueLv);
  }

  private updateUI({ teamRankList, maxLeagueLv, leagueGroupLv }: LevelTable, leagueLv: number): void {
    showStandings(this.getNode('window/content'), teamRankList);
    this.setLabel('window/group/txt', levelName(this.generation, { leagueLv, leagueGroupLv }));
    this.setShown('window/group/btnLast', leagueLv > 1);
    this.setShown('window/group/btnNext', leagueLv < maxLeagueLv);
    this.onClickNode('window/group/btnLast', () => this.turnTo(leagueLv - 1));
    this.onClickNode('window/group/btnNext', () => this.turnTo(leagueLv + 1));
  }
}

export class KFMatchScore2 extends KfMatchScore {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-dialog-score:prefab_score': KfMatchScore['args'];
    'kfmach-dialog-score:prefab_score2': KFMatchScore2['args'];
  }
}
registerComponent('KfMatchScore', KfMatchScore);
registerComponent('KFMatchScore2', KFMatchScore2);
