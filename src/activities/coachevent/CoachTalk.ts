import { showCoachHalf } from '../../common/coach/coachPictures';
import { queueCoachDrop } from '../../common/coach/queueCoachDrop';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { DropTypes } from '../../names/DropTypes';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { SubPanel } from '../frame/SubPanel';
import type { CoachProgress, Talk, TalkReply } from './records';

type Talks = TalkReply & { currCoach: CoachProgress };

/** In seconds: of a flying label, from one talk to the next, and until the result can be closed. */
const PACE = { one: { fly: 1, next: 0.8, close: 0.4 }, several: { fly: 0.3, next: 0.1, close: 1 } };
const FLIGHT = { from: -21.7, to: 75 };
const INFO = { hidden: -1200, shown: -318 };

const isCoach = ({ dropType }: RewardRecord) => dropType === DropTypes.coach;
const isNormal = ({ multiple }: Talk) => multiple === 1;
const percent = (share: number) => Math.floor(100 * share);

/** Coaches first, then by quality and kind. */
function rewardsOf({ list, pointReward }: TalkReply): RewardRecord[] {
  const worth = (reward: RewardRecord) =>
    (isCoach(reward) ? 10_000_000 : 0) + 10_000 * reward.quality + reward.dropType;
  return [...list.flatMap(({ bigReward, reward }) => [bigReward?.[0], reward[0]]), pointReward?.[0]]
    .filter(reward => reward !== undefined)
    .sort((a, b) => worth(b) - worth(a));
}

/** Plays the talks of a draw, and shows what they have brought. */
export class CoachTalk extends SubPanel<Talks> {
  protected readonly prefab = 'prefab_coach_talk';
  protected override readonly grows = false;
  private rewards!: RecordList<RewardRecord>;

  protected override init(): void {
    this.rewards = new RecordList(this.root, this.path('window/info/tableview'), commonCells.card, (card, reward) =>
      CardFactory.Instance.setCard(card, reward, null, true, !isCoach(reward)),
    );
  }

  protected draw(talks: Talks): void {
    this.root.onClickNode(this.part('mask'), () => {}, false);
    this.part('window/info').y = INFO.hidden;
    this.part('window/sprite_dialog').active = false;
    this.part('window/tanpan').get(Skeleton)!.play('idle', true);
    showCoachHalf(this.root, this.part('window/sprite_role'), talks.currCoach.pic);
    this.showProgress(talks);
    this.rewards.showFromStart(rewardsOf(talks));
    this.say(0);
  }

  private get pace() {
    return this.data.list.length === 1 ? PACE.one : PACE.several;
  }

  private showProgress({ list, startProgress, endProgress, startRound, endRound }: Talks): void {
    const normal = list.filter(isNormal).length;
    const end = getText('text00013', percent(endProgress));
    const texts = {
      label_normal_times: getText('text00251', normal),
      label_multi_times: getText('text00252', list.length - normal),
      'round1/label_round': getText('text00254', startRound),
      'round1/label_old': getText('text00253', percent(startProgress)),
      'round1/label_new': startRound === endRound ? end : getText('text00255'),
      'round2/label_round': getText('text00254', endRound),
      'round2/label_old': getText('text00256'),
      'round2/label_new': end,
    };
    for (const [path, text] of Object.entries(texts)) setLabel(this.part(`window/info/progress/${path}`), text);
    this.part('window/info/progress/round2').active = startRound !== endRound;
  }

  private say(index: number): void {
    const [talk, label] = [this.data.list[index], this.part('window/fly').children[index]];
    if (!talk || !label) return this.finish();
    const [key, color] = isNormal(talk) ? ['text00249', '#40FB15'] : ['text00250', '#FADE24'];
    setLabel(label, getText(key, talk.finalAtt), color);
    Object.assign(label, { active: true, y: FLIGHT.from });
    const hide = () => this.root.setShown(label, false);
    this.root.addTween(tween(label).to(this.pace.fly, { y: FLIGHT.to }).call(hide).start());
    this.root.delayTask(() => this.say(index + 1), this.pace.next);
  }

  private finish(): void {
    const { root } = this;
    const joined = this.data.list.flatMap(({ bigReward }) => bigReward?.[0] ?? []).at(-1);
    root.setSpriteNode(this.part('window/sprite_dialog'), `talk/sprite_${joined ? 'join' : 'think'}`, root.module);
    if (joined?.have === 0) queueCoachDrop(this.data.currCoach);
    root.addTween(tween(this.part('window/info')).to(0.4, { y: INFO.shown }).start());
    root.delayTask(() => root.onClickNode(this.part('mask'), () => this.close()), this.pace.close);
  }
}
