import { WindowDialog } from '../../../common/screen/WindowDialog';
import { showStandings } from '../../../common/tournament/standings';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { Network } from '../../../net/Network';
import { generations, levelName } from '../generations';
import type { LevelTable } from '../records';

/** The table of any level. */
export class KfMatchScore extends WindowDialog {
  protected readonly generation: Generation = 1;

  protected onOpen(): void {
    this.turnTo(this.args[2] as number);
  }

  private turnTo(leagueLv: number): void {
    const [clubId, matchId] = this.args as [string, number];
    const show = this.whileOpen((info: LevelTable) => this.updateUI({ ...info, leagueLv }));
    Network.Instance.send(generations[this.generation].table, ({ data }) => show(data), clubId, matchId, leagueLv);
  }

  private updateUI(info: LevelTable): void {
    const { teamRankList, leagueLv, maxLeagueLv } = info;
    showStandings(this.getNode('window/content'), teamRankList);
    this.setLabel('window/group/txt', levelName(this.generation, info));
    this.setShown('window/group/btnLast', leagueLv > 1);
    this.setShown('window/group/btnNext', leagueLv < maxLeagueLv);
    this.onClickNode('window/group/btnLast', () => this.turnTo(leagueLv - 1));
    this.onClickNode('window/group/btnNext', () => this.turnTo(leagueLv + 1));
  }
}

export class KFMatchScore2 extends KfMatchScore {
  protected override readonly generation = 2;
}

registerComponent('KfMatchScore', KfMatchScore);
registerComponent('KFMatchScore2', KFMatchScore2);
