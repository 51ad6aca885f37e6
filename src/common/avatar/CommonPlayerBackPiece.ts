import type { AssetOwner, ResLoader } from '../../core/assets/ResLoader';
import { setShown } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { loaderOf } from './dressFigure';

const HOLDER = 'hold_backpiece';
const BONE = 'root/bone/kudang/qugan/qugan2/chibang';

/** By the shirt that brings them. */
const pieces = new Map([['clothes_shijiebei_s', { path: 'spine/wing/wing', anim: 'idle', loop: true }]]);

/** Wings and the like, which some shirts bring: a skeleton of their own behind the figure, on a bone of its back. */
export class CommonPlayerBackPiece {
  static getBackPiecePath = (cloth: string): string | null => pieces.get(cloth)?.path ?? null;
  static getBackPieceanim = (cloth: string): string | null => pieces.get(cloth)?.anim ?? null;
  static getBackPieceloop = (cloth: string): boolean | null => pieces.get(cloth)?.loop ?? null;

  /** Shows the shirt's piece behind a figure, or hides that of an earlier shirt. */
  static wear(figure: Skeleton, cloth: string): void {
    const piece = pieces.get(cloth);
    if (!piece) return setShown(figure.node.parent?.find(HOLDER), false);
    const skeleton = CommonPlayerBackPiece.creatBackPieceNode(figure);
    const owner = { resLoader: loaderOf(skeleton) };
    CommonPlayerBackPiece.loadBackPiece(skeleton, piece.path, owner, piece.anim, piece.loop, figure.node);
  }

  /** The piece's skeleton. Its holder is made once, as the lowest sibling of the figure's node. */
  static creatBackPieceNode(figure: Skeleton): Skeleton {
    const holder = figure.node.parent?.find(HOLDER) ?? makeHolder(figure.node);
    holder.active = true;
    figure.follow(BONE, holder);
    return holder.find(HOLDER)!.get(Skeleton)!;
  }

  static loadBackPiece(
    piece: Skeleton,
    path: string,
    owner: { resLoader: ResLoader },
    anim: string,
    loop: boolean,
    figureNode: AssetOwner,
  ): void {
    setShown(piece.node.parent, true);
    owner.resLoader.loadSpine(
      path,
      GameModule.PlayerEffect,
      asset => {
        piece.skeleton = asset;
        piece.play(anim, loop);
      },
      figureNode,
    );
  }
}

function makeHolder(beside: Node): Node {
  const holder = new Node(HOLDER);
  holder.addChild(new Node(HOLDER)).add(Skeleton);
  holder.parent = beside.parent;
  holder.position = beside.position;
  holder.siblingIndex = 0;
  return holder;
}
