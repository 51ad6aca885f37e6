import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { OwnCardDetail, SkinRecord } from '../../../model/records/squad/GrowthRecord';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { RecordList } from '../../screen/RecordList';
import { toast } from '../../tips/toast';
import type { CardFace } from '../CardFace';
import type { CardHost } from '../CardHost';
import { SkinPreview } from './SkinPreview';

const PAGE = 'window/skin';

const byWorth = (a: SkinRecord, b: SkinRecord) =>
  Number(b.equip) - Number(a.equip) || Number(b.unlock) - Number(a.unlock) || b.quality - a.quality;

/** Lists a card's skins, shows the chosen one, and puts it on. */
export class SkinPanel {
  private readonly list: RecordList<SkinRecord>;
  private readonly preview: SkinPreview;
  private skins: SkinRecord[] = [];
  private curSelectedInfo?: SkinRecord;
  /** Only the owned ones are listed. */
  private showHas = false;

  /** @param checkSkinTagRedTip a skin is new no more */
  constructor(
    private readonly host: CardHost,
    private readonly face: CardFace,
    private readonly checkSkinTagRedTip: () => void,
  ) {
    this.list = new RecordList(host, `${PAGE}/list`, 'prefab_card_node3', (cell, skin) => this.fillCell(cell, skin));
    this.preview = new SkinPreview(host, host.getNode(`${PAGE}/stage`)!);
    host.onClickNode(`${PAGE}/btn_has`, () => this.toggleOwned());
    host.onClickNode(`${PAGE}/btn_use`, () => this.clickUse());
  }

  handleInfo({ avatarList }: OwnCardDetail): void {
    this.skins = [...avatarList].sort(byWorth);
    this.showHas = false;
    this.setSelectedInfo(this.skins.find(({ equip }) => equip));
  }

  private toggleOwned(): void {
    this.showHas = !this.showHas;
    if (this.showHas && this.curSelectedInfo) this.setSelectedInfo(this.skins.find(({ unlock }) => unlock));
    else this.showList();
  }

  private showList(): void {
    this.host.setShown(`${PAGE}/btn_has/sprite_tick`, this.showHas);
    this.list.show(this.skins.filter(({ unlock }) => unlock || !this.showHas));
  }

  private setSelectedInfo(skin: SkinRecord | undefined): void {
    const { host } = this;
    this.curSelectedInfo = skin;
    this.showList();
    host.setShown(`${PAGE}/btn_use`, !!skin?.unlock && !skin.equip);
    if (!skin) return;
    host.setLabel(`${PAGE}/label_name`, skin.name);
    host.setRichText(`${PAGE}/rich_buff`, skin.buffIntro ? `<b>${skin.buffIntro}</b>` : getText('text01054'));
    host.setLabel(`${PAGE}/label_use`, skin.equip ? getText('text01339') : skin.unlock ? '' : getText('text01340'));
    this.face.showPortrait(skin);
    this.preview.show(skin.pic);
  }

  private fillCell(cell: Node, skin: SkinRecord): void {
    const { host } = this;
    setLabel(cell.find('label_name'), skin.name);
    setShown(cell.find('redTip'), skin.newFlag === 1);
    setShown(cell.find('mask'), !skin.unlock);
    setShown(cell.find('tick'), skin.equip);
    setShown(cell.find('select'), skin === this.curSelectedInfo);
    host.setSpriteNode(cell.find('sprite_card'), `texture/res/sprite_${skin.pic}`, GameModule.Common, false);
    host.setSpriteNode(cell.find('sprite_bg'), `texture/bg/sprite_item_bg${skin.quality}`, GameModule.Common, false);
    host.onClickNode(cell, () => (skin.newFlag === 1 ? this.markSeen(skin) : this.setSelectedInfo(skin)));
  }

  private markSeen(skin: SkinRecord): void {
    const seen = () => {
      skin.newFlag = 0;
      toast('text00572');
      this.showList();
      this.checkSkinTagRedTip();
    };
    Network.Instance.send(Actions.MemberMarkMemberAvatar, this.host.whileOpen(seen), skin.id);
  }

  private clickUse(): void {
    const { host, curSelectedInfo: skin } = this;
    if (skin)
      Network.Instance.send(
        Actions.MemberSaveAvatar,
        () => host.updateMemberInfo(null, true),
        host.playerMemberId,
        skin.id,
      );
  }
}
