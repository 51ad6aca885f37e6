import { getText } from '../../core/text/LanguageMgr';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { CardLevelInfo } from '../../model/records/squad/CardRecord';
import { ColorAuto } from '../../names/ColorAuto';

/** What the level button does now, and what stands around it. */
export interface LevelStep {
  action: 'levelUp' | 'break' | 'material' | 'league' | 'log' | 'none';
  caption: string;
  /** Rich text. */
  cost?: string;
  leagueTip?: string;
}

/** Players below this quality in the catalogue never break their last cap. */
const BREAKS_CAP = 4;
const NO_BREAK = -1;
const [ENOUGH, SHORT] = [`#${ColorAuto.White}`, `#${ColorAuto.Red}`];

const toLeague = (tier: number): LevelStep => ({
  action: 'league',
  caption: getText('text00569'),
  leagueTip: getText('text00570', LeagueConst.getLeague(tier).name),
});

function toBreak({ leagueLv, nextBreakLeagueLv, nextBreakLvCost }: CardLevelInfo): LevelStep {
  if (leagueLv < nextBreakLeagueLv) return toLeague(nextBreakLeagueLv);
  const { pic, num, currNum } = nextBreakLvCost[0] as RewardRecord;
  const isEnough = currNum >= num;
  const cost = getText('text00498', isEnough ? ENOUGH : SHORT, pic, num);
  return { action: isEnough ? 'break' : 'material', caption: getText('text01066'), cost };
}

export function levelStep(card: CardLevelInfo & { memberLv: number }): LevelStep {
  const { memberLv, leagueLv, upNextLeagueLv } = card;
  if (memberLv === card.memberMaxLv) {
    const isEnd = card.npcQuality < BREAKS_CAP || card.nextBreakLeagueLv === NO_BREAK;
    if (isEnd) return { action: 'none', caption: getText('text00232') };
    const step = toBreak(card);
    return step.action === 'break' && leagueLv < upNextLeagueLv ? toLeague(upNextLeagueLv) : step;
  }
  const addLv = card.targetUpLv - memberLv;
  const next = card.upNextLvCost[0] as RewardRecord;
  if (addLv > 0) {
    const cost = getText('text00498', ENOUGH, next.pic, addLv === 1 ? next.num : card.upLvCost[0]?.num);
    return { action: 'levelUp', caption: addLv === 1 ? getText('text00486') : getText('text00497', addLv), cost };
  }
  if (leagueLv < upNextLeagueLv) return toLeague(upNextLeagueLv);
  if (memberLv === card.nextBreakLv) return toBreak(card);
  const caption = getText('text00486');
  if (next.num <= next.currNum) return { action: 'log', caption };
  return { action: 'material', caption, cost: getText('text00571', SHORT, next.pic, next.num) };
}
