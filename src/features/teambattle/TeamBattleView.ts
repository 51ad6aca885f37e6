import { gcore } from '../../core/gcore';
import { GameModule } from '../../names/GameModule';
import type { TeamBattle } from './TeamBattle';
import { TeamMissionView } from './TeamMissionView';
import { TeamPopup } from './TeamPopup';

type PopupName = 'join' | 'create' | 'team' | 'invite';

/** The panel's sub-screens. A popup is made when it is first opened, and kept until the panel closes. */
export class TeamBattleView {
  readonly mission: TeamMissionView;
  private readonly popups = new Map<PopupName, TeamPopup | 'loading'>();
  private readonly wanted = new Set<PopupName>();

  constructor(private readonly panel: TeamBattle) {
    this.mission = new TeamMissionView(panel);
  }

  isOpen(name: PopupName): boolean {
    return this.wanted.has(name);
  }

  open(name: PopupName): void {
    this.wanted.add(name);
    if (this.popups.has(name)) this.popup(name)?.open();
    else void this.load(name);
  }

  refresh(name: PopupName): void {
    if (this.isOpen(name)) this.popup(name)?.refresh();
  }

  close(name: PopupName): void {
    if (!this.wanted.delete(name)) return;
    this.popup(name)?.hide();
    if (name === 'join') this.panel.ctrl.leaveGroup();
  }

  destroy(): void {
    this.close('join');
    for (const name of this.popups.keys()) this.popup(name)?.close();
  }

  private popup(name: PopupName): TeamPopup | undefined {
    const popup = this.popups.get(name);
    return popup === 'loading' ? undefined : popup;
  }

  private async load(name: PopupName): Promise<void> {
    this.popups.set(name, 'loading');
    const node = await gcore.uiMgr.openUI(`prefab_teambattle_${name}`, GameModule.TeamBattle, null, this.panel);
    const popup = node?.get(TeamPopup);
    if (!popup) return void this.popups.delete(name);
    if (this.panel.markClose) return popup.close();
    this.popups.set(name, popup);
    if (this.isOpen(name)) popup.open();
  }
}
