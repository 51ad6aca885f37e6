import { gcore } from '../core/gcore';
import { BaseView } from '../core/view/BaseView';
import type { Node } from '../engine/scene/Node';
import { User } from '../model/User';
import { Actions, Network } from '../net/Network';
import type { MainView } from '../town/main/MainView';

const opened: Node[] = [];

/** Opens a view without the way that leads to it. Answers whether it is there. */
async function open(path: string, module: string, ...args: unknown[]): Promise<boolean> {
  const node = await gcore.uiMgr.openUI(path, module, null, ...args);
  if (node) opened.push(node);
  return node !== null;
}

/** Closes a running match, all panels and dialogs, and whatever `open` has put elsewhere. */
function closeAll(): void {
  if (User.Instance.inBattle)
    void import('../common/battle/BattleManager').then(({ BattleManager }) => BattleManager.Instance.forceEndBattle());
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  for (const node of opened.splice(0)) if (node.isValid) node.get(BaseView)?.close(true);
}

/** Sends what follows "gm" on a line of the developer console. */
function gm(line: string): void {
  const [command = '', ...param] = line.split(/\s+/);
  const gameMaster = import('../common/console/gameMaster');
  Network.Instance.send(
    Actions.gm,
    async ({ data }) => (await gameMaster).openMatch(data ?? {}),
    command,
    param.join(' '),
  );
}

const mainView = () => gcore.uiMgr.uiLayer?.find('main')?.get('Main') as MainView | undefined;

/** The main scene is there, and no longer behind its loading screen. */
const isTownSeen = (): boolean => mainView()?.interlude.isShown === false;

/** Hides the town as a panel would. */
const coverTown = (): void => mainView()?.city?.hide2();

const teamPower = (): number => User.Instance.playerBattlePoint;

const playerId = (): string => String(User.Instance.playerId);

/** What tests and screenshots may do to a running game, beyond what a finger can. */
export const pageHook = { open, closeAll, gm, isTownSeen, coverTown, teamPower, playerId };
