import type { BaseNode } from '../../core/view/BaseNode';
import type { MaybeNode } from '../../core/view/widgets';
import { GameModule } from '../../names/GameModule';
import { showOrHide } from './pictures';

type Position = number | string | null | undefined;

export const positionPath = (position: Position): string => `role/tag/sprite_type_${position}/spriteFrame`;

/** -1 stands for none, too. */
export const isPosition = (position: Position): boolean => position != null && Number(position) >= 0;

export function showPosition(cards: BaseNode, tag: MaybeNode, position: Position): void {
  showOrHide(cards, tag, isPosition(position) && positionPath(position), GameModule.Common);
}
