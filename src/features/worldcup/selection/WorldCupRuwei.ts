import { FullPanel } from '../../../common/screen/FullPanel';
import { RecordList } from '../../../common/screen/RecordList';
import { editQualifierLineup } from '../../../common/tournament/live';
import {
  fillQualifierMatch,
  fillQualifierStep,
  type QualifierStep,
  type SideLine,
  Verdict,
} from '../../../common/tournament/qualifierRow';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { QualifierMatch } from '../../../model/records/competitions/tournament';
import { LadderState, SelectionStep } from '../../../names/competitions/worldCup';
import { TopUILayout } from '../../../names/screens/topBar';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { SelectionInfo, SelectionRound } from '../records';
import { bindRoundTabs } from '../rounds';
import { firstRound, pathOf } from './ladder';

const WHITE = '#ffffff';

/** The text and the colour of the line that tells the time, or what has come of the round. */
function timeLine({ step, state, myRank, qualifyMatchTime }: SelectionRound): [string, string] {
  const hasBegun = step >= SelectionStep.playing;
  if (hasBegun && myRank === 1) return [getText('text01170'), '#5BF734'];
  if (step === SelectionStep.finished || (hasBegun && state === LadderState.out)) return [getText('text01030'), WHITE];
  return [getText('text01171', Tool.ms2mdhm(qualifyMatchTime)), WHITE];
}

/** `rank` is the one that a side has brought into the match. */
const verdict = (hasWon: boolean, rank: number): SideLine =>
  hasWon ? [getText(rank === 1 ? 'text01172' : 'text01173'), Verdict.good] : [getText('text01043'), Verdict.bad];

/** The user's way up the ladder of his country, round by round. */
export class WorldCupRuwei extends FullPanel {
  declare args: [SelectionInfo];
  protected readonly settings = { name: 'WorldCupRuwei', layout: TopUILayout.worldcup };
  private list!: RecordList<QualifierMatch | QualifierStep>;

  protected onOpen(): void {
    const rounds = this.args[0].roundList;
    this.list = new RecordList(this, 'mid/table', 'prefab_worldcup_ruwei_node', (cell, match, index) =>
      this.fillMatch(cell, match, index),
    );
    this.onClickNode('head/btn_format', () => editQualifierLineup('worldcup_ruwei'));
    bindRoundTabs(this, 'tabs', firstRound(rounds), number => {
      const round = rounds.find(({ round, step }) => round === number && step !== SelectionStep.ahead);
      this.updateTop(round);
      this.updateMid(round);
    });
  }

  private updateTop(round?: SelectionRound): void {
    this.setLabel('head/label_rank', round?.myRank ? getText('text01025', round.myRank) : getText('text01026'));
    this.setShown('head/country', !!round);
    if (!round) return this.setLabel('head/label_time', '');
    this.setLabel('head/country/label_title', getText('text01169', round.countryName));
    CardFactory.Instance.setCountry(this.getNode('head/country/sprite_country'), round.pic);
    setLabel(this.getNode('head/label_time'), ...timeLine(round));
  }

  private updateMid(round?: SelectionRound): void {
    const isListed = !!round && round.step >= SelectionStep.listed;
    const hasRivals = isListed && round.totalPlayerNum > 1;
    this.setShown('mid/empty', !isListed);
    this.setShown('mid/advance', isListed && !hasRivals);
    this.setShown('mid/table', hasRivals);
    this.setLabel(
      'mid/empty/txt',
      round ? getText('text01168', Tool.ms2md(round.qualifyMatchTime)) : getText('text00774'),
    );
    this.list.show(hasRivals ? pathOf(round) : []);
  }

  private fillMatch(cell: Node, match: QualifierMatch | QualifierStep, index: number): void {
    setShown(cell.find('sprite_arrow'), index < this.list.records.length - 1);
    if (!('id' in match)) return fillQualifierStep(this, cell, match);
    fillQualifierMatch(this, cell, match, {
      title: getText('text01034', match.hostRank),
      lineOf: verdict,
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'worldcup-ruwei:prefab_worldcup_ruwei': WorldCupRuwei['args'];
  }
}
registerComponent('WorldCupRuwei', WorldCupRuwei);
