import { getText } from '../../core/text/LanguageMgr';
import { type MaybeNode, setClick, setLabel, setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { User } from '../../model/User';
import type { FuncId } from '../../names/FuncId';
import { TipManager } from '../tips/TipManager';

/** One of the three states of a button that claims a reward. */
export interface ButtonState {
  /** The state applies. */
  meet: boolean;
  txt: string;
  /** Of the first state: there is a place where the task is done, and `func` leads there. */
  goto?: unknown;
  func?: () => void;
  /** Runs when the state has been applied. */
  handle?: () => void;
}

/** Tabs and buttons that behave alike on all screens. A tab has a button, and a child "selected". */
export class CommonUtil {
  static hasRewardNum(rewards: readonly { num?: number }[]): boolean {
    return rewards.some(({ num = 0 }) => num > 0);
  }

  /** Marks the chosen tab, which then takes no taps. */
  static showClickState(group: MaybeNode, chosen: MaybeNode): void {
    // A tutorial may have lifted the chosen one out of its group.
    for (const tab of new Set([...(group?.children ?? []), ...(chosen ? [chosen] : [])])) {
      setShown(tab.find('selected'), tab === chosen);
      const button = tab.get(Button);
      if (button) button.interactable = tab !== chosen;
    }
  }

  static setTabGroupDefault(group: MaybeNode): void {
    for (const tab of group?.children ?? []) setShown(tab.find('selected'), false);
  }

  static tabHasSelected(tab: MaybeNode): boolean {
    return tab?.find('selected')?.active ?? false;
  }

  /** Acts, or tells the player what opens the function. */
  static clickFuncBtn(id: FuncId, action: () => void): void {
    if (User.Instance.isFuncOpen(id)) action();
    else TipManager.Instance.openTips(id);
  }

  /** Without the sound of a click. */
  static onClick(node: MaybeNode, action: () => void): void {
    setClick(node, () => action());
  }

  /** The first state that applies decides; when none does, the button stays as it is. */
  static setBtnState(button: Node, undone: ButtonState, ready: ButtonState, claimed: ButtonState): void {
    button.active = true;
    const state = [undone, ready, claimed].find(({ meet }) => meet);
    if (!state) return;
    const leads = state === undone && Boolean(state.goto);
    const isPressable = leads || state === ready;
    setShown(button.find('goto'), leads);
    setLabel(button.find('txt'), leads ? getText('text00298') : state.txt);
    setPressable(button, isPressable);
    if (isPressable) CommonUtil.onClick(button, () => state.func?.());
    state.handle?.();
  }
}
