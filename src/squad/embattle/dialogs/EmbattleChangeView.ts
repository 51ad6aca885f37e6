import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { LayerName } from '../../../core/view/Layer';
import { setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { ScrollView } from '../../../engine/widgets/ScrollView';
import { textOf } from '../../../model/const/display/textOf';
import { triggerGuide, triggerStepAt } from '../../../model/guideEvents';
import type { LineupEntry, SubstituteEntry } from '../../../model/records/squad/FormationRecord';
import { Events } from '../../../names/Events';
import { Booking } from '../../../names/squad/lineup';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { TableView2 } from '../../../widgets/tables/TableView2';
import { showBooking, showForm } from '../parts';
import { headlineOf, offeredSubstitutes } from '../rules';
import { EditorDialog } from './EditorDialog';

const HEADLINES = {
  'low-pass': 'text00645',
  'high-pass': 'text00646',
  kick: 'text00647',
  resist: 'text00648',
  intercept: 'text00649',
  keep: 'text00650',
};
const FEET = { L: 'text00652', R: 'text00653', B: 'text00654' };
/** The `imageState` of a rented copy who cannot play. */
const UNAVAILABLE = 2;

type OnChoose = (candidate: SubstituteEntry) => void;

/** The players who could take one slot. */
export class EmbattleChangeView extends EditorDialog {
  private table!: TableView2;
  private infoArray: SubstituteEntry[] = [];
  private onChoose?: OnChoose;

  constructor(private readonly parent?: Node | null) {
    super('prefab_embattle_change', 'prefab_embattle_change_RoleNode');
  }

  show(subMember: SubstituteEntry[], line: number, fromData: LineupEntry | undefined, onChoose: OnChoose): void {
    this.present(ui => {
      this.infoArray = offeredSubstitutes(subMember, line, fromData);
      this.onChoose = onChoose;
      setShown(ui.find('table_view/label_none'), this.infoArray.length === 0);
      this.table.reload(this.infoArray.length);
      this.table.node.get(ScrollView)?.scrollToOffset(0, 0);
    });
  }

  protected init(ui: Node, cell: Prefab): void {
    if (this.parent) ui.parent = this.parent;
    else this.setLayer(ui, LayerName.Popup);
    this.table = ui.find('table_view')!.get(TableView2)!;
    this.table.init(0, cell, (row, index) => this.fillRow(row, this.infoArray[index]));
    triggerGuide(Events.Event_Guide_Trigger_EnterEmbattleChangeView);
  }

  private fillRow(row: Node, candidate?: SubstituteEntry): void {
    row.active = !!candidate;
    if (!candidate) return;
    const [word, value] = headlineOf(candidate);
    const isBanned = candidate.yellowCarNum === Booking.sentOff;
    CardFactory.Instance.setRoleViewCard(row.find('card')!, candidate);
    this.setLabel(row.find('info/label_attr'), textOf(HEADLINES, word) ?? '');
    this.setLabel(row.find('info/label_num'), value);
    this.setLabel(row.find('foot/txt'), textOf(FEET, candidate.foot) ?? '');
    this.setLabel(row.find('left_times'), getText('text00655', candidate.forbidNum));
    setShown(row.find('left_times'), isBanned);
    setShown(row.find('rent'), !!candidate.isImage);
    setShown(row.find('rentTxt'), candidate.imageState === UNAVAILABLE);
    setShown(row.find('mask'), isBanned || candidate.imageState === UNAVAILABLE);
    showBooking(this, row.find('sprite_card'), candidate.yellowCarNum);
    showForm(this, row.find('sprite_status'), candidate.mStatus);
    this.onClick(row, () => (isBanned ? toast('text00651') : this.onChoose?.(candidate)));

    triggerStepAt(Events.Event_Guide_Trigger_EnterEmbattleChangeViewShowRole, row, candidate.id);
  }
}
