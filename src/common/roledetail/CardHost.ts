import type { BaseView } from '../../core/view/BaseView';
import type { RoleCardHandle } from '../growth/RoleCardHandle';
import type { CardArgs, CardSource } from './CardSource';

/** The card dialog, as its own parts see it. */
export interface CardHost extends BaseView, RoleCardHandle {
  args: CardArgs;
  readonly source: CardSource;
  /** The card can be changed. */
  readonly isRoleDetail: boolean;
}
