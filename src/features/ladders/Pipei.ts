import { anyDot } from '../../common/bars/dots';
import { BattleManager } from '../../common/battle/BattleManager';
import { FullPanel } from '../../common/screen/FullPanel';
import { TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Factory } from '../../widgets/cards/Factory';
import { MATCHMAKING } from './ladders';
import { MATCH_PAGE, PipeiDetail } from './PipeiDetail';
import { sideTabs } from './sideTabs';

/** The matchmaking ladder: live matches against whoever waits, over the tabs of shop, ranking and past matches. */
export class Pipei extends FullPanel {
  declare args: [tab?: 'shop' | null];
  protected readonly settings = { name: 'Pipei', layout: TopUILayout.Pipei };
  private pipei!: PipeiDetail;
  private tabs!: TabHost<'btn_pipei' | 'btn_shop' | 'btn_rank' | 'btn_record'>;

  override handleClose(): void {
    this.pipei.queue.leave(() => super.handleClose());
  }

  protected onOpen(): void {
    const { shop, rank, record } = sideTabs(this, MATCHMAKING, 'content/side', () => this.tabs.refresh());
    this.pipei = new PipeiDetail(this);
    this.tabs = new TabHost(this, 'bot', {
      btn_pipei: { page: MATCH_PAGE, onEnter: () => this.pipei.open() },
      btn_shop: shop,
      btn_rank: rank,
      btn_record: record,
    });
    this.tabs.select(this.args[0] === 'shop' ? 'btn_shop' : 'btn_pipei');
    this.showUser();
    this.onClickNode('user/btn_reward', () => void gcore.uiMgr.openUI('prefab_pipei_rewardView', GameModule.Pipei));
    core.message.on(Events.Event_PipeiBattle_End, this.endBattle, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.showDot, this);
    // The call to his match gets lost with the connection.
    core.message.on(Events.Event_Reconnect_Pipei, () => BattleManager.Instance.isBusy || this.pipei.open(), this);
    User.Instance.openFuncDaily(FuncId.Pipei);
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
  }

  protected override onLeave(): void {
    this.pipei.queue.destroy();
  }

  private showUser(): void {
    const { playerName, playerLv, playerBattlePoint, badage, badageStar } = User.Instance;
    Factory.Instance.createBadgeNode({ pic: badage, star: badageStar }, this.getNode('user/head')!);
    this.setLabel('user/label_name', getText('text02051', playerName, playerLv));
    this.setLabel('user/label_power', getText('text00361', playerBattlePoint));
  }

  private showDot(): void {
    this.setShown('user/btn_reward/redTip', anyDot('kfPvp.rankTaskTips', 'kfPvp.dailyTaskTips'));
  }

  private endBattle(): void {
    // A reconnection during the match has asked for a way back into it.
    User.Instance.inPipeiBattle = false;
    this.pipei.queue.becomeIdle();
    this.tabs.select('btn_pipei');
    this.pipei.refresh();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'pipei:prefab_pipei': Pipei['args'];
  }
}
registerComponent('Pipei', Pipei);
