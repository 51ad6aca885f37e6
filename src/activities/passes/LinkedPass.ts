import { ActivityManager } from '../../common/activity/ActivityManager';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setShown } from '../../core/view/widgets';
import type { PassDetail } from '../../model/records/activities/PassDetail';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';
import { PassWindow } from '../frame/PassWindow';
import { PassType } from './PassType';

interface BarTab {
  id: ActivityId;
  opening: [path: string, module: string, ...args: unknown[]];
  needs?: FuncId;
  /** Its words in the first round, and in later ones. */
  texts?: [first: string, later: string];
}

const RANK_TEXTS: BarTab['texts'] = ['text00231', 'text00230'];
const matchPass = (kind: PassType): BarTab['opening'] => ['prefab_pass', GameModule.Activity_ChallengePass, kind];

const BAR: Record<string, BarTab> = {
  btnOrder: {
    id: ActivityId.WarOrder,
    needs: FuncId.WarOrder,
    opening: [UI.activity_warOrder, GameModule.Activity_WarOrder],
  },
  btnChallenge: { id: ActivityId.ChallengePass, needs: FuncId.ChallengePass, opening: matchPass(PassType.challenge) },
  btnRank: { id: ActivityId.RankPass, opening: matchPass(PassType.rank), texts: RANK_TEXTS },
  btnRankMix: {
    id: ActivityId.RankPassMix,
    opening: ['prefab_rankPassMix', GameModule.Activity_RankPassMix],
    texts: RANK_TEXTS,
  },
  btnTiLi: { id: ActivityId.TiliPass, opening: matchPass(PassType.tili), texts: ['text02102', 'text02104'] },
};

const runs = (id: ActivityId) => !!ActivityManager.Instance.getActivity(id);

function isOffered({ id, needs }: BarTab): boolean {
  if (id === ActivityId.RankPass && runs(ActivityId.RankPassMix)) return false;
  return runs(id) && (needs === undefined || User.Instance.isFuncOpen(needs));
}

/** One of the passes that lead to each other by a bar of tabs. Some of them run in rounds. */
export abstract class LinkedPass extends PassWindow {
  protected override onOpen(): void {
    super.onOpen();
    const bar = this.getNode('window/tagGroup')!;
    for (const [name, tab] of Object.entries(BAR)) {
      const [path, module, ...args] = tab.opening;
      setShown(bar.find(name), isOffered(tab));
      this.onClickNode(bar.find(name), () => void gcore.uiMgr.openUI(path, module, () => this.handleClose(), ...args));
      if (tab.id === this.settings.id) CommonUtil.showClickState(bar, bar.find(name));
    }
  }

  protected override draw(info: PassDetail): void {
    super.draw(info);
    for (const [name, { id, texts }] of Object.entries(BAR)) {
      const isOwn = id === this.settings.id;
      const round = (isOwn && info.round) || 1;
      this.setShown(`window/tagGroup/${name}/redTip`, !isOwn && ActivityManager.Instance.getActivityTip(id));
      if (texts) this.setLabel(`window/tagGroup/${name}/txt`, getText(texts[round > 1 ? 1 : 0], round));
    }
  }

  /** Claims the levels of a pass with rounds; `onNewRound` follows the rewards when that has begun another. */
  protected claimRound(onNewRound: (round: number) => void): void {
    const before = this.info?.round;
    const onDone = () => this.info?.round !== before && onNewRound(this.info?.round ?? 1);
    this.claim('', { order: 'fetchFirst', onDone });
  }
}
