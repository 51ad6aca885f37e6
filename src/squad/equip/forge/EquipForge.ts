import { afterLostAnswer } from '../../../common/screen/afterLostAnswer';
import { padEdges } from '../../../common/screen/padEdges';
import { RecordList } from '../../../common/screen/RecordList';
import { TipManager } from '../../../common/tips/TipManager';
import { CommonUtil } from '../../../common/ui/CommonUtil';
import { getText } from '../../../core/text/LanguageMgr';
import { Latest } from '../../../core/view/Latest';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { EquipList } from '../../../model/records/squad/equipReplies';
import { GameModule } from '../../../names/GameModule';
import { equipForge } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { EquipDecompose } from './EquipDecompose';
import { EquipNum } from './EquipNum';
import { EquipUpBreak } from './EquipUpBreak';
import { EquipUpStar } from './EquipUpStar';
import { FORGE_PAGE, type Forge, type ForgeEntry, type ForgeTab, typeAll } from './ForgeTab';

const ALL_SLOTS = -1;
const ALL_PIECES = 0;

interface Page {
  node: Node;
  list: RecordList<ForgeEntry>;
  tabs: Record<equipForge, ForgeTab>;
}

/** The page that four tabs share: an area for the step, a list of pieces with its filter, and buttons. */
export class EquipForge implements Forge {
  currType = typeAll;
  readonly previews: Latest;
  private readonly lists: Latest;
  /** Absent while the page is hidden. */
  private tag?: equipForge;
  private page?: Page;
  private hasTip = false;

  /** @param enterEquipId is chosen in the first list that shows */
  constructor(
    readonly screen: Forge['screen'] & { enterDrop(): void },
    private enterEquipId?: number | null,
  ) {
    this.previews = new Latest(screen);
    this.lists = new Latest(screen);
    screen.loadPrefab('equipShop/prefab_equipForge', GameModule.Equip, prefab => {
      this.init(screen.getNode('content')!.addChild(prefab.instantiate()));
      if (this.tag) this.enter(this.tag);
      else this.hide();
    });
    afterLostAnswer(screen, () => this.renewStep());
  }

  enter(tag: equipForge): void {
    this.tag = tag;
    if (!this.page) return;
    const { node, tabs, list } = this.page;
    node.active = true;
    this.currType = typeAll;
    this.previews.drop();
    for (const tab of Object.values(tabs)) tab.reset();
    tabs[tag].handleInfo([]);
    this.updateUI();
    list.showFromStart([]);
    setShown(node.find('bgBottom/list/empty'), false);
    this.updateInfo(() => this.preselect());
  }

  hide(): void {
    this.tag = undefined;
    this.lists.drop();
    this.previews.drop();
    setShown(this.page?.node, false);
  }

  updateInfo(done?: () => void): void {
    const { tag, page } = this;
    if (!tag || !page) return;
    const show = this.lists.only(({ data }: { data: EquipList }) => {
      page.tabs[tag].handleInfo(data.playerEquipList ?? []);
      this.updateUI();
      if (data.equipExceedMaxSize) this.warnOfFullBag();
      done?.();
    });
    Network.Instance.send(Actions.EquipGetList, show, ALL_SLOTS, tag === equipForge.num ? ALL_PIECES : tag);
  }

  updateUI(): void {
    if (!this.tag || !this.page) return;
    const { node, tabs, list } = this.page;
    const tab = tabs[this.tag];
    const part = (path: string) => node.find(`bgBottom/${path}`)!;
    for (const group of [node.find('bgTop/content')!, part('btns')])
      for (const child of group.children) child.active = child.name === tab.name;
    setShown(part('filter'), !tab.listsMaterials);
    for (const path of ['label_materials', 'list/empty/btnGoDrop']) setShown(part(path), tab.listsMaterials);
    setLabel(part('list/empty/txt'), getText(tab.emptyText));
    CommonUtil.showClickState(part('filter'), part(`filter/type${this.currType}`));
    tab.updateUI();
    list.show(tab.entries());
  }

  private init(node: Node): void {
    const { screen } = this;
    padEdges(node);
    const fill = (cell: Node, entry: ForgeEntry) => this.updateTb1Card(cell, entry);
    const list = new RecordList(screen, `${FORGE_PAGE}/bgBottom/list`, 'equipShop/prefab_equipForgeNode', fill);
    const tabs = {
      [equipForge.break]: new EquipUpBreak(this),
      [equipForge.star]: new EquipUpStar(this),
      [equipForge.decompose]: new EquipDecompose(this),
      [equipForge.num]: new EquipNum(this),
    };
    this.page = { node, list, tabs };
    screen.onClickNode(node.find('bgBottom/list/empty/btnGoDrop'), () => screen.enterDrop());
    for (let type = 0; type <= typeAll; type++)
      screen.onClickNode(node.find(`bgBottom/filter/type${type}`), () => {
        this.currType = type;
        this.updateUI();
        list.scrollToLine(0);
      });
  }

  private updateTb1Card(cell: Node, { card, wearer, isChosen, onTap }: ForgeEntry): void {
    CardFactory.Instance.setCard(cell.find('node')!, card, null, false, false, true, true);
    setShown(cell.find('hasEquiped'), !!wearer);
    setLabel(cell.find('hasEquiped/txt'), wearer ?? '');
    for (const mark of ['mask', 'tick']) setShown(cell.find(mark), isChosen);
    this.screen.onClickNode(cell, onTap);
  }

  /** A step whose answer has got lost may be done. The next one has another price, and another chance. */
  private renewStep(): void {
    const tab = this.tag && this.page?.tabs[this.tag];
    const id = tab?.sentFor;
    if (!id) return;
    tab.reset();
    this.updateInfo(() => tab.chooseById(id));
  }

  private preselect(): void {
    if (this.enterEquipId && this.tag) this.page?.tabs[this.tag].chooseById(this.enterEquipId);
    this.enterEquipId = undefined;
  }

  private warnOfFullBag(): void {
    if (this.hasTip || this.tag === equipForge.decompose) return;
    this.hasTip = true;
    const makeRoom = this.screen.whileOpen(() => this.screen.enterForge(equipForge.decompose));
    TipManager.Instance.showWindow(getText('text01407'), getText('text00298'), getText('text01222'), makeRoom);
  }
}
