import { TipManager } from '../../../common/tips/TipManager';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { User } from '../../../model/User';
import { FuncId } from '../../../names/FuncId';
import { Actions, Network } from '../../../net/Network';
import type { PanelNodes } from '../PanelNodes';

/** Ends the whole match at once. `halt` is called when no further round may begin. */
export function skipMatch(panel: PanelNodes, halt: () => void): void {
  const { battle } = panel;
  const { blackBoard, pushHandler } = battle;
  const { qualifier, cup } = battle.traits;
  const user = User.Instance;
  if (!user.isFuncOpen(FuncId.BattleJump))
    return gcore.uiMgr.toast(user.getFuncData(FuncId.BattleJump)?.openIntro ?? '');
  if (blackBoard.jump) return;
  if (qualifier || cup) return battle.forceQuit();
  blackBoard.jump = true;
  if (battle.isVedio) {
    panel.hide('bot/btn_jump');
    halt();
    return battle.end();
  }
  pushHandler.pushLog('点击跳过');
  Network.Instance.safeSend(
    Actions.MatchJump,
    panel.whileThere(({ data }) => {
      const leave = () => battle.forceQuit();
      if (data.succ === 0)
        return TipManager.Instance.showWindow(escapeText(data.msg ?? ''), getText('text01221'), null, leave);
      pushHandler.pushLog('收到跳过回调');
      battle.jump();
      halt();
    }),
  );
}
