/*
 * Leads through a talk in fixed steps: the player's picture grows in, a bubble asks the question,
 * the answers appear, and the confirmed one brings up the result and the button for the match.
 * Each step starts the next from its callback, so the confirm and match buttons react only once
 * their parts have grown in. The first reply is handed along from step to step, while `chosen`
 * carries the tapped answer over to confirm.
 */
import { BattleManager } from '../../common/battle/BattleManager';
import { GuideDialog } from '../../common/guide/GuideDialog';
import { FullPanel } from '../../common/screen/FullPanel';
import { seenFirst } from '../../common/screen/secondTap';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { Tween, type TweenOptions } from '../../engine/motion/tween/Tween';
import type { Prefab } from '../../engine/prefab/Prefab';
import { registerComponent } from '../../engine/scene/registry';
import type { TalkAnswer, TalkEvent } from '../../model/records/squad/coachReplies';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { fullPortrait, halfPortrait } from '../../widgets/cards/playerPictures';

/**
 * Seconds that a part takes to grow in, and also the pause before the question.
 */
const STEP = 0.2;
const ROLE_SCALE = 0.45;
const BUBBLE = { x: 0, y: 205 };
const OVERSHOOT: TweenOptions = { easing: 'backOut' };

/** Before a league match, a player asks a question. The answer gives the team a buff, and the match starts from here. */
export class BuffView extends FullPanel {
  protected readonly settings = { name: 'BuffView', layout: TopUILayout.buff };
  /**
   * Set only while the question is on screen, so that onLeave can destroy a bubble that was never
   * tapped away.
   */
  private bubble?: GuideDialog;
  private chosen?: TalkAnswer;

  protected onOpen(): void {
    // The prefab is loaded before the talk is requested, because showAnswers builds its rows from
    // it without waiting.
    this.loadPrefab('lineNode', GameModule.Buff, selectPrefab =>
      Network.Instance.send(
        Actions.LeagueTalkEvent,
        this.whileOpen(({ data }) => this.enter(data, selectPrefab)),
      ),
    );
  }

  protected override onLeave(): void {
    this.bubble?.destroy();
  }

  private enter(talk: TalkEvent, selectPrefab: Prefab): void {
    this.setSpriteNode('role/sprite_role', ...fullPortrait(talk.pic));
    this.setLabel('role/name/label_name', talk.name);
    this.grow('role', ROLE_SCALE, OVERSHOOT, () => {
      this.setShown('sprite_bg', false);
      this.delayTask(() => this.ask(talk, selectPrefab), STEP);
    });
  }

  private ask(talk: TalkEvent, selectPrefab: Prefab): void {
    // The question is read from the first entry, and showAnswers later takes one answer from each
    // entry. An empty list would throw here.
    const [{ questionIntro, questionPic, questionName }] = talk.randomEventList;
    this.bubble = new GuideDialog();
    this.bubble.show2(questionIntro, questionPic, BUBBLE, questionName, () => {
      this.bubble?.destroy();
      // Forgotten as well as destroyed, so that onLeave does not destroy it a second time.
      this.bubble = undefined;
      this.setShown('role', false);
      this.setLabel('choice/label_question', questionIntro);
      this.showAnswers(talk, selectPrefab);
    });
  }

  private showAnswers(talk: TalkEvent, selectPrefab: Prefab): void {
    const group = this.getNode('choice/selectGroup')!;
    for (const [index, answer] of talk.randomEventList.entries()) {
      const row = group.addChild(selectPrefab.instantiate());
      row.name = String(index);
      this.setLabel(row.find('intro'), answer.answer);
      this.onClickNode(row, () => {
        this.chosen = answer;
        // Goes over all the rows, so the mark of an earlier choice disappears and one row stays
        // marked.
        for (const other of group.children) this.setShown(other.find('sprite_selected'), other === row);
      });
    }
    this.grow('choice', 1, {}, () => this.onClickNode('choice/btnConfirm', () => this.confirm(talk)));
  }

  private confirm({ pic }: TalkEvent): void {
    // The constant holds on to the answer that is sent. A tap on another row before the reply
    // changes the field, but not the result that is shown.
    const { chosen } = this;
    // Without a choice there is only a hint; no request goes out and the answers stay open.
    if (!chosen) return toast('text00479');
    // The button that starts the match comes to lie where the answer was.
    Network.Instance.send(
      Actions.UpdateBuffResult,
      this.whileOpen(seenFirst(() => this.showResult(pic, chosen))),
      chosen.id,
    );
  }

  private showResult(pic: string, { eventBuff }: TalkAnswer): void {
    this.setShown('choice', false);
    this.setSpriteNode('result/halfRole', ...halfPortrait(pic));
    this.setRichText('result/intro', getText('text00272', eventBuff.intro));
    this.setLabel('result/name', eventBuff.buffName);
    this.grow('result', 1, OVERSHOOT, () =>
      this.onClickNode('result/btnMatch', () => BattleManager.Instance.startBattle()),
    );
  }

  /**
   * Brings in a hidden part from nothing to its scale. `done` is called after the tween, so
   * handlers added there meet a part at its full size.
   */
  private grow(path: string, scale: number, options: TweenOptions, done: () => void): void {
    const node = this.getNode(path)!;
    node.active = true;
    // Has to come before the tween starts, or the part would appear at the size it has in the
    // scene and change from there.
    node.setScale(0);
    this.addTween(new Tween(node).to(STEP, { scale }, options).call(done).start());
  }
}
registerComponent('BuffView', BuffView);
