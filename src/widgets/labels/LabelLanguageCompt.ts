import { getText } from '../../core/text/LanguageMgr';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { writeText } from './writeText';

/** Gives its node's label the text of a key, once. */
export class LabelLanguageCompt extends Component {
  languageKey = '';
  private inited = false;

  override onLoad(): void {
    this.init();
  }

  /** Only the first call counts. */
  init(): void {
    if (this.inited) return;
    this.inited = true;
    this.setLabelKey(this.languageKey);
  }

  setLabelKey(key: string): void {
    if (!key) return;
    this.languageKey = key;
    this.setText(this.getText(key));
  }

  getText(key: string): string {
    return getText(key);
  }

  setText(text: string): void {
    writeText(this.node, text);
  }
}

registerComponent('LabelLanguageCompt', LabelLanguageCompt);
