import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { ActivityId } from '../../names/activities/ActivityId';
import { ShooterKind } from '../../names/activities/penalty';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { Factory } from '../../widgets/cards/Factory';
import { showBar, showFullBar } from './levelBar';
import type { Candidate, GreatCandidate, PenaltyInfo, PlayerCandidate } from './records';

const WINDOW = 'choose/window';
const FIRST = 1_000_000;
const LAST = -10_000_000;

const HEADINGS = {
  btn_role: ['prefab.prefab_dianqiu_choose.label_title1800', 'prefab.prefab_dianqiu_choose.label_tip1802'],
  btn_mingrentang: ['text02131', 'text02132'],
} as const;

const idOf = (one: Candidate) => (one.penaltyMemberType === ShooterKind.role ? one.memberId : one.greatMemberId);
const isUsable = ({ penaltyState }: Candidate) => penaltyState === 1;

const worthOf = (one: Candidate) =>
  one.penaltyMemberType === ShooterKind.role
    ? one.quality * 10_000 + one.memberLv + (isUsable(one) ? 0 : LAST)
    : one.star * 100_000 + one.ownedPiece * 100;

/** The panel of the penalty window in which the shooter is chosen. A pick counts once it is confirmed. */
export class DianQiuChoose {
  private readonly players: RecordList<PlayerCandidate>;
  private readonly greats: RecordList<GreatCandidate>;
  private readonly tabs: TabHost<keyof typeof HEADINGS>;
  private info!: PenaltyInfo;
  private chooseData?: { kind: ShooterKind; id: number };

  constructor(
    private readonly view: BaseView,
    private readonly onChosen: () => void,
  ) {
    const [players, greats] = [`${WINDOW}/tableview`, `${WINDOW}/tableview_mingrentang`];
    const onEnter = () => this.updateView();
    this.players = new RecordList(view, players, 'prefab_dianqiu_choose_node', (cell, one) =>
      this.fillPlayer(cell, one),
    );
    this.greats = new RecordList(view, greats, 'prefab_dianqiu_choose_MRnode', (cell, one) =>
      this.fillGreat(cell, one),
    );
    this.tabs = new TabHost(view, `${WINDOW}/btngroup`, {
      btn_role: { page: players, onEnter },
      btn_mingrentang: { page: greats, onEnter, refuses: () => this.refusesHall() },
    });
    view.onClickNode(`${WINDOW}/btn_choose`, () => this.confirm());
    for (const closer of ['choose/mask', `${WINDOW}/btn_close`]) view.onClickNode(closer, () => this.hide());
  }

  show(info: PenaltyInfo): void {
    this.info = info;
    this.view.setShown('choose', true);
    if (this.tabs.current) this.updateView();
    else this.tabs.select('btn_role');
  }

  hide(): void {
    this.view.setShown('choose', false);
  }

  private get isHallLocked(): boolean {
    return this.info.lv < this.info.greatMemberUnlockLv;
  }

  private isChosen(one: Candidate): boolean {
    return this.chooseData?.kind === one.penaltyMemberType && this.chooseData.id === idOf(one);
  }

  private refusesHall(): boolean {
    if (this.isHallLocked) toast('text02130', this.info.greatMemberUnlockLv);
    return this.isHallLocked;
  }

  private updateView(): void {
    const { reward, penaltyMemberType, memberList } = this.info;
    const [title, tip] = HEADINGS[this.tabs.current!];
    if (reward?.[0]) this.chooseData = { kind: penaltyMemberType, id: reward[0].id };
    const weight = (one: Candidate) => worthOf(one) + (this.isChosen(one) ? FIRST : 0);
    const sorted = [...memberList].sort((a, b) => weight(b) - weight(a));
    this.players.show(sorted.filter(one => one.penaltyMemberType === ShooterKind.role));
    this.greats.show(sorted.filter(one => one.penaltyMemberType === ShooterKind.mingrentang));
    this.view.setLabel(`${WINDOW}/label_title`, getText(title));
    this.view.setLabel(`${WINDOW}/label_tip`, getText(tip));
    this.view.setShown(`${WINDOW}/sprite_lock`, this.isHallLocked);
  }

  private fillPlayer(cell: Node, player: PlayerCandidate): void {
    CardFactory.Instance.setCommonRoleCard(cell.find('card')!, player, true, true);
    setLabel(cell.find('neednum/label_num'), getText('text02129', player.process, player.maxProcess));
    this.fillChoice(cell, player);
  }

  private fillGreat(cell: Node, great: GreatCandidate): void {
    Factory.Instance.mingrentangFactory.setCard(cell.find('card')!, great);
    if (great.star < great.maxStar) showBar(cell.find('slider'), great.ownedPiece, great.piece);
    else showFullBar(cell.find('slider'), 'text00491');
    this.fillChoice(cell, great);
    cell.find('card')!.get(Button)!.interactable = isUsable(great);
  }

  private fillChoice(cell: Node, one: Candidate): void {
    const isChosen = this.isChosen(one);
    setShown(cell.find('choosed'), isChosen || !isUsable(one));
    setShown(cell.find('choosed/sprite_choose'), isChosen);
    setLabel(cell.find('choosed/label_tip'), isChosen ? '' : getText('text02128', one.needLv));
    this.view.onClickNode(cell.find('card'), () => this.pick(one));
  }

  private pick(one: Candidate): void {
    if (!isUsable(one)) return toast('text00283');
    this.chooseData = { kind: one.penaltyMemberType, id: idOf(one) };
    this.players.show(this.players.records);
    this.greats.show(this.greats.records);
  }

  private confirm(): void {
    if (!this.chooseData) return toast('text00285');
    const chosen = this.view.whileOpen(() => {
      this.onChosen();
      this.hide();
      toast('text00284');
    });
    Network.Instance.send(
      Actions.ActivityChooseCoach,
      chosen,
      ActivityId.DianQiu,
      this.chooseData.id,
      this.chooseData.kind,
    );
  }
}
