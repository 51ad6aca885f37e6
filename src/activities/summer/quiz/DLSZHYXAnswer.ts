import { afterLostAnswer } from '../../../common/screen/afterLostAnswer';
import { padEdges } from '../../../common/screen/padEdges';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { askThen } from '../../../common/tips/askThen';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Actions, Network } from '../../../net/Network';
import type { QuizAnswer, QuizInfo } from '../records';
import { openSummerView, playVerdict } from '../screens';
import type { DLSZHYX } from './DLSZHYX';

/** One question of the quiz after the other. The server says which is next. */
export class DLSZHYXAnswer extends WindowDialog {
  declare args: [entry: DLSZHYX];
  protected override readonly settings = { closers: [] };
  private state: 'choosing' | 'answered' | 'finished' = 'choosing';
  private info!: QuizInfo;
  private choice?: number;

  protected onOpen(): void {
    const [entry] = this.args;
    const show = this.whileOpen((info: QuizInfo) => this.updateView(info));
    padEdges(this.node);
    for (const [index, option] of this.options.entries()) this.onClickNode(option, () => this.clickOption(index));
    this.onClickNode('top/btn_close', this.clickClose);
    this.onClickNode('mid/sprite_btn', this.clickSend);
    this.onClickNode('mid/right/btn_next', () => entry.refetch(show));
    this.updateView(entry.info!);
    // The server may be at the next question already, which the same choice would answer unseen.
    const catchUp = (info: QuizInfo) => info.title === this.info.title || show(info);
    afterLostAnswer(this, () => this.state === 'choosing' && entry.refetch(catchUp));
  }

  private get options(): readonly Node[] {
    return this.getNode('mid/answer')!.children;
  }

  private updateView(info: QuizInfo): void {
    this.info = info;
    this.state = 'choosing';
    this.choice = undefined;
    this.setLabel('mid/label_progress', `${info.currentNum}/${info.maxNum}`);
    this.setLabel('mid/label_question', `${info.currentNum}.    ${info.title}`);
    this.setShown('mid/sprite_btn', true);
    this.setShown('mid/right', false);
    for (const [index, option] of this.options.entries()) {
      option.active = index < info.options.length;
      setLabel(option.find('txt'), info.options[index] ?? '');
      for (const mark of ['chosen', 'sprite_right', 'sprite_wrong']) setShown(option.find(mark), false);
    }
  }

  private clickOption(choice: number): void {
    if (this.state !== 'choosing') return;
    this.choice = choice;
    for (const [index, option] of this.options.entries()) setShown(option.find('chosen'), index === choice);
  }

  private clickSend(): void {
    const { choice } = this;
    if (choice === undefined) return toast('text01957');
    const reveal = this.whileOpen(({ data }: { data: unknown }) => this.updateAnswer(choice, data as QuizAnswer));
    Network.Instance.send(Actions.ActivityGetReward, reveal, ActivityId.DLS_ZSWD, choice);
  }

  private updateAnswer(choice: number, { correctAnswer, storyContext }: QuizAnswer): void {
    const isRight = choice === correctAnswer;
    const isLast = this.info.currentNum === this.info.maxNum;
    this.state = isLast ? 'finished' : 'answered';
    playVerdict(isRight);
    setShown(this.options[choice]!.find(isRight ? 'sprite_right' : 'sprite_wrong'), true);
    this.setLabel(
      'mid/right/label_title',
      isRight ? getText('text01900') : getText('text01901', Tool.getLetter(correctAnswer)),
    );
    this.setLabel('mid/right/label_story', storyContext);
    this.setShown('mid/right/btn_next', !isLast);
    this.setShown('mid/right', true);
    this.setShown('mid/sprite_btn', false);
    if (isLast) this.args[0].refetch(info => openSummerView('zhyx/prefab_dls_zhyx_result', info));
  }

  private clickClose(): void {
    if (this.state === 'finished') return this.handleClose();
    const leave = this.whileOpen(() => this.handleClose());
    askThen(getText('summer.leaveQuiz'), () => this.args[0].refetch(leave, leave));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:zhyx/prefab_dls_zhyx_answer': DLSZHYXAnswer['args'];
  }
}
registerComponent('DLSZHYXAnswer', DLSZHYXAnswer);
