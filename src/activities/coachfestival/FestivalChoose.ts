import { openEntryDetail } from '../../common/item/boxes/entryDetail';
import { RecordList } from '../../common/screen/RecordList';
import { toast } from '../../common/tips/toast';
import { ButtonLong } from '../../common/ui/ButtonLong';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { DropTypes } from '../../names/DropTypes';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { openCoachDetail } from '../../widgets/cards/detailDialogs';
import { SubPanel } from '../frame/SubPanel';
import type { Candidate } from './records';

/** How many of a pool may be marked, and the texts that count them and refuse more. */
export interface PoolRules {
  most: number;
  countText: string;
  fullText: string;
}

interface Pool extends PoolRules {
  candidates: Candidate[];
  /** Gets the ids of the marked ones, ascending. */
  onChange(ids: number[]): void;
}

const LONG_PRESS_SECONDS = 0.3;

const idOf = ({ reward }: Candidate) => reward[0].id;

function openDetail({ reward: [thing] }: Candidate): void {
  if (thing.dropType === DropTypes.coach) openCoachDetail(thing);
  else openEntryDetail({ item: thing }, true);
}

/** Marks candidates of a pool. The marks stand in the pool's own entries. */
export class FestivalChoose extends SubPanel<Pool> {
  private cells!: RecordList<Candidate>;

  constructor(
    root: BaseView,
    protected readonly prefab: string,
    private readonly onHidden: () => void,
  ) {
    super(root);
  }

  override close(): void {
    super.close();
    this.onHidden();
  }

  protected override init(): void {
    this.cells = new RecordList(this.root, this.path('window/tableview'), `${this.prefab}_node`, (cell, one) =>
      this.fill(cell, one),
    );
  }

  protected draw({ candidates }: Pool): void {
    candidates.sort((a, b) => Number(b.choose) - Number(a.choose) || idOf(a) - idOf(b));
    this.showMarks();
  }

  private get marked(): number[] {
    return this.data.candidates.filter(({ choose }) => choose).map(idOf);
  }

  private showMarks(): void {
    setLabel(this.part('window/lb_choose'), getText(this.data.countText, this.marked.length));
    this.cells.show(this.data.candidates);
  }

  private fill(cell: Node, candidate: Candidate): void {
    const press = cell.find('touch')!.get(ButtonLong)!;
    setLabel(cell.find('label_name'), candidate.reward[0].name);
    CardFactory.Instance.setCard(cell.find('card')!, candidate.reward[0], null, false, false, false);
    for (const mark of ['mask', 'tick']) setShown(cell.find(`card/${mark}`), candidate.choose);
    press.seconds = LONG_PRESS_SECONDS;
    press.onClick(() => this.toggle(candidate));
    press.onLongPress(() => openDetail(candidate));
  }

  private toggle(candidate: Candidate): void {
    const { most, fullText, onChange } = this.data;
    if (!candidate.choose && this.marked.length >= most) return toast(fullText);
    candidate.choose = !candidate.choose;
    this.showMarks();
    onChange(this.marked.sort((a, b) => a - b));
  }
}
