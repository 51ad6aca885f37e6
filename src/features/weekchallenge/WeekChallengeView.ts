import { offerAttempts } from '../../common/shop/attempts';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { atLeastAMinute } from '../../core/util/texts/durationTexts';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { triggerGuide } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import type { Challenge, WeekInfo } from './records';
import { DETAIL, WeekDetail } from './WeekDetail';

/** On the screen, and in the detail window. */
const TIMES_LINES = ['botBg/times', `${DETAIL}/window/top/buyTimes`];

/** Those of today first. */
const sorted = ({ powerWeekList, dayWeek }: WeekInfo) =>
  [...powerWeekList].sort(
    (a, b) => Number(b.open.includes(dayWeek)) - Number(a.open.includes(dayWeek)) || a.powerId - b.powerId,
  );

/** The cards of the week's challenges, and the times that are left for them. */
export class WeekChallengeView {
  private readonly detail: WeekDetail;

  constructor(private readonly view: BaseView) {
    this.detail = new WeekDetail(view, () => this.GetWeekPowerInfo());
  }

  GetWeekPowerInfo(): void {
    Network.Instance.send(
      Actions.GetWeekPowerInfo,
      this.view.whileOpen(({ data }) => this.draw(data)),
    );
  }

  private draw(week: WeekInfo): void {
    const { view } = this;
    const { nextUnlockLv, cd, freeTimes, maxTimes, dayWeek } = week;
    const challenges = sorted(week);
    for (const [index, card] of view.getNode('content/prefab_week/scroll/view/content')!.children.entries()) {
      card.active = index < challenges.length;
      if (card.active) this.fillCard(card, challenges[index], dayWeek);
    }
    view.setRichText('info/rich_info', nextUnlockLv === -1 ? getText('text00456') : getText('text00457', nextUnlockLv));
    view.setRichText('info/rich_info2', getText('text00458', Tool.ms2DHM3(atLeastAMinute(cd))));
    for (const line of TIMES_LINES) {
      view.setRichText(`${line}/rich_times`, getText(freeTimes === 0 ? 'text00459' : 'text00460', freeTimes, maxTimes));
      view.onClickNode(`${line}/btn_add`, () => this.buyTimes(week));
    }
    triggerGuide(Events.Event_Guide_Trigger_EnterChallengeEnter);
    core.message.dispatchEvent(Events.Event_EnterWeekChallenge);
  }

  private fillCard(card: Node, challenge: Challenge, today: number): void {
    const { powerId, name, open, dropIntro } = challenge;
    this.view.setSpriteNode(card.find('bg'), `texture/sprite_weekCard_${powerId}`, GameModule.BiSaiChallenge, false);
    setLabel(card.find('txt_name'), name ?? '');
    setLabel(card.find('txt_days'), getText('challenge.days', open.map(day => Tool.getDay(day)).join('、')));
    setLabel(card.find('txt_intro'), dropIntro);
    setShown(card.find('mask'), !open.includes(today));
    this.view.onClickNode(card, () => this.detail.show(challenge));
  }

  private buyTimes({ freeTimes, buyCost, buyTimes, buyLimit }: WeekInfo): void {
    const bought = () => {
      toast('text00461');
      this.detail.refresh();
    };
    offerAttempts(
      {
        name: 'text01333',
        pic: 'icon_tiaozhansai',
        left: freeTimes,
        cost: buyCost,
        buyTimes,
        max: buyLimit,
        preview: Actions.PowerPreViewBuyTimes,
        buy: Actions.PowerBuyWeekTimes,
      },
      bought,
    );
  }
}
