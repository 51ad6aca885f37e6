import { GuideWidget } from '../../common/guide/GuideWidget';
import { getText } from '../../core/text/LanguageMgr';

/** The window of a tip. */
export class GuideTrigger extends GuideWidget {
  constructor() {
    super('GuideTrigger', 'guide/prefab_common_trigger_tip');
  }

  /** Takes text keys. It has closed when `onAnswer` is told whether the player has had enough of this tip. */
  show(title: string, content: string, onAnswer: (isNeverAgain: boolean) => void): void {
    const answer = (isNeverAgain: boolean) => () => {
      this.close();
      onAnswer(isNeverAgain);
    };
    this.use(ui => {
      ui.active = true;
      this.setLabel(ui.find('dialog/label_title'), title && getText(title));
      this.setRichText(ui.find('dialog/rich_content'), getText('text00014', getText(content)));
      this.onClick(ui.find('dialog/btn_ok'), answer(false));
      this.onClick(ui.find('dialog/btn_never_trigger'), answer(true));
    });
  }
}
