import { RecordList } from '../../../common/screen/RecordList';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { ChapterStars } from '../../../model/records/competitions/campaign';
import { User } from '../../../model/User';
import { FuncId } from '../../../names/FuncId';
import { Actions, Network } from '../../../net/Network';
import type { MissionModel } from '../chapter/MissionModel';

const BACKGROUND = 'btn_repairStar/sprite_window_bg';
const TABLE = 'repairStar/tableview';
/** Seconds after a choice in which no other is taken. */
const PAUSE = 0.6;

/** By the number of chapters: the height of the background, and the height and place of the table. */
const SHORT_LISTS: Record<number, [background: number, table: number, tableY: number]> = {
  3: [180, 172.6, 386],
  4: [234.5, 217.1, 362],
  5: [290.2, 282.9, 338],
};

/** The list of the chapters with their stars, from which the player jumps to one that lacks some. It ends with its screen. */
export class MissionRepairStar {
  private readonly list: RecordList<ChapterStars>;
  private chosen = 0;
  private canChoose = true;

  constructor(
    private readonly root: BaseView,
    private readonly model: MissionModel,
    private readonly changeMission: (chapter: number) => void,
  ) {
    this.list = new RecordList(root, TABLE, 'prefab_repairstar_node', (row, chapter) => this.fill(row, chapter));
    root.setShown('btn_repairStar', User.Instance.isFuncOpen(FuncId.MissionRepairStar));
    root.onClickNode('btn_repairStar', () =>
      Network.Instance.send(
        Actions.getMissionList,
        root.whileOpen(({ data }) => this.show(data.powerList)),
      ),
    );
    root.onClickNode('repairStar/sprite_mask', () => this.setOpen(false));
  }

  private show(chapters: ChapterStars[]): void {
    this.chosen = this.model.shownChapter;
    this.setOpen(true);
    this.fit(chapters.length);
    this.list.show([...chapters].reverse());
  }

  private setOpen(isOpen: boolean): void {
    for (const path of [BACKGROUND, 'repairStar']) this.root.setShown(path, isOpen);
  }

  private fit(count: number): void {
    const sizes = SHORT_LISTS[Math.max(3, count)];
    if (!sizes) return;
    const table = this.root.getNode(TABLE)!;
    [this.root.getNode(BACKGROUND)!.height, table.height, table.y] = sizes;
    const view = table.find('view')!;
    view.height = table.height;
    view.find('content')!.y = view.height / 2;
    this.root.setShown('repairStar/sprite_arrow', false);
  }

  private fill(row: Node, { id, star, maxStar }: ChapterStars): void {
    setLabel(row.find('label_chapter'), getText('text00876', id));
    setShown(row.find('sprite_tick'), star === maxStar);
    setShown(row.find('star'), star !== maxStar);
    setLabel(row.find('star/label_star'), star);
    setShown(row.find('sprite_btn/sprite_choose'), id === this.chosen);
    this.root.onClickNode(row.find('sprite_btn'), () => this.choose(id));
  }

  private choose(chapter: number): void {
    if (!this.canChoose) return;
    this.canChoose = false;
    this.root.delayTask(() => {
      this.canChoose = true;
    }, PAUSE);
    this.chosen = chapter;
    this.list.show(this.list.records);
    this.changeMission(chapter);
  }
}
