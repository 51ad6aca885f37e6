import { coachTagPath } from '../../../common/coach/coachPictures';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { LineupCoach, TeamRecord } from '../../../model/records/squad/FormationRecord';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { BattleType, MatchForm } from '../../../names/match/battle';
import { Factory } from '../../../widgets/cards/Factory';
import { hide, showOrHide } from '../../../widgets/cards/pictures';
import type { EmbattleView } from '../EmbattleView';
import { showStars } from '../parts';

const NATIONAL = 'cnt_';
const FLAG_SCALE = 1.35;
const WORLD_KINDS = [BattleType.Guess_WorldCup, BattleType.WorldCup_xiaozu, BattleType.WorldCup_taotai];
const COACH_SLOTS = [0, 1, 2];

function showBadge(holder: Node, { pic, countryPic }: TeamRecord, battleType?: BattleType): void {
  const national = pic?.startsWith(NATIONAL) ? pic.slice(NATIONAL.length) : undefined;
  const flag = (battleType && WORLD_KINDS.includes(battleType) && countryPic) || national;
  Factory.Instance.createBadgeNodeByStr(flag ?? pic, holder, flag ? FLAG_SCALE : 1, !!flag);
}

function showSide(editor: EmbattleView, info: Node, team: TeamRecord, against?: TeamRecord): void {
  const { battleType, attType } = editor.model.data;
  showBadge(info.find('badge')!, team, battleType);
  setLabel(info.find('label_name'), team.name);

  const isDrill = attType === MatchForm.untilGoal || attType === MatchForm.attacks;
  setShown(info.find('label_info'), !isDrill);
  if (!against || isDrill) return hide(info.find('sprite_arrow'));
  setLabel(info.find('label_info'), getText('text00671', team.dangrousAttack, Math.round(100 * team.controlRate)));
  const arrow = team.controlRate > against.controlRate ? 'sprite_embattle_up' : 'sprite_embattle_down';
  editor.setSpriteFrame(info.find('sprite_arrow'), arrow, GameModule.Embattle);
}

/** Badge, name and prospects of the user's side and of the opponent. */
export function showSides(editor: EmbattleView): void {
  const { ui, model } = editor;
  const { own, opponent, crossServer } = model;
  showSide(editor, ui.find('bot/user_info')!, own, opponent);
  setShown(ui.find('top/label_title'), !opponent);
  setShown(ui.find('top/enemy_info'), !!opponent);
  if (opponent) showSide(editor, ui.find('top/enemy_info')!, opponent, own);

  if (!crossServer?.tip || model.hasSentOffPlayer) return;
  User.Instance.removeTipsMap(crossServer.tip);
}

function showCoach(editor: EmbattleView, node: Node, coach?: LineupCoach): void {
  node.active = !!coach;
  if (!coach) return;
  editor.setSpriteFrame(node.find('sprite_bg'), `texture/bg/sprite_item_bg${coach.quality}`, GameModule.Common);
  editor.setSpriteFrame(node.find('sprite_head'), `sprite_portrait_head_${coach.pic}`, GameModule.CoachRoleHead);
  showOrHide(editor, node.find('sprite_tag'), coach.sp === 1 && coachTagPath(coach), GameModule.CoachCommon);
  setLabel(node.find('label_lv'), getText('text00010', coach.lv));
  showStars(node.find('stars'), 'star', coach.star);
}

/** The coach groups of both sides. */
export function showCoaches(editor: EmbattleView): void {
  const { own, opponent } = editor.model;
  for (const [bar, team] of [
    ['bot', own],
    ['top', opponent],
  ] as const)
    for (const slot of COACH_SLOTS) {
      const coach = team?.coachList?.find(({ index }) => index === slot);
      showCoach(editor, editor.ui.find(`${bar}/coach/coach${slot + 1}`)!, coach);
    }
}
