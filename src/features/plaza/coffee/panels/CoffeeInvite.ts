import { RecordList } from '../../../../common/screen/RecordList';
import { type Tab, TabHost } from '../../../../common/screen/TabHost';
import { WindowDialog } from '../../../../common/screen/WindowDialog';
import { core } from '../../../../core/core';
import { getText } from '../../../../core/text/LanguageMgr';
import { setLabel, setPressable, setRichText, setShown } from '../../../../core/view/widgets';
import { escapeText } from '../../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../../engine/scene/Node';
import { registerComponent } from '../../../../engine/scene/registry';
import { triggerGuide } from '../../../../model/guideEvents';
import { User } from '../../../../model/User';
import { Events } from '../../../../names/Events';
import { Actions, Network } from '../../../../net/Network';
import { Factory } from '../../../../widgets/cards/Factory';
import type { CoffeeField } from '../CoffeeField';
import type { Recommended } from '../records';

const TAGS = { union: 1, friend: 2 };
type TagName = keyof typeof TAGS;

/** Members of the association and friends, whom the orderer may ask to make his drink. */
export class CoffeeInvite extends WindowDialog {
  declare args: [field: CoffeeField];
  protected override readonly settings = { grows: true };
  /** Entries, not players: a list that is fetched anew has no marks. */
  private readonly invited = new WeakSet<Recommended>();

  protected onOpen(): void {
    const tabs = new TabHost(this, 'window/tags', { union: this.makeTab('union'), friend: this.makeTab('friend') });
    tabs.select('union');
    this.onClickNode('window/union/btnRefresh', tabs.refresh);
    core.message.on(Events.Event_Coffee_EnterRole, this.handleClose, this);
  }

  protected override onGrown(): void {
    triggerGuide(Events.Event_Guide_Trigger_EnterCoffeeInvite);
  }

  private makeTab(name: TagName): Tab {
    const page = `window/${name}`;
    const list: RecordList<Recommended> = new RecordList(this, `${page}/tableview`, 'prefab_lineNode', (row, player) =>
      this.fill(row, player, name, () => list.show(list.records)),
    );
    const show = (players: Recommended[]) => list.showFromStart([...players].sort((a, b) => b.coffeeLv - a.coffeeLv));
    return {
      page,
      once: true,
      fetch: ready =>
        Network.Instance.send(
          Actions.CoffeeGetRecommend,
          ({ data }) => ready(() => show(data.recommendList)),
          TAGS[name],
          Number(this.args[0].inGuide),
        ),
    };
  }

  private fill(row: Node, player: Recommended, tag: TagName, redraw: () => void): void {
    const { playerId, playerName, pic, coffeeLv, serverName, onlineState } = player;
    const isFriend = tag === 'union' && User.Instance.social?.getFriend(playerId);
    const isInvited = this.invited.has(player);
    Factory.Instance.createBadgeNodeByStr(pic, row.find('head/spr')!, 1);
    setRichText(row.find('rich_name'), getText(isFriend ? 'text00503' : 'text00014', escapeText(playerName)));
    setLabel(row.find('txtLv'), getText('text00504', coffeeLv));
    setLabel(row.find('label_server'), serverName ?? '');
    setShown(row.find('on'), onlineState === 1);
    setShown(row.find('off'), onlineState !== 1);
    setLabel(row.find('btnInvite/txt'), getText(isInvited ? 'text00505' : 'text00506'));
    setPressable(row.find('btnInvite'), !isInvited);
    const sent = this.whileOpen(() => {
      this.invited.add(player);
      redraw();
    });
    this.onClickNode(row.find('btnInvite'), () => Network.Instance.send(Actions.CoffeeInvite, sent, playerId));
  }
}

declare module '../../../../core/view/Views' {
  interface Views {
    'coffeeinvite:prefab_coffeeInvite': CoffeeInvite['args'];
  }
}
registerComponent('CoffeeInvite', CoffeeInvite);
