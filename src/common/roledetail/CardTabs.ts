import type { OwnCardDetail } from '../../model/records/squad/GrowthRecord';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import type { CardFace } from './CardFace';
import type { CardHost } from './CardHost';
import { LevelPanel } from './LevelPanel';
import { StarPanel } from './StarPanel';
import { SkinPanel } from './skin/SkinPanel';

const TABS = {
  level: { button: 'window/btn_level_tag', page: 'window/upLevel' },
  star: { button: 'window/btn_star_tag', page: 'window/upStar' },
  skin: { button: 'window/btn_skin_tag', page: 'window/skin' },
};
type Tag = keyof typeof TABS;
const TAGS = Object.keys(TABS) as Tag[];

/** The three pages on which one of the user's cards is worked on. */
export class CardTabs {
  readonly star: StarPanel;
  private readonly level: LevelPanel;
  private readonly skin: SkinPanel;
  private tag: Tag = 'level';
  private card!: OwnCardDetail;

  constructor(
    private readonly host: CardHost,
    private readonly face: CardFace,
  ) {
    this.level = new LevelPanel(host, face);
    this.star = new StarPanel(host);
    this.skin = new SkinPanel(host, face, () => this.initTagShow());
    for (const tag of TAGS) host.onClickNode(TABS[tag].button, () => this.choose(tag));
  }

  show(card: OwnCardDetail): void {
    this.card = card;
    this.level.setUpLv(card);
    this.choose(this.tag);
  }

  private choose(tag: Tag): void {
    this.tag = tag;
    this.initTagShow();
    // A skin that was only tried on comes off.
    this.face.showPortrait(this.card);
    if (tag === 'star') this.star.setUpStar(this.card);
    if (tag === 'skin') this.skin.handleInfo(this.card);
  }

  private initTagShow(): void {
    const { host, tag } = this;
    const skins = User.Instance.isFuncOpen(FuncId.Skin) ? (this.card.avatarList ?? []) : [];
    const dots: Record<Tag, boolean> = {
      level: tag !== 'level' && this.level.needLeveRedTip,
      star: tag !== 'star' && !!this.card.canUpStar,
      skin: skins.some(({ newFlag }) => newFlag === 1),
    };
    for (const each of TAGS) {
      const { button, page } = TABS[each];
      host.setShown(button, each !== 'skin' || skins.length > 0);
      host.setShown(`${button}/selected`, each === tag);
      host.setShown(`${button}/redTip`, dots[each]);
      host.setShown(page, each === tag);
    }
    host.setShown('window/mid', tag !== 'skin');
    host.setShown('window/top/detail/equip/bar', tag === 'level');
  }
}
