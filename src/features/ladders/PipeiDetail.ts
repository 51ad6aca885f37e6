import { askThen } from '../../common/tips/askThen';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { atLeastAMinute } from '../../core/util/texts/durationTexts';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setRichText } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { ChestState } from '../../names/competitions/ladders';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { ChestRow } from './ChestRow';
import { editMatchmakingLineup } from './editLineup';
import { levelPicture } from './ladders';
import { MatchQueue } from './MatchQueue';
import type { PipeiInfo } from './records';

export const MATCH_PAGE = 'content/prefab_pipei_detail';

const BETWEEN_SEASONS = 2;

/** The match tab of the matchmaking ladder: level, figures, chests, and the way into a match. */
export class PipeiDetail {
  readonly queue: MatchQueue;
  private readonly ui: Node;
  private readonly chests: ChestRow;
  private data?: PipeiInfo;

  constructor(private readonly root: BaseView) {
    const ui = root.getNode(MATCH_PAGE)!;
    this.ui = ui;
    this.queue = new MatchQueue(text => setLabel(ui.find('btn_pipei/label_btn'), text));
    this.chests = new ChestRow(root, ui.find('box')!, () => this.refresh());
    root.onClickNode(
      ui.find('tip/btn_tip'),
      () => void gcore.uiMgr.openUI('prefab_pipei_detail_tip', GameModule.Pipei),
    );
    root.onClickNode(ui.find('btn_pipei'), () => this.pressMatch());
    root.onClickNode(ui.find('btn_format'), () =>
      this.queue.state === 'idle' ? editMatchmakingLineup() : toast('text02063'),
    );
  }

  /** Signing up during one's match leads back into it. */
  open(): void {
    if (!this.data) this.refresh();
    if (!User.Instance.inPipeiBattle) return;
    User.Instance.inPipeiBattle = false;
    this.queue.signUp();
  }

  /** Outlasts a lost connection: a chest whose time runs out asks once. */
  refresh(): void {
    Network.Instance.ask(
      Actions.KFPvpGetInfo,
      this.root.whileOpen(({ data }) => this.show(data)),
    );
  }

  private show(info: PipeiInfo): void {
    const { seasonState, matchTime, resetCd, clearCdMinTime } = info;
    const season = getText('text02054', matchTime, Tool.ms2DHM3(atLeastAMinute(resetCd)));
    this.data = info;
    User.Instance.pipeiPoint = info.kfPvpCoin;
    gcore.uiMgr.topUI?.res.updateNum();
    setRichText(this.ui.find('tip/rich_tip'), seasonState === BETWEEN_SEASONS ? getText('text02053') : season);
    setRichText(this.ui.find('tip/rich_downtip'), getText('text02055', Tool.ms2DHM2(clearCdMinTime)));
    this.showLevel(info);
    this.showFigures(info);
    this.chests.show(info);
  }

  private showLevel({ rank, rankName, point, startPoint, needPoint }: PipeiInfo): void {
    const level = this.ui.find('lv')!;
    const span = needPoint - startPoint;
    setLabel(level.find('label_lv'), rankName);
    setLabel(level.find('label_score'), getText('text02056', point));
    setLabel(level.find('label_start'), startPoint);
    setLabel(level.find('label_end'), span > 0 ? needPoint : '');
    level.find('bar/sprite_exp')!.get(Sprite)!.fillRange = span > 0 ? (point - startPoint) / span : 1;
    this.root.setSpriteNode(level.find('sprite_lv'), levelPicture(rank), GameModule.Common, false);
  }

  private showFigures({ historyRankInfo, statInfo }: PipeiInfo): void {
    const { win_num, match_num, goal_num, loss_goal_num } = statInfo;
    const perMatch = (sum: number, digits: number) => (sum && match_num ? (sum / match_num).toFixed(digits) : '0');
    const figures = {
      shenglv: `${perMatch(100 * win_num, 1)}%`,
      times: match_num,
      score: perMatch(goal_num, 2),
      lose: perMatch(loss_goal_num, 2),
    };
    for (const [name, text] of Object.entries(figures)) setLabel(this.ui.find(`info/${name}/label_num`), text);
    this.root.setSpriteNode(this.ui.find('info/lv/sprite_lv'), levelPicture(historyRankInfo.rank), GameModule.Common);
  }

  private pressMatch(): void {
    const { queue, data } = this;
    if (queue.state === 'queued') return queue.cancel();
    if (queue.state === 'matched' || !data) return;
    if (data.chests.some(({ state, isWeekActive }) => state === ChestState.empty && isWeekActive !== false))
      queue.signUp();
    else askThen(getText('text02064'), () => queue.signUp());
  }
}
