import { claim } from '../../../common/claim/claim';
import { fillSlot } from '../../../common/claim/fillSlots';
import { goToScreen } from '../../../common/goto/goToScreen';
import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { SubscribeType } from '../../../names/hosts/host';
import { Actions, Network } from '../../../net/Network';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import type { FloatCard } from '../records';

/** Name and picture of each type of card, from 1 on. */
const KINDS = [
  ['text01104', 'sprite_path2'],
  ['text01105', 'sprite_path1'],
  ['text01106', 'sprite_path3'],
  ['text01107', 'sprite_path3'],
  ['text01108', 'sprite_path5'],
  ['text01109', 'sprite_path6'],
  ['text01110', 'sprite_path7'],
];

/** The player's float cards, each of which sends a float through the plaza. */
export class HuacheView extends WindowDialog {
  protected override readonly settings = { grows: true };
  private cards!: RecordList<FloatCard>;
  /** The tutorial points at a card, and so waits for them and for the window to stand. */
  private awaited = 2;

  protected onOpen(): void {
    this.cards = new RecordList(this, 'window/tableview', 'prefab_huache_node', (cell, card) => this.fill(cell, card));
    this.onClickNode('window/ScrollView/view/content/path2/btn_goto', () => goToScreen('ShopPack'));
    this.fetch(() => this.point());
  }

  protected override onGrown(): void {
    this.point();
  }

  private point(): void {
    if (--this.awaited === 0) triggerGuide(Events.Event_Guide_Trigger_EnterHuache);
  }

  private fetch(onShown: () => void): void {
    Network.Instance.send(
      Actions.UnionGetCarInfo,
      this.whileOpen(({ data }) => {
        const hasCards = data.cardList.length > 0;
        this.setRichText('window/rich_title', getText('text01102', data.openTime));
        this.setShown('window/sprite_bg2', hasCards);
        this.setShown('window/tableview', hasCards);
        this.setShown('window/ScrollView', !hasCards);
        this.cards.show([...data.cardList].sort((a, b) => b.type - a.type));
        onShown();
      }),
    );
  }

  private fill(cell: Node, card: FloatCard): void {
    const [name, picture] = KINDS[card.type - 1] ?? KINDS[0];
    // The tutorial finds a card by this name.
    cell.name = `type${card.type}`;
    this.setLabel(cell.find('label_name'), getText(name));
    this.setLabel(cell.find('label_num'), getText('text01103', card.num));
    this.setSpriteNode(cell.find('sprite_bg'), `sprite_bg_node${card.quality}`, GameModule.Huache, false);
    this.setSpriteNode(cell.find('sprite_type'), picture, GameModule.Huache);
    this.setRichText(cell.find('rich_point'), getText('text01111', card.reward[0].pic, card.reward[0].num));
    fillSlot(cell.find('reward')!, card.boxReward[0]);
    this.onClickNode(cell.find('btn_send'), () => this.send(card));
  }

  private send({ id }: FloatCard): void {
    const refetch = this.whileOpen(() => {
      SdkManager.Instance.subscribe(SubscribeType.CoffeeAndCarTime);
      this.fetch(() => core.message.dispatchEvent(Events.Event_SendHuache));
    });
    claim(Actions.UnionSendCard, [id], { refetch });
  }
}
registerComponent('HuacheView', HuacheView);
