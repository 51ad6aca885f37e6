import { setLabel } from '../../../core/view/widgets';
import type { SocialPlayer } from '../../../model/social/SocialPlayer';
import { showBadge } from '../chat/messageRow';
import { SocializeWindow } from '../SocializePage';

/** Asks whether a friend is to be deleted. */
export class SocializeConfirm extends SocializeWindow<[player: SocialPlayer, onConfirm: () => void]> {
  protected readonly prefabs = ['prefab_socialize_confirm_window'];
  private onConfirm?: () => void;

  protected build(): void {
    this.onTap('window/btn_confirm', () => {
      this.onConfirm?.();
      this.close();
    });
  }

  protected override onOpen(player: SocialPlayer, onConfirm: () => void): void {
    this.onConfirm = onConfirm;
    showBadge(this.part('window'), player);
    setLabel(this.part('window/label_name'), player.name);
  }
}
