import { Logger } from '../../log/Logger';
import { toError } from '../../log/stackText';
import type { BaseView } from '../BaseView';

/** Closes a view, if there is one. What it throws is logged: the manager's own lists must go on. */
export function safeClose(view: BaseView | undefined, errorLine = 'close view error. viewName:{}'): void {
  try {
    view?.close();
  } catch (error) {
    Logger.error(toError(error), errorLine, view?.viewName);
  }
}
