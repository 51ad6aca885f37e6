import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { headPortrait } from '../../widgets/cards/playerPictures';

export enum Answer {
  agree = 1,
  refuse = 2,
  agreeForStarter = 3,
}

const PARTS: Record<Answer, [text: string, button: string]> = {
  [Answer.agree]: ['agreeTxt', 'btn_agree'],
  [Answer.refuse]: ['refuseTxt', 'btn_refuse'],
  [Answer.agreeForStarter]: ['groupAgreeTxt', 'btn_agree'],
};

/** Asks once more before an offer for a player is answered. */
export class MarketTip extends WindowDialog {
  declare args: [type: Answer, player: CardRecord, answer: () => void];

  protected onOpen(): void {
    const [type, { pic, quality, name, star }, answer] = this.args;
    const [text, button] = PARTS[type];
    for (const part of [text, button]) this.setShown(`window/${part}`, true);
    this.setSpriteNode('window/Node/sprite_head', ...headPortrait(pic));
    this.setSpriteNode('window/Node/sprite_quality', `texture/bg/sprite_item_bg${quality}`, GameModule.Common);
    this.setLabel('window/Node/label_name', name);
    CardFactory.Instance.setStar(this.getNode('window/Node/starGroup'), null, star);
    this.onClickNode(`window/${button}`, () => {
      answer();
      this.handleClose();
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'market:prefab_marketTip': MarketTip['args'];
  }
}
registerComponent('MarketTipView', MarketTip);
