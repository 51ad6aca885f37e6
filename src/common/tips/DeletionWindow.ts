import { core } from '../../core/core';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { EditBox } from '../../engine/widgets/EditBox';
import { type Question, QuestionWindow } from './QuestionWindow';
import { tapNode } from './tapNode';

export interface DeletionQuestion extends Question {
  title?: string | null;
  /** The right button does nothing until the player has typed it. */
  word: string;
}

/** Asks for a word to be typed before something is deleted for good. */
export class DeletionWindow extends QuestionWindow<DeletionQuestion> {
  protected override fill(node: Node, question: DeletionQuestion): void {
    super.fill(node, question);
    const { title, word, onRight } = question;
    if (title) setLabel(node.find('window/label_title'), title);
    const input = node.find('window/input')!.get(EditBox)!;
    // What was typed for an earlier question must not answer this one.
    input.text = '';
    tapNode(node.find('window/btn_right'), () => {
      if (input.text !== word) return;
      core.log.info('删除账号确认: 输入的名称为 {}', input.text);
      this.answer(onRight);
    });
  }
}
