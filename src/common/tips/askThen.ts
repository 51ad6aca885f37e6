import { getText } from '../../core/text/LanguageMgr';
import { TipManager } from './TipManager';

/** Asks a question with the usual two buttons, and goes on only when the player agrees. */
export function askThen(question: string, proceed: () => void, agree = 'text01221'): void {
  TipManager.Instance.showWindow(question, getText(agree), getText('text01222'), () => proceed());
}
