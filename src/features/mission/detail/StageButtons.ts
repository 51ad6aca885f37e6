import { BattleManager } from '../../../common/battle/BattleManager';
import { withEnergy } from '../../../common/stage/energy';
import { paysWithItems, StormCashier, type StormSize, stormCount } from '../../../common/stage/StormCashier';
import { maySweepSeveral, storm, sweep } from '../../../common/stage/sweep';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import type { StageRecord } from '../../../model/records/competitions/campaign';
import { isMatch, UNLIMITED } from '../../../names/competitions/stages';
import { severalSweeps } from './severalSweeps';

const at = (path: string) => `bottom/btnGroup/${path}`;

/** The ways to play a stage: attack, sweep and storm. */
export class StageButtons {
  private readonly cashier = new StormCashier({ diamonds: 'text01518', items: 'text01519' });

  constructor(
    private readonly view: BaseView,
    private readonly armyId: number,
    private readonly reload: () => void,
  ) {}

  show(stage: StageRecord): void {
    const { view, armyId } = this;
    const isStormed = stage.attTimes === 0 && isMatch(stage.attType);
    view.setShown(at('richText_league_times'), stage.attTimes !== UNLIMITED);
    view.setRichText(at('richText_league_times'), getText('text00867', stage.attTimes));
    view.onClickNode(at('btn_league'), () => withEnergy(stage.cost, () => BattleManager.Instance.createBattle(armyId)));
    this.showSweeps(stage, stage.canQuickAtt && stage.star > 0 && !isStormed);
    this.showStorms(stage, isStormed);
  }

  private showSweeps(stage: StageRecord, isOffered: boolean): void {
    const { view } = this;
    const several = severalSweeps(stage);
    const wipe = (count: number) => () => withEnergy(stage.cost, () => sweep(this.armyId, count, this.reload));
    view.setShown(at('btn_wipe'), isOffered);
    view.setShown(at('btn_wipeNum'), isOffered && several > 1 && maySweepSeveral());
    view.setLabel(at('btn_wipeNum/Label'), getText('text00546', several));
    view.onClickNode(at('btn_wipe'), wipe(1));
    view.onClickNode(at('btn_wipeNum'), wipe(several));
  }

  private showStorms(stage: StageRecord, isOffered: boolean): void {
    const { view } = this;
    const strike = (size: StormSize) => () =>
      this.cashier.callStrike(stage, size, count => storm(this.armyId, count, this.reload));
    view.setShown(at('btn_strike'), isOffered);
    view.setShown(at('tipStrike'), isOffered);
    view.setShown(at('btn_strikeNum'), isOffered && maySweepSeveral());
    view.setShown(at('strike_cardCost'), isOffered && paysWithItems(stage));
    view.setShown(at('strike_diamCost'), isOffered && !paysWithItems(stage));
    if (!isOffered) return;
    view.setLabel(at('strike_cardCost/txtNum'), stage.stormItemNum);
    view.setLabel(at('strike_diamCost/txtNum'), getText('text00303', stage.stormCost[0]?.num));
    view.setLabel(at('btn_strikeNum/txt'), getText('text00547', stormCount(stage, 'several')));
    view.onClickNode(at('btn_strike'), strike('single'));
    view.onClickNode(at('btn_strikeNum'), strike('several'));
  }
}
