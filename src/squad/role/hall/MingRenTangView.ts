import { TablePage } from '../../../common/screen/TablePage';
import { gcore } from '../../../core/gcore';
import { setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import type { GreatMemberRecord } from '../../../model/records/squad/GreatMemberRecord';
import { GameModule } from '../../../names/GameModule';
import { NOT_OWNED } from '../../../names/squad/growth';
import { Actions, Network } from '../../../net/Network';
import { Factory } from '../../../widgets/cards/Factory';
import { halfPortrait } from '../../../widgets/cards/playerPictures';

const worth = ({ quality, star }: GreatMemberRecord) => (star === NOT_OWNED ? 0 : 100 * quality + star);

/** The page of the player list with all great members, the owned ones first. */
export class MingRenTangView extends TablePage<GreatMemberRecord> {
  protected readonly cell: [string, string] = ['role/mingrentang/prefab_mingRenCard', GameModule.Common];

  constructor() {
    super('MingRenTangView');
  }

  protected fetch(done: (members: GreatMemberRecord[]) => void): void {
    Network.Instance.send(Actions.GreatMemberGetInfo, ({ data }) =>
      done(data.greatMemberInfo.sort((a, b) => worth(b) - worth(a))),
    );
  }

  protected fillCell(cell: Node, member: GreatMemberRecord): void {
    const { greatMemberId, star, piece, equipMemberId, memberInfo } = member;
    const held = member.ownedPiece ?? 0;
    const card = Factory.Instance.createMingRenNode(member, cell);
    setShown(card.find('redTip'), !!member.hasTips);
    for (const part of ['mask', 'suipian']) setShown(card.find(part), star === NOT_OWNED);
    this.setLabel(card.find('suipian/label_progress'), `${held}/${piece}`);
    const bar = card.find('suipian/sprite_progress')?.get(Sprite);
    if (bar) bar.fillRange = Math.min(1, held / piece);
    setShown(card.find('linkrole'), !!equipMemberId);
    if (equipMemberId) this.setSpriteFrame(card.find('linkrole/view/sprite_role'), ...halfPortrait(memberInfo?.pic));
    setShown(card.find('btn_info'), true);
    const open = () =>
      gcore.uiMgr.openUI('prefab_mingrentangWindow', GameModule.Mingrentang, null, greatMemberId, this, this.refresh);
    this.onClick(card.find('btn_info'), open);
  }
}
