import { guideWidgets } from '../../common/guide/guideWidgets';
import type { FrameValue } from '../../common/guide/lightFrame';
import { getText } from '../../core/text/LanguageMgr';
import { director } from '../../engine/scene/Director';
import { User } from '../../model/User';
import type { RunningStep } from './RunningStep';

/** "show1": a node to press. "show3": one that is explained. "show5": two that are explained together. */
export interface Highlight {
  func: 'show1' | 'show3' | 'show5';
  /** Paths from the scene's root. */
  ui?: string;
  copyRightUI?: string;
  ui1?: string;
  ui2?: string;
  /** The node is the child at this place of the one at the path. */
  uiIndex?: number;
  /** The node is the one that the step's trigger has brought. */
  useArgUI?: boolean;
  /** Text key, portrait and place of the explanation. */
  content?: string;
  head?: string;
  pos?: FrameValue;
  callback?: (isMissing?: boolean) => void;
  showLight?: boolean;
  lightSize?: FrameValue;
  lightPos?: FrameValue;
}

const find = (path?: string) => (path ? director.scene.find(path) : undefined);

/** Shows a step's highlight, and notes on the step what becomes of it. One without its node is left to the stuck guard. */
export function highlight(step: RunningStep, arg: Highlight): void {
  const { light } = guideWidgets;
  const { func, content, head = '', pos = { x: 0, y: 0 }, callback } = arg;
  const path = func === 'show5' ? arg.ui1 : (User.Instance.copyRight && arg.copyRightUI) || arg.ui;
  const named = arg.useArgUI ? step.triggerArgs?.ui : find(path);
  const target = arg.uiIndex === undefined ? named : named?.children[arg.uiIndex];
  const text = content ? getText(content) : '';
  const onEnd = (isMissing?: boolean) => {
    if (!isMissing) step.light = 'closed';
    callback?.(isMissing);
  };
  step.light = target?.isValid ? 'shown' : 'missing';
  if (func === 'show5') light.show5(target, find(arg.ui2), text, head, pos, onEnd);
  else if (func === 'show3') light.show3(target, text, head, pos, onEnd);
  else light.insistOn(target, onEnd);
  if (arg.showLight) light.showLight(target, arg.lightSize, arg.lightPos ?? arg.pos);
}
