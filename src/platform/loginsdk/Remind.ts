import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import type { ServerRecord } from '../entry/ServerRecord';
import { LoginWindow } from './LoginWindow';

/** Says when a server opens. */
export class Remind extends LoginWindow {
  private data!: ServerRecord;

  constructor(root: BaseView) {
    super(root, 'remind', 'prefab_remind');
  }

  open(server: ServerRecord): void {
    this.data = server;
    this.show();
  }

  protected override init(): void {}

  protected override update(): void {
    const time = Tool.ms2ymdhm(this.data.onlineDate);
    this.root.setLabel(this.ui?.find('window/label_time'), getText('text00789', time));
  }
}
