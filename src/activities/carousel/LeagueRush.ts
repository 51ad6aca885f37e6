import { fillSlot } from '../../common/claim/fillSlots';
import { showClaimedCover, showClaimState, sortByState } from '../../common/claim/taskRow';
import { RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import { GameModule } from '../../names/GameModule';
import { TaskState } from '../../names/TaskState';
import { SubPanel } from '../frame/SubPanel';
import type { LeagueGoal } from './records';

const CHAMPIONSHIP = 2;

/** What the `intro` of a goal says, and its words. */
export function readGoal({ intro }: LeagueGoal) {
  const [tier = 0, kind] = intro.split(':').map(Number);
  const isSpecial = kind === CHAMPIONSHIP;
  return { tier, isSpecial, text: getText(isSpecial ? 'rush.win' : 'rush.reach', LeagueConst.getLeague(tier).name) };
}

export const showTierBadge = (view: BaseView, node: Node | undefined, tier: number): void =>
  view.setSpriteNode(node, `textures/sprite_match_${tier}/spriteFrame`, GameModule.Team);

/** All goals of a league page, over that page. */
export class LeagueRush extends SubPanel<LeagueGoal[]> {
  private lines!: RecordList<LeagueGoal>;

  constructor(
    leagueView: BaseView,
    protected readonly prefab: string,
    private readonly claim: (goal: LeagueGoal) => void,
  ) {
    super(leagueView);
  }

  protected override init(): void {
    this.lines = new RecordList(this.root, this.path('window/tableview'), 'prefab_lineNode', (line, goal) =>
      this.fill(line, goal),
    );
  }

  protected draw(goals: LeagueGoal[]): void {
    this.lines.show(sortByState(goals));
  }

  private fill(line: Node, goal: LeagueGoal): void {
    const { tier, isSpecial, text } = readGoal(goal);
    setShown(line.find('special'), isSpecial);
    showTierBadge(this.root, line.find('sprite_match'), tier);
    setLabel(line.find('label_goal'), text);
    fillSlot(line.find('cardParent')!, goal.reward[0]);
    showClaimState(line.find('btnGet')!, goal, () => this.claim(goal));
    setShown(line.find('btnGet'), goal.state !== TaskState.claimed);
    showClaimedCover(line, goal.state === TaskState.claimed);
  }
}
