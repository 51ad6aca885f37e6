import { setShown } from '../../../core/view/widgets';
import { isUser } from '../../../model/isUser';
import type { PairRecord } from '../../../model/records/squad/lineupReplies';
import { GameModule } from '../../../names/GameModule';
import type { EmbattleView } from '../EmbattleView';

const HOST_IN_FRONT = 1;

function rolesOf({ players: [first, second] }: PairRecord) {
  return first.isHost ? { host: first, guest: second } : { host: second, guest: first };
}

/** Whether the user plays a team battle that somebody else hosts. */
export const teamBattleIsGuest = (pair?: PairRecord): boolean => !!pair && !isUser(rolesOf(pair).host?.playerId);

/** In a team battle: whether the partner is ready, and whether the user is. */
export function showPairPanel(editor: EmbattleView): void {
  const { ui, model } = editor;
  if (!model.pair) return;
  const { host, guest } = rolesOf(model.pair);
  const [front, back] = model.pair.formationMode === HOST_IN_FRONT ? [host, guest] : [guest, host];
  const [user, partner, place] = isUser(front?.playerId) ? [front, back, 'back'] : [back, front, 'front'];

  const team = ui.find('bot/team')!;
  team.active = true;
  for (const panel of team.children) panel.active = panel.name === place;
  const isReady = !!partner?.isReady;
  setShown(team.find(`${place}/sprite_ready`), isReady);
  setShown(team.find(`${place}/label_formation`), !isReady);

  const ground = isReady ? 'team/sprite_finish' : 'team/sprite_formation';
  const icon = user?.isReady ? 'team/sprite_ball_ready' : 'sprite_embattle_menu_start';
  editor.setSpriteFrame2(team.find(`${place}/sprite_bg`), ground, GameModule.Embattle);
  editor.setSpriteFrame2(ui.find('bot/menu/btn_start/sprite_icon'), icon, GameModule.Embattle);
}
