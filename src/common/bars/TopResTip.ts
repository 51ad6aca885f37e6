/*
 * Fills a small dialog with the player's chest points and their maximum. ResourcesFifaContribution
 * opens it from its hint button and passes its own currency; with another one, onOpen leaves the
 * parts untouched.
 */
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { TopRes } from '../../names/screens/topBar';
import { WindowDialog } from '../screen/WindowDialog';

/** A bubble that explains the currency that it is opened with. Only the association's contribution has something to say. */
export class TopResTip extends WindowDialog {
  declare args: [kind: TopRes];

  protected override readonly settings = { closers: ['sprite_btn'] };

  protected onOpen(): void {
    if (this.args[0] !== TopRes.fifaContribution) return;
    const { fifaChestPoint, maxfifaChestPoint } = User.Instance;
    for (const part of ['sprite_bg', 'content/tip1', 'content/tip2']) this.setShown(part, true);
    // With 30 points of 100, the text gets "30/100" as one argument.
    this.setLabel('content/tip1/label_tip', getText('text01993', `${fifaChestPoint}/${maxfifaChestPoint}`));
    this.setLabel('content/tip2/label_tip', getText('text01994'));
  }
}

/**
 * Merges the dialog's arguments into Views under its prefab's path.
 */
declare module '../../core/view/Views' {
  interface Views {
    'common:topui/prefab_res_tip': TopResTip['args'];
  }
}
registerComponent('TopResTip', TopResTip);
