import { padEdges } from '../../../common/screen/padEdges';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { QuizState } from '../../../names/activities/summer';
import { Actions, Network } from '../../../net/Network';
import { type ActivitySettings, ActivityWindow } from '../../frame/ActivityWindow';
import type { QuizHistory, QuizInfo } from '../records';
import { FULL_SCREEN, openSummerView } from '../screens';
import { accuracyOf, percentOf, showPoints } from './score';

/** The way into the daily quiz, and the day's result once it is played. */
export class DLSZHYX extends ActivityWindow<QuizInfo> {
  protected readonly settings: ActivitySettings = { ...FULL_SCREEN, id: ActivityId.DLS_ZSWD };

  /** `done` gets the new details; `otherwise` follows when they could not be had. */
  refetch(done: (info: QuizInfo) => void, otherwise?: () => void): void {
    this.model.fetch(() => done(this.info!), otherwise);
  }

  protected onOpen(): void {
    padEdges(this.node);
    this.onClickNode('mid/btn_tip', () => openSummerView('zhyx/prefab_dls_zhyx_rules'));
    this.onClickNode('mid/sprite_record', this.clickRecord);
    this.onClickNode('mid/sprite_btn', this.clickDati);
  }

  protected draw(info: QuizInfo): void {
    const { state, currentNum } = info;
    const start = currentNum === 1 ? 'text01891' : 'text01892';
    this.setShown('mid/welcome', state === QuizState.open);
    this.setShown('mid/result', state === QuizState.finished);
    this.setShown('mid/end', state === QuizState.ended);
    this.setShown('mid/sprite_btn', state !== QuizState.ended);
    this.setLabel('mid/sprite_btn/txt', getText(state === QuizState.open ? start : 'text01893'));
    this.findComponent('mid/sprite_btn', Sprite)!.gray = state !== QuizState.open;
    if (state === QuizState.finished) this.updateResult(info);
  }

  protected override hasTip({ state }: QuizInfo): boolean {
    return state === QuizState.open;
  }

  private updateResult(info: QuizInfo): void {
    const { maxNum, correctNum } = info;
    const counts = [
      getText('text01895', maxNum),
      getText('text01896', correctNum),
      getText('text01897', maxNum - correctNum),
    ];
    this.setLabel('mid/result/label_accuracy', getText('text01894', percentOf(accuracyOf(info))));
    this.setLabel('mid/result/label_counts', counts.join('    '));
    showPoints(this.getNode('mid/result')!, info);
  }

  private clickDati(): void {
    if (this.info!.state !== QuizState.open) return toast('text01893');
    Network.Instance.sendWithoutModal(Actions.ActivityMarkFinish, undefined, this.settings.id, '');
    openSummerView('zhyx/prefab_dls_zhyx_answer', this);
  }

  private clickRecord(): void {
    const open = this.whileOpen((history: QuizHistory) => openSummerView('zhyx/prefab_dls_zhyx_record', history));
    Network.Instance.send(Actions.ActivityGetExploreRecord, ({ data }) => open(data as QuizHistory), this.settings.id);
  }
}
registerComponent('DLSZHYX', DLSZHYX);
