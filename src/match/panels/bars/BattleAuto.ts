import { core } from '../../../core/core';
import { User } from '../../../model/User';
import type { BattleEngine } from '../../BattleEngine';
import { isSecondPlayer } from '../choice/choiceRules';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { toggleGround } from '../media';

/** The switch for automatic play. The device remembers it for each player and kind of match. */
export class BattleAuto extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_auto', layer: 'layer1', edge: 'top' };
  protected override readonly isSpare = true;

  get auto(): boolean {
    return this.battle.blackBoard.auto;
  }

  override init(battle: BattleEngine, initFinishAction?: () => void): void {
    battle.blackBoard.auto = core.storage.getNumber(storageKey(battle), 0) === 1;
    super.init(battle, initFinishAction);
  }

  clickAuto(): void {
    const { battle } = this;
    battle.blackBoard.auto = !this.auto;
    core.storage.set(storageKey(battle), this.auto ? 1 : 0);
    this.updateView();
    if (this.auto) battle.view.qteSkill.autoChoose();
  }

  /** Makes room for the board of the shoot-out. */
  moveDown(): void {
    this.nodes.move('btn_auto', 0, -110);
  }

  protected override build(done: () => void): void {
    this.ui.active = !isSecondPlayer(this.battle);
    this.nodes.onClick('btn_auto', () => this.clickAuto());
    this.updateView();
    done();
  }

  private updateView(): void {
    this.nodes.setPicture('btn_auto/sprite_bg', toggleGround(this.auto));
  }
}

const storageKey = ({ battleType }: BattleEngine): string => `${User.Instance.playerId}_BattleAuto${battleType}`;
