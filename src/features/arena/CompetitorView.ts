import { BattleManager } from '../../common/battle/BattleManager';
import { offerAttempts } from '../../common/shop/attempts';
import { clickRole } from '../../common/tips/people';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import { setLabel, setRichText } from '../../core/view/widgets';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import type { Node } from '../../engine/scene/Node';
import { ColorAuto } from '../../names/ColorAuto';
import { Actions } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import type { ArenaView } from './ArenaView';
import { pagePath } from './paths';
import type { ArenaInfo, Opponent } from './records';

const PLENTY = 5;

const colorOf = (times: number) => (times > PLENTY ? ColorAuto.Green : times > 0 ? ColorAuto.White : ColorAuto.Red);

/** The arena's tab of opponents, with the fight times. */
export class CompetitorView {
  private readonly ui: Node;

  constructor(private readonly view: ArenaView) {
    this.ui = view.getNode(pagePath('competitor'))!;
    view.onClickNode(this.ui.find('btn_change'), () => view.reFreshCompetitor());
  }

  updateUI(info: ArenaInfo): void {
    for (const [index, card] of this.ui.find('ItemList/view/content')!.children.entries()) {
      const opponent = info.opponents[index];
      card.active = !!opponent;
      if (opponent) this.fillCard(card, opponent);
    }
    const line = this.ui.find('richText_league_times')!;
    setRichText(line, getText('text00359', colorOf(info.times), info.times));
    this.view.onClickNode(line.find('btn_add'), () => this.buyTimes(info));
  }

  private fillCard(card: Node, opponent: Opponent): void {
    const { rank, badge, star, teamName, lv, battlePoint, reward } = opponent;
    setLabel(card.find('label_sort'), rank);
    Factory.Instance.createBadgeNode({ pic: badge, star }, card.find('head')!);
    setRichText(card.find('richText_name'), getText('text00360', escapeText(teamName), lv));
    setLabel(card.find('label_power'), getText('text00361', NumberUtil.formatNumber1(battlePoint)));
    for (const [index, line] of card.find('reward')!.children.entries()) {
      line.active = index < reward.length;
      if (line.active) setRichText(line, getText('text00362', reward[index].pic, reward[index].num));
    }
    this.view.onClickNode(card.find('head'), () => clickRole(opponent));
    this.view.onClickNode(card.find('btn_league'), () => BattleManager.Instance.createArenaBattle(opponent.arenaId));
  }

  private buyTimes({ times, buyFightCost, buyTimes, maxTimes }: ArenaInfo): void {
    offerAttempts(
      {
        name: 'text01268',
        pic: 'icon_jingjichang',
        left: times,
        cost: buyFightCost,
        buyTimes,
        max: maxTimes,
        preview: Actions.PreviewBuyFightTimes,
        buy: Actions.BuyArenaFightTimes,
      },
      () => this.view.getArenaData(),
    );
  }
}
