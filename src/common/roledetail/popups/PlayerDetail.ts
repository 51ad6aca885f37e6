import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../../engine/scene/registry';
import type { RemotePlayer } from '../../../model/records/society/RemotePlayer';
import type { CardView } from '../../../model/records/squad/CardRecord';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { Factory } from '../../../widgets/cards/Factory';
import { AvatarFactory } from '../../avatar/AvatarFactory';
import { RecordList } from '../../screen/RecordList';
import { TabHost } from '../../screen/TabHost';
import { WindowDialog } from '../../screen/WindowDialog';
import type { DetailButton } from '../../tips/people';
import { type CardArgs, CardMode } from '../CardSource';

/** A manager as others see him, with his squad by position. */
export class PlayerDetail extends WindowDialog {
  declare args: [playerId: string, left?: DetailButton | null, right?: DetailButton | null];

  protected onOpen(): void {
    const [playerId, left, right] = this.args;
    if (left) this.showButton('window/buttons/btn_left', left);
    if (right) this.showButton('window/buttons/btn_right', right);
    this.setShown('window/label_hint', !left && !right);
    const show = ({ data }: { data: { data: RemotePlayer } }) => {
      this.showManager(data.data);
      this.showSquad(data.data);
    };
    Network.Instance.send(Actions.GetPlayerDetail, this.whileOpen(show), playerId);
  }

  private showButton(path: string, { txt, picStr, func, clickClose }: DetailButton): void {
    this.setShown(path, true);
    this.setLabel(`${path}/txt`, txt);
    this.setSpriteNode(path, `texture/btn/${picStr}`, GameModule.Common, false);
    this.onClickNode(path, () => {
      func();
      if (clickClose) this.handleClose();
    });
  }

  private showManager({ avatar, playerBattlePoint, playerId, badge, star, name, lv, clubInfo }: RemotePlayer): void {
    const figure = this.findComponent('window/top/avatar', Skeleton)!;
    this.setShown('window/top', true);
    AvatarFactory.Instance.setAvatar(figure, avatar);
    figure.play('idle', true);
    this.setLabel('window/top/power/label_power', playerBattlePoint);
    this.setLabel('window/top/label_id', playerId);
    Factory.Instance.createBadgeNode({ pic: badge, star }, this.getNode('window/top/head')!, 1);
    this.setRichText('window/top/rich_name', getText('text00587', escapeText(name), lv));
    this.setShown('window/top/club', !!clubInfo);
    if (!clubInfo) return;
    this.setLabel('window/top/club/txt', getText('text00589', clubInfo.name));
    CardFactory.Instance.setCountry(this.getNode('window/top/club/sprite_club'), clubInfo.pic);
  }

  private showSquad(manager: RemotePlayer): void {
    const list = new RecordList<CardView>(this, 'window/cards', 'role/prefab_commonRoleCard', (cell, card) => {
      CardFactory.Instance.setCommonRoleCard(cell, card, true, true);
      const args: CardArgs = [CardMode.remote, card.memberId, null, true, card, null, null, manager];
      this.onClickNode(cell, () => gcore.uiMgr.openCommUI('role/prefab_commonRoleDetail', null, ...args));
    });
    const tab = (position: number) => ({
      onEnter: () => list.showFromStart((manager.memberList ?? []).filter(({ memberType }) => memberType === position)),
    });
    const tabs = { Toggle1: tab(0), Toggle2: tab(1), Toggle3: tab(2), Toggle4: tab(3), Toggle5: tab(4) };
    new TabHost(this, 'window/tabs', tabs).select('Toggle5');
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/prefab_playerDetail': PlayerDetail['args'];
  }
}
registerComponent('PlayerDetailView', PlayerDetail);
