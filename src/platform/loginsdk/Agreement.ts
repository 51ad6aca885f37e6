import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { AgreementPrompt, Document, hasAgreed, openDocument, setAgreed } from '../entry/AgreementPrompt';
import { endGame } from '../sdk/endGame';
import { hostGroups } from '../sdk/hostGroups';
import { SdkManager } from '../sdk/SdkManager';

const isApp = (): boolean => hostGroups.apps.includes(Config.Instance.platform);

/** The player's consent on the login scene: the window that asks for it, the tick, and the ways to the documents. */
export class Agreement {
  private readonly window: Node;
  /** What waits for the player's consent. */
  private next = () => {};

  constructor(private readonly root: BaseView) {
    this.window = root.getNode('userAgreementWindow')!;
    new AgreementPrompt(this.window, { onAgree: () => this.agree(), onRefuse: () => this.refuse() });
    for (const row of ['userAgreement', 'userAgreementApp']) {
      root.onClickNode(root.getNode(`${row}/btn_user`), () => this.read(Document.userAgreement));
      root.onClickNode(root.getNode(`${row}/btn_zhengce`), () => this.read(Document.privacyPolicy));
    }
    root.onClickNode(root.getNode('userAgreement/btn_choose'), () => this.withdraw());
    root.getNode('userAgreement')!.active = !isApp();
    root.getNode('userAgreementApp')!.active = isApp();
    this.showTick();
  }

  /** Goes on when the player has agreed, at once if that was before. Apps ask for consent on their own. */
  ask(next: () => void): void {
    if (isApp() || hasAgreed()) return next();
    this.next = next;
    this.window.active = true;
  }

  private agree(): void {
    const { next } = this;
    this.next = () => {};
    this.showTick();
    next();
  }

  /** Who does not agree has to leave, but for one host, on which the game stays open and asks again. */
  private refuse(): void {
    this.showTick();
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
