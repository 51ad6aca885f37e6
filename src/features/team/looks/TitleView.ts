import { RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { CommonUtil } from '../../../common/ui/CommonUtil';
import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { TitleRecord } from '../../../model/records/LookRecords';
import { Actions, Network } from '../../../net/Network';
import type { ManagerFigure } from '../ManagerFigure';
import { setPicture, showIntro, showMarks, showTimeLeft } from './marks';

const WORN = 2;
const SPECIAL_TYPE = 2;

const isOwned = ({ state }: TitleRecord) => state > 0;

/** The titles: a tap tries one on above the figure, and a button wears it. */
export class TitleView {
  private readonly ui: Node;
  private readonly list: RecordList<TitleRecord>;
  private titles: TitleRecord[] = [];
  private showHas = false;
  private curSelectedInfo?: TitleRecord;
  private curWearId?: number;

  constructor(
    private readonly view: BaseView,
    private readonly figure: ManagerFigure,
  ) {
    this.ui = view.getNode('board/title')!;
    this.list = new RecordList(view, 'board/title/tbview', 'prefab_titleNode', (cell, title) =>
      this.updateTbNoed(cell, title),
    );
    CommonUtil.onClick(this.ui.find('btnUse'), () => this.clickUse());
    CommonUtil.onClick(this.ui.find('btnSign'), () => this.clickSign());
  }

  showUI(): void {
    Network.Instance.send(
      Actions.PlayerGetTitleInfo,
      this.view.whileOpen(({ data }) => {
        this.titles = data.titleList.sort((a, b) => b.state - a.state || b.quality - a.quality);
        const worn = this.titles.find(({ state }) => state === WORN);
        this.curWearId = worn?.titleId;
        this.showHas = false;
        this.setSelectedInfo(worn);
      }),
    );
  }

  private setSelectedInfo(title?: TitleRecord): void {
    this.curSelectedInfo = title;
    // The player may have turned to another page before the list came.
    if (this.ui.active) this.figure.updateSpTitle(title?.pic, title?.star);
    this.updateUI();
  }

  private clickSign(): void {
    this.showHas = !this.showHas;
    const firstOwned = this.showHas && this.curSelectedInfo && this.titles.find(isOwned);
    this.setSelectedInfo(firstOwned || this.curSelectedInfo);
  }

  private updateUI(): void {
    const { ui, curSelectedInfo: chosen } = this;
    const isWorn = chosen !== undefined && chosen.titleId === this.curWearId;
    this.list.show(this.showHas ? this.titles.filter(isOwned) : this.titles);
    setShown(ui.find('btnSign/on'), this.showHas);
    setShown(ui.find('btnUse'), chosen !== undefined && isOwned(chosen) && !isWorn);
    setShown(ui.find('has'), isWorn);
    if (chosen) showIntro(this.view, ui, chosen.effectIntro, isOwned(chosen) ? '' : chosen.accessIntro);
    else for (const line of ['label_effect', 'label_intro']) this.view.setLabel(ui.find(line), '');
  }

  private updateTbNoed(cell: Node, title: TitleRecord): void {
    const { titleId, pic, type, quality, newFlag, expireTime } = title;
    showMarks(cell, { isOwned: isOwned(title), isWorn: titleId === this.curWearId, isNew: newFlag === 1 });
    showTimeLeft(cell, expireTime);
    setShown(cell.find('select'), title === this.curSelectedInfo);
    setShown(cell.find('btn_active'), newFlag === 1);
    setPicture(this.view, cell.find('icon'), `match/${type === SPECIAL_TYPE ? 'spec_' : ''}${pic}`);
    setPicture(this.view, cell.find('bg'), `bg/sprite_item_bg${quality}`);
    CommonUtil.onClick(cell, () => this.setSelectedInfo(title));
    CommonUtil.onClick(cell.find('btn_active'), () => this.activeTitle(title));
  }

  private activeTitle(title: TitleRecord): void {
    const seen = this.view.whileOpen(() => {
      toast('text01072');
      title.newFlag = 0;
      this.updateUI();
    });
    Network.Instance.send(Actions.PlayerViewTitle, seen, title.titleId);
  }

  private clickUse(): void {
    const { titleId } = this.curSelectedInfo!;
    const worn = this.view.whileOpen(() => {
      this.curWearId = titleId;
      this.updateUI();
    });
    Network.Instance.send(Actions.PlayerUseTitle, worn, titleId);
  }
}
