import { TipManager } from '../../../common/tips/TipManager';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { isUser } from '../../../model/isUser';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import type { Association } from '../records';
import type { UnionData } from '../street/UnionData';

const INFO = 'content/infoContent/bg/playerContent/info';
const SLIDER = 'content/infoContent/bg/playerContent/slider';
const CLUBS = 'content/infoContent/bg/rank/view/content';

/** The path of an emblem's picture in the module common. */
export const emblemPath = (pic: string): string => `texture/unionHead/sprite_${pic}`;

/** The hall's first tab: name, emblem and level of the association, and its best clubs. */
export class UnionInfoView {
  constructor(
    private readonly view: BaseView,
    private readonly association: UnionData,
  ) {
    view.setShown(`${INFO}/name/btnName`, User.Instance.riskControlMode === 0);
    view.onClickNode(`${INFO}/name/btnName`, () => this.asLeader(() => this.rename()));
    view.onClickNode(`${INFO}/btnHead`, () => this.asLeader(() => this.changeEmblem()));
  }

  get record(): Association {
    return this.association.data;
  }

  draw(): void {
    const { view } = this;
    const { id, name, pic, lv, exp, needExp, isMaxLv } = this.record;
    view.setLabel(`${INFO}/name/txtName`, name);
    view.setLabel(`${INFO}/txtLv/txt`, getText('text00011', lv));
    view.setLabel(`${INFO}/txtId/txt`, id);
    view.setSpriteNode(`${INFO}/btnHead/sprite_head`, emblemPath(pic), GameModule.Common);
    view.setLabel(`${SLIDER}/txt`, isMaxLv ? getText('text00232') : getText('text00217', exp, needExp));
    view.findComponent(`${SLIDER}/progress`, Sprite)!.fillRange = isMaxLv ? 1 : exp / needExp;
    for (const place of [1, 2, 3]) this.drawClub(`${CLUBS}/node${place}`, this.record.topClubs[place - 1]);
  }

  /** Fetches the record anew, and draws it. */
  refresh(onDrawn: () => void): void {
    this.association.refresh(
      this.view.whileOpen(() => {
        this.draw();
        onDrawn();
      }),
    );
  }

  private drawClub(path: string, club?: Association['topClubs'][number]): void {
    const { view } = this;
    view.setShown(path, !!club);
    if (!club) return;
    view.setSpriteNode(`${path}/head/icon`, `texture/country/${club.pic}`, GameModule.Common);
    view.setLabel(`${path}/txtName`, club.name);
    view.setLabel(`${path}/txtSort`, club.rank);
    view.setLabel(`${path}/txtLv`, getText('text00892', club.lv));
    view.setLabel(`${path}/zhanli/txtNum`, club.battlePoint);
    view.setLabel(`${path}/txtHy`, club.activePoint);
    view.onClickNode(
      `${path}/head`,
      () => void gcore.uiMgr.openUI('view/prefab_clubDetail', GameModule.UnionTeam, null, club.clubId),
    );
  }

  private asLeader(act: () => void): void {
    if (isUser(this.record.topPlayers[0]?.playerId)) act();
    else toast('text01139');
  }

  private rename(): void {
    const renamed = () => this.refresh(() => toast('text01064'));
    TipManager.Instance.showRenameUnion(renamed, this.record.changeNameCd ?? -1, this.record.name);
  }

  private changeEmblem(): void {
    void gcore.uiMgr.openUI('prefab_unionHeadChange', GameModule.UnionUI, null, this, this.record.pic);
  }
}
