import { claim } from '../../common/claim/claim';
import { padEdges } from '../../common/screen/padEdges';
import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { MathUtil } from '../../core/util/MathUtil';
import { setPressable, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { openMemberDetail } from '../../widgets/cards/detailDialogs';
import { fillEntryCard } from './entryCard';
import type { CoachHandbook, HandbookEntry, PlayerHandbook } from './records';
import { TuJianProgressUI } from './TuJianProgressUI';

/** Tabs are numbered as positions are, and the coaches come after them. */
const TABS = [0, 1, 2, 3, 4, 5];
const FORWARDS = 4;
const COACHES = 5;
const ALL_COACHES = 0;

const MOST_FLIGHTS = 10;
const SOUNDED_FLIGHTS = 3;
const FLIGHT_SECONDS = 0.4;
const FLIGHT_GAP = 0.1;

const isClaimable = ({ canReward }: HandbookEntry) => canReward;

/** Every player and coach that there is. Each one that has been owned gives points once. */
export class TuJianView extends WindowDialog {
  declare args: [playerList?: Node | null];
  protected override readonly settings = { closers: ['top/btn_back'], layout: TopUILayout.tujian };
  private typeIndex = FORWARDS;
  private players?: PlayerHandbook;
  private coaches?: CoachHandbook;
  private tabs!: TabHost<string>;
  private list!: RecordList<HandbookEntry>;
  private ladder?: TuJianProgressUI;

  /** The ladder closes first. */
  override handleClose(): void {
    if (this.getNode('ladder')!.active) this.showLadder(false);
    else super.handleClose();
  }

  protected onOpen(): void {
    const [playerList] = this.args;
    const openTalents = () =>
      void gcore.uiMgr.openUI('tuJian/prefab_coachTalent', GameModule.Tujian, null, this.updateUI);
    setShown(playerList, false);
    padEdges(this.node);
    this.list = new RecordList(this, 'board/list', 'tuJian/cardNode', (cell, entry) => {
      fillEntryCard(cell, entry);
      this.onClickNode(cell, () => this.tap(cell, entry));
    });
    const tabs = TABS.map(index => [`type${index}`, { onEnter: () => this.enter(index) }]);
    this.tabs = new TabHost(this, 'board/tabs', Object.fromEntries(tabs));
    this.tabs.select(`type${FORWARDS}`);
    this.setShown(`board/tabs/type${COACHES}`, User.Instance.isFuncOpen(FuncId.CoachGroup));
    this.onClickNode('board/btnGet', this.claimAll);
    this.onClickNode('board/score', () => this.showLadder(true));
    this.onClickNode('board/coach/btnTalent', openTalents);
    this.updateUI();
  }

  protected override onLeave(): void {
    setShown(this.args[0], true);
  }

  private readonly updateUI = this.whileOpen(() => {
    const showCoaches = this.whileOpen(({ data }: { data: CoachHandbook }) => {
      this.coaches = data;
      this.draw();
    });
    const showPlayers = this.whileOpen(({ data }: { data: PlayerHandbook }) => {
      this.players = data;
      if (User.Instance.isFuncOpen(FuncId.CoachGroup)) Network.Instance.send(Actions.GetCoachTujianInfo, showCoaches);
      else this.draw();
    });
    Network.Instance.send(Actions.GetHandBookInfo, showPlayers);
  });

  private entriesOf(tab: number): HandbookEntry[] {
    if (tab === COACHES) return this.coaches?.handbookList ?? [];
    const players = (this.players?.handbookList ?? []).filter(({ memberType }) => memberType === tab);
    return players.sort((a, b) => a.quality - b.quality);
  }

  /** Of the coaches, or of the players of all positions. */
  private get claimable(): number {
    const entries: HandbookEntry[] = (this.typeIndex === COACHES ? this.coaches : this.players)?.handbookList ?? [];
    return entries.filter(isClaimable).length;
  }

  private enter(tab: number): void {
    this.typeIndex = tab;
    this.list.showFromStart([]);
    this.draw();
  }

  private draw(): void {
    const { typeIndex, players, coaches } = this;
    const talentPoints = coaches?.item.currNum ?? 0;
    for (const tab of TABS) {
      const hasNews = this.entriesOf(tab).some(isClaimable) || (tab === COACHES && talentPoints > 0);
      this.tabs.setDot(`type${tab}`, hasNews && tab !== typeIndex);
    }
    this.list.show(this.entriesOf(typeIndex));
    setPressable(this.getNode('board/btnGet'), this.claimable > 0);
    this.setShown('board/score', !!players && typeIndex !== COACHES);
    this.setShown('board/coach', typeIndex === COACHES);
    this.setLabel('board/coach/label_level', getText('text00010', coaches?.talentTotalLv ?? 0));
    this.setLabel('board/coach/label_points', getText('text01098', talentPoints));
    this.setShown('board/coach/btnTalent/redTip', talentPoints > 0);
    if (players) this.showScore(players);
  }

  private showScore({ currLv, maxLv, currScore, nextLvScore, lastLvNeedScore, hasReward }: PlayerHandbook): void {
    const bar = this.getNode('board/score')!;
    const isAtTop = currLv >= maxLv;
    const share = MathUtil.shareOfWay(currScore, currLv > 0 ? lastLvNeedScore : 0, nextLvScore);
    bar.find('slider/sprite_progress')!.get(Sprite)!.fillRange = isAtTop ? 1 : share;
    this.setLabel(bar.find('slider/label_progress'), isAtTop ? '' : getText('text00217', currScore, nextLvScore));
    this.setLabel(
      bar.find('label_next'),
      isAtTop ? getText('text01099') : getText('text01100', nextLvScore - currScore),
    );
    this.setShown(bar.find('reward'), hasReward === 1);
    this.setShown(bar.find('box'), hasReward !== 1);
  }

  private showLadder(isShown: boolean): void {
    this.setShown('ladder', isShown);
    this.setShown('board', !isShown);
    if (!isShown) return;
    this.ladder ??= new TuJianProgressUI(this, 'ladder', this.updateUI);
    this.ladder.open();
  }

  private tap(cell: Node, entry: HandbookEntry): void {
    if (!entry.canReward) return openDetail(entry);
    const from = cell.worldPosition;
    const refetch = this.whileOpen(() => {
      this.updateUI();
      this.flyPoint(from, true);
    });
    if ('coachId' in entry) claim(Actions.GetCoachTujianReward, [entry.coachId], { refetch });
    else claim(Actions.GetHandBookReward, [entry.memberId], { refetch });
  }

  private claimAll(): void {
    const flights = Math.min(this.claimable, MOST_FLIGHTS);
    const from = this.getNode('board/list')!.worldPosition;
    const refetch = this.whileOpen(() => {
      for (let i = 0; i < flights; i++) {
        this.delayTask(() => this.flyPoint(from, false), FLIGHT_GAP * i);
        this.delayTask(() => this.flyPoint(from, i < SOUNDED_FLIGHTS), 2 * FLIGHT_GAP * i);
      }
      this.updateUI();
    });
    if (this.typeIndex === COACHES) claim(Actions.GetCoachTujianReward, [ALL_COACHES], { refetch });
    else claim(Actions.GetHandBookReward, [''], { refetch });
  }

  private flyPoint(from: PointData, withSound: boolean): void {
    const icon = this.getNode(`board/${this.typeIndex === COACHES ? 'coach' : 'score'}/point`)!;
    if (withSound) core.audioMgr.playEffect(MusicRes.handBookPoint, GameModule.Music);
    this.loadPrefab('tuJian/prefab_score', GameModule.Tujian, prefab => {
      const point = icon.addChild(prefab.instantiate());
      point.worldPosition = from;
      this.addTween(
        tween(point)
          .to(FLIGHT_SECONDS, { x: 0, y: 0 })
          .call(() => point.destroy())
          .start(),
      );
    });
  }
}

function openDetail(entry: HandbookEntry): void {
  if (!('coachId' in entry)) return openMemberDetail({ memberId: entry.memberId });
  const { id, coachId, quality, star } = entry;
  void gcore.uiMgr.openUI('prefab_coachDetail', GameModule.CoachPlayer, null, id, undefined, {
    coachId,
    quality,
    star,
  });
}

declare module '../../core/view/Views' {
  interface Views {
    'tujian:tuJian/prefab_tujian': TuJianView['args'];
  }
}
registerComponent('TuJianView', TuJianView);
