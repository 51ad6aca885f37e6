import { Logger } from '../../core/log/Logger';
import { getText } from '../../core/text/LanguageMgr';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { writeText } from './writeText';

/** A value for the first "%{key}" of a text. */
export interface LangLabelParamsItem {
  key: string;
  value: string;
}

/** Shows the text of a key with named values in it. Several changes within a frame write it once. */
export class LanguageLabel extends Component {
  private _dataID = '';
  private _params: LangLabelParamsItem[] = [];
  private _needUpdate = true;

  get dataID(): string {
    return this._dataID;
  }

  set dataID(key: string) {
    this._dataID = key;
    this.language();
  }

  get params(): LangLabelParamsItem[] {
    return this._params;
  }

  set params(params: LangLabelParamsItem[]) {
    this._params = params;
    this.language();
  }

  /** The text that the label shows: the key itself where the table has none. */
  get string(): string {
    const text = getText(this._dataID);
    if (!text) {
      Logger.warn('[LanguageLabel] 未找到语言标识，使用dataID替换');
      return this._dataID;
    }
    return this._params.reduce((filled, { key, value }) => filled.replace(`%{${key}}`, () => value), text);
  }

  setVars(key: string, value: string): void {
    const known = this._params.filter(param => param.key === key);
    for (const param of known) param.value = value;
    if (!known.length) this._params.push({ key, value });
    this.language();
  }

  /** The text is written anew in the next frame. */
  language(): void {
    this._needUpdate = true;
  }

  override update(): void {
    if (!this._needUpdate) return;
    this._needUpdate = false;
    writeText(this.node, this.string);
  }
}

registerComponent('LanguageLabel', LanguageLabel);
