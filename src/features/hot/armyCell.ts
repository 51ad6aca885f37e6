import { fillSlots } from '../../common/claim/fillSlots';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { ArmyState, FIRST_REGION } from '../../names/competitions/clubArmy';
import { GameModule } from '../../names/GameModule';
import { TaskState } from '../../names/TaskState';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { Army } from './records';

const REGIONS = ['asia', 'africa', 'americas', 'europe'];

function buttonText({ state, rewardState, openDay }: Army): string {
  if (state === ArmyState.later) return getText('text00738', openDay);
  if (state === ArmyState.unreached) return getText('text00736');
  return getText(rewardState === TaskState.done ? 'text00463' : 'text00737');
}

/** Draws an army of the page with this id. */
export function fillArmyCell(view: BaseView, cell: Node, army: Army, pageId: number): void {
  const isOpen = army.state === ArmyState.open;
  const region = REGIONS[pageId - FIRST_REGION];
  const setPicture = (path: string, name: string) =>
    view.setSpriteNode(cell.find(path), `${name}/spriteFrame`, GameModule.Hot, false);
  CardFactory.Instance.setCountry(cell.find('country/sprite_country'), army.pic.split('_')[1]);
  setLabel(cell.find('country/label_country'), army.name);
  setLabel(cell.find('mission/label_score1'), getText('text00734', army.passPoint));
  setLabel(cell.find('mission/label_score2'), getText('text00735', army.scorePoint));
  fillSlots(cell.find('mission/rewards'), army.reward, army.rewardState === TaskState.claimed);
  if (region) setPicture('mission/sprite_bg', `sprite_bg_${region}`);
  setPicture('btn_fight/sprite_bg', isOpen ? 'sprite_btn_light' : 'sprite_btn_dark');
  setLabel(cell.find('btn_fight/label_btn'), buttonText(army));
  setShown(cell.find('sprite_lock'), army.state === ArmyState.later);
  cell.find('btn_fight')!.get(Button)!.interactable = isOpen;
}
