import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { NodeGoals } from '../../engine/motion/tween/goals';
import { tween } from '../../engine/motion/tween/Tween';
import type { Prefab } from '../../engine/prefab/Prefab';
import { registerComponent } from '../../engine/scene/registry';
import { triggerStep } from '../../model/guideEvents';
import type { LeaguePromotion } from '../../model/records/competitions/LeaguePromotion';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { TableView3 } from '../../widgets/tables/TableView3';
import { offerShare, SDKShareType } from '../share/SDKShareCompt';
import { RiseView } from './RiseView';

const FIRST_OVERSEAS_LEAGUE = 12;
const SLIDE_SECONDS = 0.15;
/** What slides in, where to, and after how many seconds. */
const SLIDES: [path: string, goal: NodeGoals, delay: number][] = [
  ['matchNode', { x: 1 }, 0.2],
  ['mid/lv', { x: 6 }, 0.2],
  ['bot', { y: -235 }, 0.2],
  ['mid/buff', { x: 6 }, 0.4],
  ['mid/fan', { x: 6 }, 0.6],
];
const CLOSABLE_AFTER = 0.6;

const worth = ({ quality, sp }: PlayerRecord) => 1000 * (quality ?? 0) + 100 * (sp ?? 0);
const leaguePicture = (level: number) => `textures/sprite_match_${level}/spriteFrame`;

/** A promotion to a higher league. */
export class MatchLvUpDialog extends RiseView {
  declare args: [promotion: LeaguePromotion, onEnd?: () => void];

  private promotion!: LeaguePromotion;

  override onCreate(): void {
    [this.promotion, this.endFunction] = this.args;
    const open = (card?: Prefab) => {
      gcore.uiMgr.showToast(this);
      core.audioMgr.playEffect(MusicRes.TeamLvUp, GameModule.Music);
      this.showGains();
      this.showMarket(card);
      this.slideIn();
    };
    this.resLoader.loadPrefab('role/prefab_commonRoleCard', GameModule.Common, open, this.node, this.whileOpen(open));
  }

  protected tellEnd(): void {
    core.message.dispatchEvent(Events.Event_ExitTeamUpLevel);
    triggerStep(Events.Event_Guide_Trigger_EndLeagueUpgrade, this.promotion.leagueLv);
  }

  private showGains(): void {
    const { oldLeagueLv, leagueLv, memberLimitLv, goldAdd, fansAdd } = this.promotion;
    const head = this.findComponent('head', Skeleton);
    head?.play('idle2');
    head?.queue('idle1', true);
    this.setSpriteNode('matchNode/sprite_old', leaguePicture(oldLeagueLv), GameModule.Team);
    this.setSpriteNode('matchNode/sprite_new', leaguePicture(leagueLv), GameModule.Team);
    this.setShown('mid/lv', !!memberLimitLv);
    this.setLabel('mid/lv/txtNum', memberLimitLv ?? '');
    this.setLabel('mid/buff/txtNum', goldAdd ?? '');
    this.setLabel('mid/fan/txtNum', fansAdd ?? '');
  }

  private showMarket(card?: Prefab): void {
    const players = [...(this.promotion.marketMemberShopList ?? [])].sort((a, b) => worth(b) - worth(a));
    this.setShown('bot', !!card && players.length > 0);
    if (!card) return;
    this.findComponent('bot/table', TableView3)?.init(players.length, card, (cell, index) =>
      CardFactory.Instance.setCommonRoleCard(cell, players[index]!),
    );
  }

  private slideIn(): void {
    for (const [path, goal, delay] of SLIDES)
      this.addTween(tween(this.getNode(path)!).delay(delay).to(SLIDE_SECONDS, goal).start());
    this.delayTask(() => {
      const isOverseas = this.promotion.leagueLv >= FIRST_OVERSEAS_LEAGUE;
      if (isOverseas) Logger.info('巴西版本联赛分享');
      offerShare(this.node, isOverseas ? SDKShareType.MatchUp_Baxi : SDKShareType.MatchUp);
      this.onClickNode('mask', this.tapped);
    }, CLOSABLE_AFTER);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'match:prefab_matchLvUp_popWindow': MatchLvUpDialog['args'];
  }
}
registerComponent('MatchLvUpDialog', MatchLvUpDialog);
