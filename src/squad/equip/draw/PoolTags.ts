import { ActivityManager } from '../../../common/activity/ActivityManager';
import { countTagDown, introduceNewTag, orderTags } from '../../../common/draw/eventTags';
import { GuideLight } from '../../../common/guide/GuideLight';
import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { ScrollView } from '../../../engine/widgets/ScrollView';
import { type EquipSpecCard, EVENTS } from './tags';

const SCROLL_SECONDS = 0.1;
const SETTLED_SECONDS = 0.11;

/** The strip of tags that choose what the red pool draws from. The normal one has no event. */
export class PoolTags {
  private readonly cards: EquipSpecCard[] = [];
  private readonly content: Node;
  private readonly light = new GuideLight();

  constructor(
    private readonly screen: BaseView,
    private readonly strip: Node,
    private readonly choose: (event?: EquipSpecCard) => void,
  ) {
    this.content = strip.find('view/content')!;
    screen.onClickNode(this.content.find('normal/btn'), () => choose());
    for (const event of EVENTS) {
      const tagNode = this.content.find(`activity_${event.activityId}`)!;
      const activity = ActivityManager.Instance.getActivity(event.activityId);
      tagNode.active = !!activity;
      if (!activity) continue;
      const card = { ...event, tagNode };
      this.cards.push(card);
      this.setCd(card, activity.data.leftTime);
      screen.onClickNode(tagNode.find('btn'), () => choose(card));
    }
    orderTags(this.cards);
    strip.get(ScrollView)!.enabled = this.cards.length > 1;
    this.mark();
  }

  setCd({ tagNode }: EquipSpecCard, leftTime: number): void {
    countTagDown(tagNode, leftTime, 'text00290');
  }

  mark(event?: EquipSpecCard): void {
    const chosen = event?.tagNode ?? this.content.find('normal');
    for (const tag of this.content.children) setShown(tag.find('selected'), tag === chosen);
  }

  /** Points out an event that is new to the player; otherwise chooses the one at this place, counted from 1. */
  introduce(place: number): void {
    const how = {
      storageKey: 'equipDropView_spec_',
      speech: 'text01406',
      light: this.light,
      row: this.strip,
      scrollTo: (tag: Node, then: () => void) => this.scrollTo(tag, then),
    };
    const fresh = this.cards.filter(({ isIntroduced }) => isIntroduced);
    const wanted = this.cards.find(({ tagNode }) => tagNode.siblingIndex === place);
    if (!introduceNewTag(fresh, how) && wanted) this.choose(wanted);
  }

  destroy(): void {
    this.light.destroy();
  }

  private scrollTo(tag: Node, then: () => void): void {
    this.strip.get(ScrollView)!.scrollToOffset(tag.x - tag.width / 2, 0, SCROLL_SECONDS);
    this.screen.delayTask(then, SETTLED_SECONDS);
  }
}
