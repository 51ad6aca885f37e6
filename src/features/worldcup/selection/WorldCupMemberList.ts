import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { clickRole } from '../../../common/tips/people';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { GameConst } from '../../../model/const/GameConst';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { Qualifier, Qualifiers } from '../records';
import { bindRoundTabs, roundWord } from '../rounds';

/** Who plays for each country, by the round in which he was chosen. */
export class WorldCupMemberList extends WindowDialog {
  declare args: [Qualifiers];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const list = new RecordList<Qualifier>(this, 'window/table', 'prefab_worldcup_memberlist_role', (row, qualifier) =>
      this.fill(row, qualifier),
    );
    bindRoundTabs(this, 'window/tabs', 1, round => {
      this.setLabel('window/label_round', getText('text01155', roundWord(round)));
      list.showFromStart(this.args[0].roundList.at(round - 1)?.countryList ?? []);
    });
  }

  private fill(row: Node, qualifier: Qualifier): void {
    const { playerId, name, avatar, pic, countryName, serverName } = qualifier;
    const cards = CardFactory.Instance;
    cards.setAvatarHead(row.find('head/view/pic')!, avatar || GameConst.default_avatar);
    setShown(row.find('head'), !!pic);
    setShown(row.find('sprite_country'), !!pic);
    if (pic) cards.setCountry(row.find('sprite_country'), pic);
    setLabel(row.find('label_name'), pic ? name || countryName : playerId);
    setLabel(row.find('label_server'), serverName);
    setLabel(row.find('label_country'), countryName);
    this.onClickNode(row.find('head'), () => clickRole(qualifier, false));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'worldcup-memberlist:prefab_worldcup_memberlist': WorldCupMemberList['args'];
  }
}
registerComponent('WorldCupMemberList', WorldCupMemberList);
