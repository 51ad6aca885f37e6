import { gcore } from '../../../core/gcore';
import { GameModule } from '../../../names/GameModule';

const DOCUMENTS = { terms: 1, privacy: 2 };

export type Agreement = keyof typeof DOCUMENTS;

/** Shows the game's own copy of a document. */
export function openAgreement(document: Agreement): void {
  void gcore.uiMgr.openUI('prefab_useragreement', GameModule.UserAgreement, null, 'dialog', DOCUMENTS[document]);
}
