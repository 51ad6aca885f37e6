import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { BaseNode } from '../../core/view/BaseNode';
import type { Node } from '../../engine/scene/Node';
import { modelSlots } from '../../model/modelSlots';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';

/** The long texts that a player may read before agreeing. */
export enum Document {
  userAgreement = 1,
  privacyPolicy = 2,
  ageRating = 3,
}

const STORED = 'UserAgreement';

/** The decision of this run. A device whose storage is full keeps none. */
let decided: boolean | undefined;

/** Whether the player has agreed to the terms on this device. */
export const hasAgreed = (): boolean => decided ?? core.storage.get(STORED) === '1';

export function setAgreed(isAgreed: boolean): void {
  decided = isAgreed;
  core.storage.set(STORED, isAgreed ? '1' : '0');
}

export function openDocument(document: Document): void {
  void core.uiMgr.openUI(UI.userAgreement, GameModule.UserAgreement, null, 'dialog', document);
}

/** What follows on the player's decision. */
interface Decision {
  onAgree(): void;
  onRefuse(): void;
}

/** Works the window that asks for consent. Refusing has to be confirmed. */
export class AgreementPrompt extends BaseNode {
  constructor(
    private readonly ui: Node,
    decision: Decision,
  ) {
    super('AgreementPrompt');
    const button = (name: string, action: () => void) => this.onClick(ui.find(`window/${name}`), action);
    button('btn_user', () => openDocument(Document.userAgreement));
    button('btn_zhengce', () => openDocument(Document.privacyPolicy));
    button('btn_yes', () => this.decide(true, decision.onAgree));
    button('btn_no', () => this.askAgain(() => this.decide(false, decision.onRefuse)));
    const close = ui.find('window/btn_close');
    if (close) close.active = false;
  }

  private decide(isAgreed: boolean, next: () => void): void {
    setAgreed(isAgreed);
    this.ui.active = false;
    next();
  }

  private askAgain(refuse: () => void): void {
    modelSlots.showWindow?.(getText('text01791'), getText('text01790'), getText('text01222'), refuse, () => {});
  }
}
