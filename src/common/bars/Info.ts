/*
 * Fills the head part of the top bar from User.Instance, writing straight into nodes of the view
 * it is given. TopUIView builds it once, calls show when a layout picks a head, and update when
 * the player's data changes. The two don't depend on each other, so a block may be filled while it
 * is hidden. Red dots and the avatar can also be refreshed alone, without touching the labels and
 * bars.
 */
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { HeadType } from '../../names/screens/topBar';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { anyDot, countOf } from './dots';

const PROFILE_LEVEL = 2;

/** The head beside the currencies: the player's, the association's, or none. */
export class Info {
  constructor(private readonly root: BaseView) {
    root.onClickNode('role/userhead', openProfile);
    root.onClickNode('union/unionhead', () => core.message.dispatchEvent(Events.Event_Union_EnterUnionView));
  }

  show(head: HeadType): void {
    this.root.setShown('role', head === HeadType.user);
    this.root.setShown('union', head === HeadType.union);
  }

  update(): void {
    // A view marked as closing no longer has its nodes written to.
    if (this.root.markClose) return;
    this.updateRole();
    this.updateUnion();
    this.updateTip();
  }

  updateTip(): void {
    // The counter lights the dot by itself from 1 upwards, even when none of the four flags is
    // set.
    const hasNewLook = anyDot('avatar', 'title', 'teamDress', 'teamField') || countOf('role.headPicTips') >= 1;
    this.root.setShown('role/sprite_tip', hasNewLook);
    this.root.setShown('union/sprite_tip', anyDot('fifa.hasTechReward'));
  }

  updateAvatarNode(): void {
    CardFactory.Instance.setAvatarHead(this.root.getNode('role/userhead/prefab_headAvatar')!, User.Instance.avatar);
  }

  private updateRole(): void {
    const { playerBattlePoint, playerLv, playerName, playerExp, playerNextExp } = User.Instance;
    this.updateAvatarNode();
    this.root.setLabel('role/power/label_power', playerBattlePoint);
    this.root.setLabel('role/userhead/label_lv', getText('text00544', playerLv));
    this.root.setLabel('role/username/label_username', playerName);
    this.fillBar('role/exp/sprite_exp', playerExp, playerNextExp);
  }

  private updateUnion(): void {
    const { unionData } = User.Instance;
    // Without an association the block keeps its last contents; whether it is visible is up to
    // show.
    if (!unionData) return;
    this.root.setLabel('union/unionname/label_name', unionData.name);
    this.root.setLabel('union/level/label_lv', getText('text00529', unionData.lv));
    this.fillBar('union/exp/sprite_exp', unionData.exp, unionData.needExp);
    const emblem = `texture/unionHead/sprite_${unionData.pic}/spriteFrame`;
    this.root.setSpriteNode('union/unionhead/sprite_head', emblem, GameModule.Common, false);
  }

  /** At the highest level nothing more is needed, and the bar is full. */
  private fillBar(path: string, exp: number, needed: number): void {
    // With 150 of 200 the bar stands at 0.75, and with 250 of 200 it stops at 1. A need of 0 skips
    // the division, since 0 / 0 would give NaN.
    this.root.findComponent(path, Sprite)!.fillRange = needed ? Math.min(1, exp / needed) : 1;
  }
}

function openProfile(): void {
  // A tap at level 1 does nothing and gives no message; level 2 is enough.
  if (User.Instance.playerLv < PROFILE_LEVEL) return;
  void gcore.uiMgr.openPanel('prefab_team', GameModule.Team);
}
