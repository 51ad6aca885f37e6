/*
 * Maps actions of the tutorial to what the user's figure and the townspeople do. Each handler
 * picks its fields from the shared `Command`, and the helpers above the table do the common
 * placing and walking. Actions that take time report back through `answer`, mostly from the
 * callback of a walk, so a lost callback would leave the tutorial without its answer.
 */
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { PointData } from '../../engine/pixi';
import { GameConst } from '../../model/const/GameConst';
import { Events } from '../../names/Events';
import { CityPlayerAnim } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import type { CityPlayer } from '../figure/CityPlayer';
import { answer, type Command, type Commands } from './Command';

const COACH = 'brolund';
/** They go on with what they were doing after a line. */
const BUSY = [COACH, 'folmet', 'pirwalt'];
const OUT_OF_SIGHT = { x: 0, y: -600 };
const WALK_SECONDS = 1;

/**
 * For actions that need a figure already in the town. A wrong key throws here, with the key in the
 * message, instead of failing later on undefined.
 */
function npcOf(town: CityView, key: string): CityPlayer {
  const npc = town.getNpc(key);
  if (!npc) throw new Error(`Nobody named "${key}" is in the town.`);
  return npc;
}

function place(figure: CityPlayer, { pos, scale }: Command): void {
  if (pos) figure.setPos(pos);
  if (scale) figure.setScale(scale);
}

function setGait(figure: CityPlayer, idle: string, move: string): void {
  figure.setIdleAnim(idle);
  figure.setMoveAnim(move);
  figure.idle();
}

/**
 * `offsetTarget` wins over `target`: beside a figure at (500, 80), an offset of (-120, 0) gives
 * (380, 80). The place is read once, so the goal doesn't follow a figure that walks on.
 */
function goalOf(town: CityView, { target, offsetTarget }: Command): PointData | undefined {
  if (!offsetTarget) return target;
  const { x, y } = npcOf(town, offsetTarget.name).node;
  return { x: x + offsetTarget.offset.x, y: y + offsetTarget.offset.y };
}

function bringIn(town: CityView, npc: CityPlayer, command: Command): void {
  const { fsm, anim } = command;
  const goal = goalOf(town, command);
  place(npc, command);
  if (fsm === 'guideFollow') npc.guideFollow();
  // The animation is set before `idle()` is called below; with any other `fsm` it is ignored.
  if (fsm === 'idle' && anim) npc.setIdleAnim(anim);
  if (fsm === 'idle') npc.idle();
  // Comes last, so the walk starts from the place set above and after the state was chosen.
  if (goal)
    npc.autoMove(goal, WALK_SECONDS, CityPlayerAnim.move1, () => {
      npc.idle();
      answer(GameConst.MainView_Player_FinishMove)();
    });
  // Sent at once, without waiting for the walk, which has an answer of its own.
  answer(GameConst.MainView_CreateNpc_Finish)();
  core.message.dispatchEvent(Events.Event_Guide, { event: GameConst.MainView_CreateNpc_Finish, arg: command.npc });
}

/** Placing, moving and animating figures, and what they say. */
export const figureCommands: Commands = {
  [GameConst.MainView_Func_SetUser]({ user, cityCamera }, command) {
    // A fallback only restores the normal gait; position, scale and camera are left alone.
    if (command.fallback) return setGait(user, CityPlayerAnim.idle, CityPlayerAnim.move1);
    place(user, command);
    if (command.caiqiu) setGait(user, CityPlayerAnim.user_caiqiu_idle, CityPlayerAnim.user_caiqiu_move);
    cityCamera.focusUser();
  },
  [GameConst.MainView_Func_setPos_User]: ({ user }, command) => place(user, command),
  [GameConst.MainView_Func_UserAnim]: ({ user }, command) => user.handleAnim(command),
  // Here `pos` is the goal of the walk, not a place to jump to, and the command must have it.
  [GameConst.MainView_Func_UserMove]: ({ user }, { pos, duration = WALK_SECONDS, anim }) =>
    user.autoMove(pos!, duration, anim, answer(GameConst.MainView_UserMove_Finish)),
  [GameConst.MainView_Func_UserDialog]({ user }, { content, addPos, anim, loop, pos }) {
    user.talk(getText(content), null, addPos);
    if (anim) {
      // Idle comes first, so that it doesn't replace the animation started next.
      user.idle();
      user.playAnim(anim, loop);
    }
    if (pos) user.setPos(pos);
  },
  [GameConst.MainView_UserDialog_Finish]({ user }) {
    user.endTalk();
    // Undoes a gait such as the one from `caiqiu`, but only its standing half; the move animation
    // stays.
    user.setIdleAnim(CityPlayerAnim.idle);
    user.idle();
    answer(GameConst.MainView_UserDialog_Finish)();
  },

  [GameConst.MainView_Func_CreateNpc]: (town, command) =>
    town.addNpc({ skin: command.npc }, npc => bringIn(town, npc, command)),
  [GameConst.MainView_Func_setPos_Npc]: (town, command) => place(npcOf(town, command.npc), command),
  [GameConst.MainView_Func_NpcAnim]: (town, command) => npcOf(town, command.npc).handleAnim(command),
  [GameConst.MainView_Func_NpcFollow]: (town, { npc }) => npcOf(town, npc).guideFollow(),
  [GameConst.MainView_Func_NpcMove](town, { npc: key, scale, target, duration = WALK_SECONDS, anim, hide, outScreen }) {
    const npc = npcOf(town, key);
    if (scale) npc.setScale(scale);
    // A command without a target only sets the scale, and no finish is answered.
    if (!target) return;
    npc.autoMove(target, duration, anim, () => {
      npc.idle();
      answer(GameConst.MainView_Func_NpcMove_Finish)();
      // `hide` takes precedence: the figure is removed, and `outScreen` counts only without it.
      // The removal goes by the figure's id, not by the key of the command.
      if (hide) town.removeNpc(npc.id);
      else if (outScreen) npc.setPos(OUT_OF_SIGHT);
    });
  },
  // The speaker may still be dressing, when the guide has just started.
  [GameConst.MainView_Func_NpcDialog]: (town, { npc: key, content, anim, loop }) =>
    town.addNpc({ skin: key }, npc => {
      npc.talk(getText(content));
      if (anim) npc.playAnim(anim, loop);
      if (key === COACH && anim === CityPlayerAnim.talk) npc.face(false);
    }),
  [GameConst.MainView_NpcDialog_Finish]: (town, { npc: key }) =>
    town.addNpc({ skin: key }, npc => {
      npc.endTalk();
      // Those in `BUSY` only stop talking; an idle here would break off what they were doing.
      if (!BUSY.includes(key)) npc.idle();
      answer(GameConst.MainView_NpcDialog_Finish)();
    }),
};
