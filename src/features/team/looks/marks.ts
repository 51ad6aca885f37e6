import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';

/** The signs on a cell of any look. */
export function showMarks(cell: Node, marks: { isOwned: boolean; isWorn: boolean; isNew: boolean }): void {
  setShown(cell.find('lock'), !marks.isOwned);
  setShown(cell.find('tick'), marks.isWorn);
  setShown(cell.find('redTip'), marks.isNew);
}

/** For one that is lent. */
export function showTimeLeft(cell: Node, ms?: number | null): void {
  setShown(cell.find('time'), Boolean(ms));
  if (ms) setLabel(cell.find('time/txt'), getText('text01050', Tool.min2time(ms)));
}

export function setPicture(view: BaseView, node: Node | undefined, path: string): void {
  view.setSpriteNode(node, `texture/${path}/spriteFrame`, GameModule.Common, false);
}

/** The lines below a list: what the chosen look does, and how it is got while the player lacks it. */
export function showIntro(view: BaseView, page: Node, effect?: string | null, way?: string | null): void {
  view.setLabel(page.find('label_effect'), effect || getText('text01556'));
  view.setLabel(page.find('label_intro'), way ?? '');
}
