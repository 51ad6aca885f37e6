import { FullPanel } from '../../../common/screen/FullPanel';
import { RecordList } from '../../../common/screen/RecordList';
import { TabHost } from '../../../common/screen/TabHost';
import { editQualifierLineup } from '../../../common/tournament/live';
import {
  fillQualifierMatch,
  fillQualifierStep,
  type QualifierStep,
  rankLine,
  type SideLine,
  Verdict,
} from '../../../common/tournament/qualifierRow';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import {
  type CupSizes,
  CupStep,
  cupSizes,
  FINALS,
  QualifierKind,
  QualifierState,
} from '../../../names/competitions/cup';
import { TopUILayout } from '../../../names/screens/topBar';
import { generations } from '../generations';
import type { CupEntry, CupQualifier, QualifierRecord } from '../records';
import { ladderOf } from './ladder';

type Row = CupQualifier | QualifierStep;

/** So many of the best need no match when the ladder is not played. */
const EXEMPT = 16;
const WHITE = '#ffffff';
const EXEMPT_COLOR = '#5AF1B6';

/** The texts that the finals have of their own. */
const FINALS_TEXTS = {
  'mid/top/btn1/txt': 'text01020',
  'mid/top/btn2/txt': 'text01021',
  'top/label_title': 'text01022',
  'mid/bot/label_tip2': 'text01023',
};

/** The user's way through the qualifiers: the ladder on one tab, the swaps on the other. */
export class SPCupRuwei extends FullPanel {
  declare args: [record: QualifierRecord, enterData: CupEntry];

  protected readonly settings = { name: 'SPCupRuwei', layout: TopUILayout.spcup_ruwei };
  protected readonly generation: Generation = 1;
  private record!: QualifierRecord;
  private sizes!: CupSizes;

  protected onOpen(): void {
    const [record, { round }] = this.args;
    const { suffix, qualifierLineup } = generations[this.generation];
    const isFinals = this.generation === 1 && round === FINALS;
    this.record = record;
    this.sizes = cupSizes(this.generation === 2 ? 1 : isFinals ? 4 : 2);
    if (isFinals) this.updateFinal();
    this.setLabel(
      'head/rank/label_rank',
      this.isWithin(Infinity) ? getText('text01025', record.myRank) : getText('text01026'),
    );
    this.onClickNode('mid/bot/btn_format', () => editQualifierLineup(qualifierLineup));
    this.onClickNode('bot/btn_upgrade', () => gcore.uiMgr.openUI(`prefab_qualifiersList${suffix}`, this.module));
    const swaps = (record.matchList ?? []).filter(({ matchType }) => matchType === QualifierKind.swap);
    const tabs = new TabHost(this, 'mid/top', {
      btn1: this.tabOf(QualifierKind.ladder, ladderOf(record, this.sizes.fightNum), this.ladderNote()),
      btn2: this.tabOf(QualifierKind.swap, swaps, this.swapNote(swaps)),
    });
    tabs.select('btn1');
  }

  private updateFinal(): void {
    this.setSpriteNode('bg', 'sprite_bg/spriteFrame', this.module, false);
    for (const [path, key] of Object.entries(FINALS_TEXTS)) this.setLabel(path, getText(key));
  }

  /** A note stands in place of the list. */
  private tabOf(kind: QualifierKind, rows: Row[], ownNote?: SideLine) {
    const page = `mid/tableview${kind}`;
    const isLadder = kind === QualifierKind.ladder;
    const note: SideLine | undefined =
      this.record.state === QualifierState.unpaired ? [getText('text01024'), WHITE] : ownNote;
    const list = new RecordList<Row>(this, page, 'prefab_spcup_ruwei_node', (cell, row, index) => {
      setShown(cell.find('sprite_arrow'), isLadder && index < rows.length - 1);
      this.updateNode(cell, row);
    });
    if (!note) list.show(rows);
    const onEnter = () => {
      setLabel(this.getNode('mid/label_tip'), ...(note ?? ['', WHITE]));
      setLabel(this.getNode('head/label_time'), ...this.timeLine(isLadder));
      this.setLabel('mid/bot/label_tip1', getText(isLadder ? 'text01031' : 'text01036'));
      this.setShown('mid/bot/label_tip2', !isLadder);
    };
    return { page, onEnter };
  }

  private isWithin(last: number): boolean {
    const rank = this.record.myRank ?? 0;
    return rank > 0 && rank <= last;
  }

  private timeLine(isLadder: boolean): SideLine {
    const { state, qualifyMatchTime, qualifySwapMatchTime } = this.record;
    if (state === QualifierState.unpaired) return ['', WHITE];
    if (state === QualifierState.ladder || state === QualifierState.swaps)
      return [getText('text01027', Tool.ms2HM1(isLadder ? qualifyMatchTime : qualifySwapMatchTime)), WHITE];
    const hasEnded = state === QualifierState.ended;
    if (hasEnded && this.isWithin(this.sizes.championNum)) return [getText('text01028'), '#5BF734'];
    if (hasEnded && this.isWithin(this.sizes.unionNum)) return [getText('text01029'), '#F79434'];
    return [getText('text01030'), WHITE];
  }

  private ladderNote(): SideLine | undefined {
    const { totalPlayerNum } = this.record;
    if (totalPlayerNum > this.sizes.unionNum) return undefined;
    const isThrough = totalPlayerNum <= this.sizes.championNum || this.isWithin(EXEMPT);
    return [getText(isThrough ? 'text01032' : 'text01033'), EXEMPT_COLOR];
  }

  private swapNote(swaps: Row[]): SideLine | undefined {
    const { step } = this.record;
    if (step === CupStep.ladder) return [getText('text01037', this.sizes.fightNum), WHITE];
    if (step !== CupStep.swaps || swaps.length > 0) return undefined;
    return [getText('text01032'), EXEMPT_COLOR];
  }

  private updateNode(cell: Node, row: Row): void {
    if (!('id' in row)) return fillQualifierStep(this, cell, row);
    const { fightNum } = this.sizes;
    const isSwap = row.matchType === QualifierKind.swap;
    const lineOf = (hasWon: boolean, rank: number): SideLine => {
      if (isSwap) return [getText(hasWon ? 'text01042' : 'text01044'), Verdict.good];
      if (!hasWon) return [getText('text01043'), Verdict.bad];
      return row.hostRank <= fightNum ? [getText('text01041', fightNum), Verdict.good] : rankLine(rank);
    };
    fillQualifierMatch(this, cell, row, { title: getText(isSwap ? 'text01038' : 'text01034', row.hostRank), lineOf });
  }
}

export class SPCupRuwei2 extends SPCupRuwei {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-ruwei:prefab_spcup_ruwei': SPCupRuwei['args'];
    'spcup-ruwei:prefab_spcup_ruwei2': SPCupRuwei2['args'];
  }
}
registerComponent('SPCupRuwei', SPCupRuwei);
registerComponent('SPCupRuwei2', SPCupRuwei2);
