import { getText } from '../../../core/text/LanguageMgr';
import { setShown } from '../../../core/view/widgets';
import { User } from '../../../model/User';
import type { EmbattleView } from '../EmbattleView';

/** From the best form, 4, down. */
const LINES = ['text00660', 'text00661', 'text00662', 'text00663'];

/** The league's button that explains what a player's form does to him. */
export function showFormStatus(editor: EmbattleView): void {
  const { ui, model } = editor;
  if (!model.isLeague || !(User.Instance.dlcVersion >= 1)) return;
  const window = ui.find('bot/statusWindow')!;
  setShown(ui.find('bot/status'), true);
  editor.onClick(ui.find('bot/status/btn_detail'), () => setShown(window, true));
  editor.onClick(window.find('button'), () => setShown(window, false));
  for (const [i, key] of LINES.entries()) {
    const percent = 100 * Math.abs(model.own.mStatusRatio?.[LINES.length - i] ?? 0);
    editor.setRichText(window.find(`status${i + 1}/rich_status`), getText(key, Number(percent.toFixed(1))));
  }
}
