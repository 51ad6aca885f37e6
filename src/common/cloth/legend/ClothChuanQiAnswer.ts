import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { Button } from '../../../engine/widgets/Button';
import type { LegendRecord } from '../../../model/records/squad/LegendRecord';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { seenFirst } from '../../screen/secondTap';
import { toast } from '../../tips/toast';
import { type LegendHost, LegendStep } from './LegendStep';

/** The questions about a jersey's story. A wrong answer costs nothing. */
export class ClothChuanQiAnswer extends LegendStep {
  private chosen?: number;
  private isAnswered = false;

  constructor(host: LegendHost) {
    super(host, 'prefab_chuanqianswer');
  }

  protected init(): void {
    this.host.onClickNode(this.panel.find('btn_next'), () => this.confirm());
    for (const [k, button] of this.buttons.entries())
      this.host.onClickNode(button, () => this.isAnswered || this.choose(k));
  }

  protected draw({ index, maxIndex, title, options }: LegendRecord): void {
    this.isAnswered = false;
    this.host.updatetitle(getText('text18514', index, maxIndex));
    setRichText(this.panel.find('rich_question'), `<b>${title}</b>`);
    for (const [k, button] of this.buttons.entries()) {
      button.active = k < options.length;
      button.get(Button)!.interactable = true;
      setLabel(button.find('txt'), options[k] ?? '');
      setShown(button.find('sprite_tip'), false);
    }
    this.choose(undefined);
    this.showStory();
  }

  private get buttons(): readonly Node[] {
    return this.panel.find('xuanze')!.children;
  }

  private choose(answer: number | undefined): void {
    this.chosen = answer;
    for (const [k, button] of this.buttons.entries())
      this.host.setSpriteNode(
        button,
        `texture/bg/sprite_btn_bg_xuanze${k === answer ? 2 : ''}`,
        GameModule.Common,
        false,
      );
  }

  private showStory(): void {
    const { index, maxIndex, storyContext } = this.legend;
    const next = index === maxIndex ? 'text18515' : 'text01932';
    setLabel(this.panel.find('btn_next/txt'), getText(this.isAnswered ? next : 'text01790'));
    setShown(this.panel.find('rich_tip'), this.isAnswered);
    setRichText(this.panel.find('rich_tip'), getText('text18516', storyContext));
  }

  private confirm(): void {
    const { host, chosen, legend } = this;
    if (chosen === undefined) return toast('text01957');
    if (this.isAnswered) return host.refresh();
    const button = this.buttons[chosen];
    const isRight = chosen === legend.correctAnswer;
    host.setSpriteNode(
      button.find('sprite_tip'),
      `texture/icon/sprite_${isRight ? 'right2' : 'wrong2'}`,
      GameModule.Common,
    );
    // The same button leads on to the next question.
    const answered = seenFirst(() => {
      this.isAnswered = true;
      this.showStory();
    });
    if (isRight) Network.Instance.send(Actions.MemberFinishLegendQuestion, answered, host.numberSkillId, legend.index);
    else button.get(Button)!.interactable = false;
  }
}
