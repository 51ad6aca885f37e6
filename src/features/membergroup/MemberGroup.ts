import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { fullPortrait } from '../../widgets/cards/playerPictures';

interface Combination {
  /** Also names its pictures. */
  id: number;
  effectIntro: string;
  members: { have: boolean; pic: string; name: string }[];
}

declare module '../../net/Replies' {
  interface Replies {
    'member@getCombinationInfo': { combinationList: Combination[] };
  }
}

/** The groups of players that give an effect to who owns them all. */
export class MemberGroup extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const list = new RecordList<Combination>(this, 'window/tbview', 'prefab_lineNode', (row, group) =>
      this.fill(row, group),
    );
    Network.Instance.send(
      Actions.MemberGetCombinationInfo,
      this.whileOpen(({ data }) => {
        list.show(data.combinationList);
        User.Instance.removeTipsMap('memberCombination');
      }),
    );
  }

  private fill(row: Node, { id, effectIntro, members }: Combination): void {
    for (const part of ['bg', 'tag'])
      this.setSpriteNode(row.find(part), `${part}_${id}/spriteFrame`, GameModule.MemberGroup);
    this.setRichText(row.find('txtEffect'), getText('text00272', effectIntro));
    setLabel(row.find('txtCollect'), getText('text00856', members.filter(({ have }) => have).length, members.length));
    for (const [i, slot] of row.find('content')!.children.entries()) {
      const member = members[i];
      slot.active = member !== undefined;
      if (!member) continue;
      const [portrait, color] = [slot.find('role')!, member.have ? '#FFFFFF' : '#6F6F6F'];
      this.setSpriteNode(portrait, ...fullPortrait(member.pic));
      portrait.get(Sprite)!.color = color;
      setLabel(slot.find('txtName'), member.name, color);
      setShown(slot.find('plate/owned'), member.have);
    }
  }
}

registerComponent('MemberGroup', MemberGroup);
