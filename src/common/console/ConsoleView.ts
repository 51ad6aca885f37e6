import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { StringUtil } from '../../core/util/texts/StringUtil';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { app } from '../../engine/boot/app';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import type { Prefab } from '../../engine/prefab/Prefab';
import { registerComponent } from '../../engine/scene/registry';
import { EditBox } from '../../engine/widgets/EditBox';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { Events } from '../../names/Events';
import { CornerTaps } from './CornerTaps';
import { runCommand, showServerUrl } from './commands';

const MOST_ERRORS = 100;

interface LoggedError {
  date: string;
  message: string;
  stack: string;
}

/** The developers' console. Every scene has one over all else, and it tells tutorials of every tap on the screen. */
export class ConsoleView extends BaseView {
  /** One line of the output. */
  labelItemPrefab!: Prefab;
  /** Oldest first. */
  readonly errorLogList: LoggedError[] = [];
  private readonly cornerTaps = new CornerTaps();

  override onCreate(): void {
    gcore.uiMgr.consoleView = this;
    this.showToLayer(LayerName.Console);
    this.onClickNode('bg/btn_send', this.send);
    this.onClickNode('bg/btn_close', () => this.open(false));
    core.message.on(Events.Event_GM, () => this.open(), this);
    gcore.highInput.on('touchEnd', this.onTouchEnd, this);
    app.on('keyDown', this.onKeyDown, this);
    Logger.addErrorLogCallback(this.onErrorLog);
    if (!gcore.config.isConfigDebugMode) return;
    this.open();
    this.createItem('当前config配置是测试版本,请检查配置');
  }

  override show(): void {
    this.open();
    showServerUrl(this);
  }

  /** Adds a line. A tap copies it. */
  createItem(text: string): void {
    if (this.markClose) return;
    const line = this.labelItemPrefab.instantiate();
    this.setLabel(line, text);
    this.onClickNode(line, () => void StringUtil.copyTextToClipboard(text));
    this.getNode('bg/main/view/content')!.addChild(line);
    this.findComponent('bg/main', ScrollView)!.scrollToBottom();
  }

  clear(): void {
    this.getNode('bg/main/view/content')!.destroyChildren();
  }

  override onClose(): void {
    app.offOwner(this);
    Logger.removeErrorLogCallback(this.onErrorLog);
    gcore.highInput.off('touchEnd', this.onTouchEnd, this);
  }

  open(isOpen = true): void {
    this.setShown('bg', isOpen);
  }

  toggleStats(): void {
    this.setShown('stats', !this.getNode('stats')?.active);
  }

  private onKeyDown(key: string): void {
    if (key === 'Escape') this.open(!this.getNode('bg')?.active);
  }

  private send(): void {
    const input = this.findComponent('bg/input', EditBox)!;
    const line = input.text.trim();
    input.text = '';
    if (line) runCommand(line, this);
    else gcore.uiMgr.toast('命令不能为空');
  }

  private onTouchEnd({ point }: TouchEvent): void {
    core.message.dispatchEvent(Events.Event_ClickBtn);
    if (this.cornerTaps.tap(point)) this.show();
  }

  private readonly onErrorLog = (message: string, stack: string): void => {
    this.errorLogList.push({ date: Logger.getDateString(), message, stack });
    if (this.errorLogList.length > MOST_ERRORS) this.errorLogList.shift();
  };
}

registerComponent('Console', ConsoleView);
