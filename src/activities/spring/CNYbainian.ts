import { fillSlot } from '../../common/claim/fillSlots';
import { Podium } from '../../common/rank/Podium';
import type { RankLine } from '../../common/rank/RankLine';
import { TipManager } from '../../common/tips/TipManager';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { parseAvatar } from '../../model/records/avatarString';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import type { ClaimReply } from '../frame/ActivityModel';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { SPRING_POPUP } from './CNYSign';
import type { GreetingsInfo } from './records';
import { lineOf } from './redBags';

const PLACES = [1, 2, 3];

const greetedOf = ({ hasGreetingsRank }: GreetingsInfo) =>
  hasGreetingsRank ? hasGreetingsRank.split(',').map(Number) : [];

/** Whoever leads wears the costume of the god of wealth. */
const inCostume = (line: RankLine): RankLine => ({
  ...line,
  avatar: `hair_caishen,face_caishen,clothes_caishen_l,pants_caishen_q,${parseAvatar(line.avatar ?? '').skinColor},`,
});

/** The first three of the red bags' ranking, who are greeted for a reward, and a float for contribution. */
export class CNYbainian extends ActivityWindow<GreetingsInfo> {
  protected readonly settings: ActivitySettings = {
    ...SPRING_POPUP,
    id: ActivityId.CNYbaiNian,
    claimOrder: 'popupFirst',
    closers: ['window/btn_close', 'btn_back'],
    layout: TopUILayout.CNYbainian,
  };
  private readonly podium = new Podium(this, 'window/node_role');

  protected onOpen(): void {
    this.onClickNode('window/content/btn_go', goToPlaza);
    this.onClickNode('window/content/btn_exchange', this.exchange);
    this.onClickNode(
      'window/content/btn_rank',
      () => void gcore.uiMgr.openUI('bainian/prefab_rankRedbag', this.module),
    );
  }

  protected draw(info: GreetingsInfo): void {
    const [price] = info.cost;
    if (price) User.Instance.fifaContribution = price.currNum;
    gcore.uiMgr.topUI?.res.updateNum();
    this.podium.show(info.rankInfo.map(lineOf).map((line, index) => (index === 0 ? inCostume(line) : line)));
    for (const place of PLACES) this.showGreeting(place, info);
    fillSlot(this.getNode('window/content/item_huache')!, info.carReward[0]);
    this.setLabel('window/content/txtTip', getText('text00316', price?.num));
  }

  protected override hasTip(info: GreetingsInfo): boolean {
    return greetedOf(info).length < Math.min(PLACES.length, info.rankInfo.length);
  }

  private showGreeting(place: number, info: GreetingsInfo): void {
    const button = this.getNode(`window/greetings/btn_bainian${place}`)!;
    const isGreeted = greetedOf(info).includes(place);
    setPressable(button, !isGreeted);
    setShown(button, place <= info.rankInfo.length);
    setShown(button.find('redTip'), !isGreeted);
    setLabel(button.find('txt'), getText(isGreeted ? 'spring.greeted' : 'spring.greet'));
    this.onClickNode(button, () => this.claim(place));
  }

  private exchange(): void {
    const price = this.info?.cost[0];
    if (!price) return;
    if (price.num > User.Instance.fifaContribution) return toast('text00314');
    const take = ({ data }: { data: unknown }) => this.model.grant(data as ClaimReply, { order: 'popupFirst' });
    Network.Instance.send(Actions.ActivityBuy, take, this.settings.id, '');
  }
}

function goToPlaza(): void {
  if (!User.Instance.isFuncOpen(FuncId.Union)) return TipManager.Instance.openTips(FuncId.Union);
  gcore.uiMgr.closeAllDialog();
  void gcore.uiMgr.openPanel(UI.union, GameModule.Union);
}

registerComponent('CNYbainian', CNYbainian);
