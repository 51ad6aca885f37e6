import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

/** Picture, name and whole bonus at the left of a post's line. */
export function showPostHead(
  view: BaseView,
  line: Node,
  { name, pic }: { name: string; pic: string },
  percent: number,
): void {
  view.setSpriteNode(line.find('icon'), `textures/sprite_appoint_${pic}`, GameModule.Appoint, false);
  view.setLabel(line.find('label_name'), name);
  view.setLabel(line.find('label_bonus'), getText('text00349', percent));
  view.setShown(line.find('label_bonus'), percent > 0);
}

/** A post's sign in the frame of a band: the children `frame` and `icon` of a node. */
export function showBonusSign(view: BaseView, sign: Node, frame: string, pic: string): void {
  view.setSpriteNode(sign.find('frame'), `texture/bg/${frame}`, GameModule.Common, false);
  view.setSpriteNode(sign.find('icon'), `textures/sprite_buff_${pic}`, GameModule.Appoint, false);
}
