import { registerComponent } from '../../engine/scene/registry';
import { triggerStep } from '../../model/guideEvents';
import type { StageLine, StormMeans } from '../../model/records/competitions/campaign';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { LineState, MATERIAL, placeOf, STAGES_A_CHAPTER, stageEntry } from '../../names/competitions/stages';
import { Events } from '../../names/Events';
import { GotoType } from '../../names/GotoType';
import { Actions, Network } from '../../net/Network';
import { AdvertCompt } from '../../platform/advert/AdvertCompt';
import { GotoUtil } from '../goto/GotoUtil';
import { afterLostAnswer } from '../screen/afterLostAnswer';
import { WindowDialog } from '../screen/WindowDialog';
import { withEnergy } from '../stage/energy';
import { StormCashier, type StormSize, stormCount } from '../stage/StormCashier';
import { storm, sweep } from '../stage/sweep';
import { type HeldItem, showItemHeading } from './itemHeading';
import { fillStageLine } from './stageLine';

interface Sources extends StormMeans {
  itemInfo: StageLine[];
}

/** A material that a card asks for, with the stages that drop it; those can be swept and stormed from here. */
export class itemBreakDetail extends WindowDialog {
  declare args: [cost: HeldItem, returnRecord?: SquadPlace, onClosed?: () => void];
  protected override readonly settings = { grows: true };
  private readonly cashier = new StormCashier({ diamonds: 'text01243', items: 'text01243', severalCoverSingle: true });
  private material!: HeldItem;

  protected onOpen(): void {
    this.material = { ...this.args[0] };
    showItemHeading(this, this.material);
    this.fetch();
    // Storms whose answer has got lost may have taken the last items. The next ones cost diamonds.
    afterLostAnswer(this, this.fetch);
  }

  /** Only who closes it himself is back at the card. */
  override handleClose(): void {
    this.args[2]?.();
    super.handleClose();
  }

  protected override onLeave(): void {
    triggerStep(Events.Event_Guide_Trigger_CloseBreakDetail);
  }

  private readonly fetch = this.whileOpen((): void => {
    Network.Instance.send(
      Actions.bagGetBreakItemInfo,
      this.whileOpen(({ data }) => this.showLines(data)),
      this.material.id,
    );
  });

  private showLines(sources: Sources): void {
    this.setShown('window/taskGroup/empty', sources.itemInfo.length === 0);
    for (const [i, node] of this.getNode('window/taskGroup/view/content')!.children.entries()) {
      const line = sources.itemInfo[i];
      node.active = line !== undefined;
      if (!line) continue;
      const fill = () =>
        fillStageLine(this, node, line, sources, {
          go: () => this.go(line),
          sweep: count => this.sweep(line, count, fill),
          storm: size => this.storm(line, sources, size),
        });
      fill();
      this.setShown(node.find('advert'), false);
      if (placeOf(line.armyId) === STAGES_A_CHAPTER)
        node.find('advert')?.get(AdvertCompt)?.checkAdShow(line.armyId, this.fetch);
    }
    triggerStep(Events.Event_Guide_Trigger_EnterItemBreakDetail);
  }

  private go({ state, armyId }: StageLine): void {
    const gotoStr = state === LineState.unreached ? 'Army' : stageEntry(armyId);
    GotoUtil.Instance.simGoTo({ gotoStr, gotoType: GotoType.screen }, null, this.args[1]);
  }

  private sweep(line: StageLine, count: number, redraw: () => void): void {
    const done = (drops: RewardRecord[]) => {
      this.gain(drops);
      line.attTimes -= count;
      if (line.attTimes > 0) redraw();
      else this.fetch();
    };
    withEnergy(line.cost * count, () => sweep(line.armyId, count, this.whileOpen(done)));
  }

  private storm({ armyId, cost }: StageLine, means: StormMeans, size: StormSize): void {
    const done = (drops: RewardRecord[]) => {
      this.gain(drops);
      this.fetch();
    };
    const pay = () => this.cashier.callStrike(means, size, count => storm(armyId, count, this.whileOpen(done)));
    withEnergy(cost * stormCount(means, size), pay);
  }

  private gain(drops: RewardRecord[]): void {
    const { material } = this;
    material.currNum = (material.currNum ?? 0) + (drops.find(({ dropType }) => dropType === MATERIAL)?.num ?? 0);
    showItemHeading(this, material);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemBreakDetail': itemBreakDetail['args'];
  }
}
registerComponent('itemBreakDetail', itemBreakDetail);
