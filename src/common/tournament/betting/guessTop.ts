import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import { SuperCupConst } from '../../../model/const/display/SuperCupConst';
import type { GuessRecord, GuessShares, TournamentTeam } from '../../../model/records/competitions/tournament';
import { GuessStep, KnockoutRound, MatchState } from '../../../names/competitions/tournament';
import { updateTeam } from '../teams';
import { dayPrefix } from '../times';

const TIPS: Record<GuessStep, string> = {
  [GuessStep.none]: 'text00978',
  [GuessStep.announced]: 'text00979',
  [GuessStep.open]: 'text00980',
  [GuessStep.playing]: 'text00982',
  [GuessStep.over]: 'text00981',
};

function showSide(panel: Node, team?: TournamentTeam): void {
  for (const part of panel.children) part.active = part.name === 'sprite_empty' ? !team : !!team;
  if (!team) return;
  updateTeam(panel, team, team.serverName);
  setLabel(panel.find('power/label_power'), team.battlePoint);
}

/** Shows the match on offer, and what can be done about it in this step. */
export function updateTop(top: Node, { matchInfo, guessInfo: { step } }: GuessRecord, title: string): void {
  const match = step === GuessStep.none || step === GuessStep.over ? undefined : matchInfo;
  const isLive = step === GuessStep.playing && match?.matchState !== MatchState.played;
  const wasLast = step === GuessStep.playing && match?.round === KnockoutRound.final;
  const time = match && getText('text00983', dayPrefix(match.guessTime), Tool.ms2HM1(match.guessTime));
  setLabel(top.find('label_round'), title + (SuperCupConst.getRoundTxt(matchInfo?.round ?? 0) ?? ''));
  showSide(top.find('team/left')!, match?.attTeam);
  showSide(top.find('team/right')!, match?.defTeam);
  setLabel(top.find('label_tip'), isLive ? '' : getText(TIPS[wasLast ? GuessStep.over : step]));
  setLabel(top.find('label_time'), time ?? '');
  setLabel(top.find('label_countdown'), '');
  setShown(top.find('btn_format'), step === GuessStep.open);
  setShown(top.find('btn_enter'), isLive);
  setShown(top.find('label_open'), isLive);
}

/** Shows how the stakes are shared between the sides. */
export function updatePeilv(panel: Node, { hostPoints, guestPoints }: GuessShares): void {
  const total = hostPoints + guestPoints;
  const percent = (points: number) =>
    total ? getText('text00013', Math.floor((100 * points) / total)) : getText('text00984');
  setLabel(panel.find('label_leftratio'), percent(hostPoints));
  setLabel(panel.find('label_rightratio'), percent(guestPoints));
  setLabel(panel.find('label_beilv'), getText('text00986'));
  panel.find('sprite_left_progress')!.get(Sprite)!.fillRange = total ? hostPoints / total : 0.5;
}
