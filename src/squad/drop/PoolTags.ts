import { ActivityManager } from '../../common/activity/ActivityManager';
import { countTagDown, type EventTag, introduceNewTag, orderTags } from '../../common/draw/eventTags';
import { GuideLight } from '../../common/guide/GuideLight';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { EVENT_POOLS, NO_CAP } from '../../names/squad/draws';
import { TAG_NORMAL, tagOf } from './DropModel';
import type { PoolRecord } from './records';

const ROW = 'stage/tags';
const PITCH = 340;
/** So much of the tag before stays in sight. */
const LEAD = 180;
const SCROLL_SECONDS = 0.1;
/** The pools after this tag come without an introduction. */
const LAST_INTRODUCED = 10;

/** The row in which the player chooses a pool: the normal one, then those whose activities run. */
export class PoolTags {
  private readonly specCardMap = new Map<number, EventTag>();
  private readonly light = new GuideLight();

  constructor(private readonly view: BaseView) {}

  get hasEvents(): boolean {
    return this.specCardMap.size > 0;
  }

  /** From the list of activities as it is now. */
  showRunning(): void {
    for (const [activityId, title] of EVENT_POOLS) {
      const activity = ActivityManager.Instance.getActivity(activityId);
      const tag = tagOf(activityId);
      const tagNode = this.nodeOf(tag);
      tagNode.active = !!activity;
      if (!activity) continue;
      setLabel(tagNode.find('btn/label_title'), getText(title));
      countTagDown(tagNode, activity.data.leftTime, 'text00287');
      this.specCardMap.set(tag, { activityId, tagNode });
    }
    orderTags([...this.specCardMap.values()]);
  }

  bind(onChoose: (tag: number) => void, onOdds: (tag: number) => void): void {
    for (const tag of this.tags) {
      this.view.onClickNode(this.nodeOf(tag).find('btn'), () => onChoose(tag));
      this.view.onClickNode(this.nodeOf(tag).find('btn_prop'), () => onOdds(tag));
    }
  }

  show(current: number, { leftTime, drawTimes, maxDrawTimes }: PoolRecord): void {
    for (const tag of this.tags) setShown(this.nodeOf(tag).find('selected'), tag === current);
    if (current === TAG_NORMAL) return;
    const tagNode = this.nodeOf(current);
    countTagDown(tagNode, leftTime, 'text00287');
    setLabel(tagNode.find('label_intro'), maxDrawTimes === NO_CAP ? '' : getText('text00625', drawTimes, maxDrawTimes));
  }

  guideSpec(): void {
    const introduced = [...this.specCardMap].flatMap(([tag, card]) => (tag <= LAST_INTRODUCED ? [card] : []));
    introduceNewTag(introduced, {
      storageKey: 'dropView_spec_',
      speech: 'text01385',
      light: this.light,
      row: this.view.getNode(ROW)!,
      scrollTo: (tagNode, then) => this.scrollToBtnNode(tagNode, then),
    });
  }

  destroy(): void {
    this.light.destroy();
  }

  private get tags(): number[] {
    return [TAG_NORMAL, ...this.specCardMap.keys()];
  }

  private nodeOf(tag: number): Node {
    return this.view.getNode(`${ROW}/view/content/tag${tag}`)!;
  }

  private scrollToBtnNode(tagNode: Node, then: () => void): void {
    const before = tagNode.parent!.children.filter(child => child.active).indexOf(tagNode);
    this.view.findComponent(ROW, ScrollView)?.scrollToOffset(PITCH * before - LEAD, 0, SCROLL_SECONDS);
    this.view.delayTask(then, SCROLL_SECONDS + 0.01);
  }
}
