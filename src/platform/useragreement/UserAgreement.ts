import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { BaseDialog } from '../../core/view/BaseDialog';
import { LayerName } from '../../core/view/Layer';
import { RichText } from '../../engine/draw/richtext/RichText';
import { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { Document } from '../entry/AgreementPrompt';

const DOCUMENTS: Record<Document, { title: string; parts: string[] }> = {
  [Document.userAgreement]: { title: 'text01060', parts: numbered('user', 6) },
  [Document.privacyPolicy]: { title: 'text01142', parts: numbered('privacy', 5) },
  [Document.ageRating]: { title: 'text01143', parts: ['age'] },
};

/** Seconds between the parts: long texts are not laid out all at once. The second one fills the first page. */
const FIRST_PAUSE = 0.5;
const PAUSE = 2.5;

const LOOK = { maxWidth: 600, lineHeight: 33, fontSize: 22, color: 0x293353, align: 'left' } as const;

function numbered(stem: string, count: number): string[] {
  return Array.from({ length: count }, (_, i) => `${stem}${i + 1}`);
}

/** Shows one of the long texts that a player may read before agreeing. */
export class UserAgreement extends BaseDialog {
  declare args: [kind: 'dialog', document: Document];

  private type = Document.userAgreement;

  override onCreate(): void {
    this.type = this.args[1];
    core.uiMgr.showDialog(this, false, LayerName.Guide);
    for (const path of ['mask', 'window/btn_close'])
      this.onClickNode(this.getNode(path), () => core.uiMgr.closeDialog(this));
    const { title, parts } = DOCUMENTS[this.type];
    this.setLabel('window/label_tip', getText(title));
    this.getContent(parts);
  }

  private getContent([part, ...rest]: string[], pause = FIRST_PAUSE): void {
    this.resLoader.loadAsset(
      part,
      GameModule.UserAgreement,
      'text',
      asset => {
        this.addTextContent(asset.value.trimEnd());
        if (rest.length) this.delayTask(() => this.getContent(rest, PAUSE), pause);
      },
      this.node,
    );
  }

  private addTextContent(text: string): void {
    const node = new Node('item_txt');
    node.add(RichText, { text, ...LOOK });
    this.getNode('window/ScrollView/view/content')?.addChild(node);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'useragreement:prefab_useragreement': UserAgreement['args'];
  }
}
registerComponent('UserAgreement', UserAgreement);
