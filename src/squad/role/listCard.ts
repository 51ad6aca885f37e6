import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { triggerGuide, triggerStepAt } from '../../model/guideEvents';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import { Events } from '../../names/Events';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** What tutorials hear when the card of a player of the story shows, by his id in the catalogue. */
const STORY_CARDS: Readonly<Record<number, () => void>> = {
  1002: () => {
    core.message.dispatchEvent(Events.Event_EnterRoleFinishJingShenXiaoHuo);
    triggerGuide(Events.Event_Guide_Trigger_EnterRoleFinish_jingshenxiaohuo);
  },
  1003: () => core.message.dispatchEvent(Events.Event_EnterRoleFinishSiYanZai),
  1068: () => triggerGuide(Events.Event_Guide_Trigger_EnterRoleFinish_korvel),
};

/** Fills a "prefab_roleCard". Tutorials find it by its name, and hear of a player of the story after `delay` seconds. */
export function fillListCard(view: BaseView, ui: Node, card: CardRecord, delay: number): void {
  ui.name = card.pic.replace(/^bs/, '');
  CardFactory.Instance.setRoleCard(ui, { ...card, pic: card.avatar || card.pic }, false, undefined, true);
  const tell = STORY_CARDS[card.memberId];
  if (tell) view.delayTask(tell, delay);
  triggerStepAt(Events.Event_Guide_Trigger_RoleShowRole, ui, card.memberId);
}
