import { core } from '../../core/core';
import { BaseNode } from '../../core/view/BaseNode';
import { LayerName } from '../../core/view/Layer';
import { GameModule } from '../../names/GameModule';
import { endGame } from '../sdk/endGame';
import { AgreementPrompt } from './AgreementPrompt';

const PREFAB = 'userAgreement/prefab_userAgreementWindow';

/** Asks for consent over the splash, before the automatic login. */
export class AutoLoginAgreement extends BaseNode {
  constructor() {
    super('AutoLoginAgreement');
  }

  /** Runs `onAgree` when the player has agreed. Who refuses leaves the game. */
  open(onAgree: () => void): void {
    this.loadPrefab(PREFAB, GameModule.Common, prefab => {
      const ui = prefab.instantiate();
      core.uiMgr.addNodeToLayer(ui, LayerName.Guide);
      new AgreementPrompt(ui, { onAgree, onRefuse: endGame });
    });
  }
}
