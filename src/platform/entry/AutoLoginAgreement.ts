import { core } from '../../core/core';
import { BaseNode } from '../../core/view/BaseNode';
import { LayerName } from '../../core/view/Layer';
import type { Prefab } from '../../engine/prefab/Prefab';
import { GameModule } from '../../names/GameModule';
import { endGame } from '../sdk/endGame';
import { AgreementPrompt } from './AgreementPrompt';

const PREFAB = 'userAgreement/prefab_userAgreementWindow';

/** Asks for consent over the splash, before the automatic login. */
export class AutoLoginAgreement extends BaseNode {
  constructor() {
    super('AutoLoginAgreement');
  }

  /** Runs `onAgree` when the player has agreed, and `onFail` when the question can't be shown. Who refuses leaves the game. */
  open(onAgree: () => void, onFail: () => void): void {
    const ask = (prefab: Prefab) => {
      const ui = prefab.instantiate();
      core.uiMgr.addNodeToLayer(ui, LayerName.Guide);
      new AgreementPrompt(ui, { onAgree, onRefuse: endGame });
    };
    this.resLoader.loadPrefab(PREFAB, GameModule.Common, ask, null, onFail);
  }
}
