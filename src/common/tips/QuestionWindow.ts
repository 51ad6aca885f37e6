import type { ResLoader } from '../../core/assets/ResLoader';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { DateUtil } from '../../core/util/DateUtil';
import { countDown, stopCountDown } from '../../core/view/countDown';
import type { LayerName } from '../../core/view/Layer';
import { setLabel, setRichText } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ColorAuto } from '../../names/ColorAuto';
import { showsNew } from '../screen/secondTap';
import { KeptNode } from './KeptNode';
import { tapNode } from './tapNode';

/** Told when the window shows, with its node, and when it closes. */
export type WindowStateCallback = (state: 'show' | 'close', node?: Node) => void;

export interface Question {
  /** Rich text: names of players in it are escaped. */
  content: string;
  left: string;
  /** Without it there is one button. */
  right?: string | null;
  onLeft?: (() => void) | null;
  onRight?: (() => void) | null;
  /** Seconds after which the window closes by itself. */
  countdown?: number;
  onTimeout?: (() => void) | null;
  onState?: WindowStateCallback | null;
}

const BUTTON_Y = -139.5;
const LEFT_X = -161;
const RIGHT_X = 148;

/** A window that asks one question at a time: a later one takes the place of the one on show. */
export class QuestionWindow<Q extends Question = Question> {
  private readonly kept: KeptNode;
  private question?: Q;

  constructor(loader: ResLoader, prefabPath: string, layer: LayerName) {
    this.kept = new KeptNode(loader, prefabPath, layer, node => {
      for (const path of ['sprite_mask', 'window/btn_close']) tapNode(node.find(path), () => this.answer());
    });
  }

  get node(): Node | undefined {
    return this.kept.node;
  }

  private get text(): Node | undefined {
    return this.node?.find('window/label_tip');
  }

  ask(question: Q): void {
    const isNew = !this.node;
    const tell = (node: Node) => node.active && question.onState?.('show', node);
    this.kept.use(node => {
      this.question = question;
      this.fill(node, question);
      this.kept.show({ fades: false });
      // It may take the place of the question that was just answered.
      showsNew();
      // A new window has its place from the next frame on.
      if (isNew) core.scheduler.scheduleOnce(() => tell(node));
      else tell(node);
    });
  }

  /** Without an answer. */
  hide(): void {
    stopCountDown(this.text);
    this.kept.hide();
  }

  destroy(): void {
    this.hide();
    this.kept.destroy();
  }

  protected fill(node: Node, question: Q): void {
    const { left, right, onLeft, onRight, countdown = 0 } = question;
    if (countdown > 0) this.startCountdown(question, countdown);
    else {
      stopCountDown(this.text);
      setRichText(this.text, getText('text00014', question.content));
    }
    const [leftButton, rightButton] = [node.find('window/btn_left')!, node.find('window/btn_right')!];
    setLabel(leftButton.find('label_tip'), left);
    setLabel(rightButton.find('label_tip'), right ?? '');
    leftButton.setPosition(right ? LEFT_X : 0, BUTTON_Y);
    rightButton.setPosition(RIGHT_X, BUTTON_Y);
    rightButton.active = !!right;
    tapNode(leftButton, () => this.answer(onLeft));
    tapNode(rightButton, () => this.answer(onRight));
  }

  /** The window is closed by then: the answer may ask the next question. */
  protected answer(callback?: (() => void) | null): void {
    this.hide();
    this.question?.onState?.('close');
    callback?.();
  }

  private startCountdown({ content, onTimeout }: Q, seconds: number): void {
    const write = (left: number) =>
      setRichText(this.text, getText('text00211', content, ColorAuto.Red, left / DateUtil.SEC_MS));
    countDown(this.text!, seconds * DateUtil.SEC_MS, write, () => this.answer(onTimeout));
  }
}
