import { getText } from '../../../core/text/LanguageMgr';
import { BattleTeam } from '../../../names/match/BattleConst';
import { upTo } from '../../../names/upTo';
import { MatchPanel, type PanelSettings } from '../MatchPanel';

const KICKS = 5;
const FIRST_FIVE = 1;

const markOf = (scored: boolean | undefined): string => (scored === undefined ? 'white' : scored ? 'green' : 'red');

/** The board of the shoot-out: its score, five kicks of each team, and whose turn it is. */
export class BattleDianqiu extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_dianqiu', layer: 'layer1', edge: 'top' };
  protected override readonly isSpare = true;

  show(): void {
    const { nodes } = this;
    const board = this.battle.blackBoard;
    this.ui.active = true;
    nodes.setText('label_score', getText('text00371', board.dianqiuDazhanHostScore, board.dianqiuDazhanGuessScore));
    nodes.setText('label_tip', getText(board.dianqiuDazhanType === FIRST_FIVE ? 'text00372' : 'text00373'));
    this.showKicks('left_points', board.dianqiuDazhanHostScoreHistroy);
    this.showKicks('right_points', board.dianqiuDazhanGuessScoreHistroy);
    nodes.move('label_ing', board.ballOwner?.team === BattleTeam.left ? -253 : 253, 458);
  }

  protected override build(done: () => void): void {
    this.battle.view.auto?.moveDown();
    done();
  }

  private showKicks(row: string, history: boolean[]): void {
    const before = KICKS * (this.battle.blackBoard.dianqiuDazhanRound - 1);
    for (const k of upTo(KICKS)) {
      const point = this.nodes.part(`${row}/point${k}`);
      point.setText('label_point', getText('text00290', before + k));
      point.setPicture('sprite_point', `dianqiu/sprite_point_${markOf(history[k - 1])}`);
    }
  }
}
