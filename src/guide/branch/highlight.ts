import type { GuideLight } from '../../common/guide/GuideLight';
import type { FrameValue } from '../../common/guide/lightFrame';
import { getText } from '../../core/text/LanguageMgr';
import { director } from '../../engine/scene/Director';
import type { Node } from '../../engine/scene/Node';
import { middleOf, vec } from '../engine/stepParts';

/** What happens when the player has dealt with what a step shows. */
export interface Closing {
  finishCurrStep?: boolean;
  /** The step that is current then runs. */
  closeExcuteNextStep?: boolean;
}

/** How a step names a node. */
export interface TargetArg {
  /** A path from the scene's root. */
  ui?: string;
  /** The node is the child at `uiIndex` of that one. */
  uiType?: 'findChild';
  uiIndex?: number;
  /** The node is the one that the step's trigger has brought. */
  useArgUI?: boolean;
  /** Seconds before it is looked for. */
  delay?: number;
  /** It is waited for, however long it takes. */
  retry?: boolean;
}

/** "show": a node to press. "show3": one that is explained. "show4": both. */
export interface Highlight extends TargetArg, Closing {
  func: 'show' | 'show3' | 'show4';
  /** Text key, portrait and place of the explanation. */
  content?: string;
  head?: string;
  pos?: FrameValue;
  clickScreenClose?: boolean;
  dontShowHand?: boolean;
  hideMask?: boolean;
  lightSize?: FrameValue;
  /** The frame is around the node's middle without it. */
  lightPos?: FrameValue;
}

/** Nothing while it does not show. */
export function findTarget({ ui = '', uiType, uiIndex = 0, useArgUI }: TargetArg, brought?: Node): Node | undefined {
  const named = useArgUI ? brought : director.scene.find(ui);
  const target = uiType ? named?.children[uiIndex] : named;
  return target?.isValid && target.activeInHierarchy ? target : undefined;
}

/** A node with an arrow on it is closed by nothing but its press: the next step waits for what that opens. */
export function highlight(light: GuideLight, target: Node, arg: Highlight, onEnd: () => void): void {
  const { func, content, head = '', pos = vec(0, 0), clickScreenClose, dontShowHand, hideMask } = arg;
  const text = content ? getText(content) : '';
  if (func === 'show3') light.show3(target, text, head, pos, onEnd);
  else if (func === 'show4') light.show4(target, text, head, pos, onEnd, true);
  else if (clickScreenClose || dontShowHand) light.show(target, onEnd, clickScreenClose, !dontShowHand, hideMask);
  else light.insistOn(target, onEnd);
  light.showLight(target, arg.lightSize, arg.lightPos ?? middleOf(target));
}
