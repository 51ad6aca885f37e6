import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { AgreementPrompt, Document, hasAgreed, openDocument, setAgreed } from '../entry/AgreementPrompt';
import { endGame } from '../sdk/endGame';
import { hostGroups } from '../sdk/hostGroups';
import { SdkManager } from '../sdk/SdkManager';

const isApp = (): boolean => hostGroups.apps.includes(Config.Instance.platform);

/**
 * The player's consent on the login scene. The window asks for it and leads to the documents; the rows with the same ways and
 * a tick stay hidden.
 */
export class Agreement {
  private readonly window: Node;
  private hasRefused = false;

  /** @param startAnew follows the consent of a player who had refused */
  constructor(
    private readonly root: BaseView,
    private readonly startAnew: () => void,
  ) {
    this.window = root.getNode('userAgreementWindow')!;
    new AgreementPrompt(this.window, { onAgree: () => this.agree(), onRefuse: () => this.refuse() });
    for (const row of ['userAgreement', 'userAgreementApp']) {
      root.onClickNode(root.getNode(`${row}/btn_user`), () => this.read(Document.userAgreement));
      root.onClickNode(root.getNode(`${row}/btn_zhengce`), () => this.read(Document.privacyPolicy));
    }
    root.onClickNode(root.getNode('userAgreement/btn_choose'), () => this.withdraw());
    for (const row of ['userAgreement', 'userAgreementApp']) root.getNode(row)!.active = false;
    this.showTick();
  }

  /** Asks who has not agreed yet. Apps ask for consent on their own. */
  ask(): void {
    if (!isApp() && !hasAgreed()) this.window.active = true;
  }

  /** Whether the player may go in. Who has not agreed is asked again. */
  allowsEntry(): boolean {
    if (hasAgreed() || !hostGroups.consenting.includes(Config.Instance.platform)) return true;
    this.window.active = true;
    return false;
  }

  private agree(): void {
    this.showTick();
    if (this.hasRefused) this.startAnew();
    this.hasRefused = false;
  }

  /** Who does not agree has to leave, but for one host, on which the game stays open and asks again. */
  private refuse(): void {
    this.showTick();
    this.hasRefused = true;
    if (Config.Instance.platform !== Platform.Ali) endGame();
  }

  private withdraw(): void {
    setAgreed(false);
    this.showTick();
    this.window.active = true;
  }

  private read(document: Document): void {
    if (isApp()) SdkManager.Instance.showUserAgreementDialog();
    else openDocument(document);
  }

  private showTick(): void {
    this.root.getNode('userAgreement/btn_choose/sprite_choose')!.active = hasAgreed();
  }
}
