import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { AttrConst } from '../../../model/const/display/AttrConst';
import { GameModule } from '../../../names/GameModule';
import { ATTR_SOURCES, type AttrBreakdown, type AttrSource } from '../../../names/squad/attrs';
import { Actions, Network } from '../../../net/Network';
import { WindowDialog } from '../../screen/WindowDialog';
import { attrOrder } from '../cardRules';

const SOURCE_TEXTS: Record<AttrSource, string> = {
  attrSmall: 'text00574',
  attrSkill: 'text00575',
  attrEquip: 'text00576',
  attrFormation: 'text00577',
  attrCoach: 'text00578',
  attrFifa: 'text00579',
  attrTitle: 'text00580',
  attrCollection: 'text00581',
  attrSkin: 'text00582',
  attrGreatMember: 'text02119',
  attrNumberSkill: 'text02235',
};
const IDLE_SOURCE = 110;
const OPAQUE = 255;

/** Where each attribute of a card comes from. */
export class RoleDetailPop extends WindowDialog {
  declare args: [
    id: number,
    memberType: number,
    pioneerType: number,
    isNpc?: boolean,
    playerData?: { playerId: string } | null,
  ];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const [id, , , isNpc, playerData] = this.args;
    const show = this.whileOpen(({ data }: { data: AttrBreakdown }) => this.showLines(data));
    if (isNpc) Network.Instance.send(Actions.MemberNpcDetailAttr, show, id);
    else if (playerData) Network.Instance.send(Actions.MemberGetOtherMemberAttr, show, playerData.playerId, id);
    else Network.Instance.send(Actions.MemberDetailAttr, show, id);
  }

  private showLines(breakdown: AttrBreakdown): void {
    const [, memberType, pioneerType] = this.args;
    for (const [k, key] of attrOrder(memberType, pioneerType).entries()) {
      const line = this.getNode(`window/line${k + 1}`)!;
      line.active = true;
      this.setLabel(line.find('txt_name'), getText('text00573', AttrConst.getAttrConst(key).mainTag));
      this.setLabel(line.find('attrAll'), breakdown.attrAll[key]);
      this.setSpriteNode(line.find('icon'), `textures/sprite_icon_Affect_${key}`, GameModule.Role);
      for (const source of ATTR_SOURCES) {
        const value = breakdown[source]?.[key] ?? 0;
        this.setLabel(line.find(source), getText(SOURCE_TEXTS[source], value));
        line.find(source)!.opacity = value ? OPAQUE : IDLE_SOURCE;
      }
    }
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/prefab_comRoleDetailPop': RoleDetailPop['args'];
  }
}
registerComponent('RoleDetailPop', RoleDetailPop);
