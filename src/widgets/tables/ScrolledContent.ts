import { Logger } from '../../core/log/Logger';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { ScrollView } from '../../engine/widgets/ScrollView';

/** What moves its content on a scroll view and answers each move. Nothing here needs it to be in the scene. */
export abstract class ScrolledContent extends Component {
  protected initFlag = false;
  protected scrollView!: ScrollView;
  protected content!: Node;
  /** Whether lines are rows. */
  protected vertical = true;
  private isMovingContent = false;

  get hasInit(): boolean {
    return this.initFlag;
  }

  override onDestroy(): void {
    if (this.initFlag) this.leaveScrollView();
  }

  /** Called for every move of the content but those within `moveContent`. */
  protected abstract contentMoved(): void;

  /** False when there is no scroll view with a content. */
  protected attach(scrollView: ScrollView | undefined): boolean {
    const content = scrollView?.content;
    if (!scrollView || !content?.parent) {
      Logger.error('the table {} needs a scroll view with a content', this.node.path);
      return false;
    }
    if (this.initFlag) this.leaveScrollView();
    this.initFlag = true;
    this.scrollView = scrollView;
    this.content = content;
    this.vertical = scrollView.vertical;
    scrollView.events.on('scrolling', this.scrolling, this);
    content.parent.on('sizeChanged', this.scrolling, this);
    return true;
  }

  /** Gives the content the anchor that cells are placed from, the content itself staying where it is. */
  protected anchorContent(anchorX: number, anchorY: number): void {
    const { content } = this;
    content.x += (anchorX - content.anchorX) * content.width;
    content.y += (anchorY - content.anchorY) * content.height;
    content.setAnchor(anchorX, anchorY);
  }

  /** One unit off the corner: who listens to the scroll view hears that the list begins anew. */
  protected readonly toStart = (): void => this.scrollView.scrollToOffset(1, 1);

  /** Lets the content move without an answer to each move: the window is chosen afterwards. */
  protected moveContent(move: () => void): void {
    const before = this.isMovingContent;
    this.isMovingContent = true;
    move();
    this.isMovingContent = before;
  }

  protected get offset(): number {
    return this.vertical ? this.scrollView.offset.y : this.scrollView.offset.x;
  }

  /** Length of the part that is seen. */
  protected get viewLength(): number {
    const view = this.content.parent!;
    return this.vertical ? view.height : view.width;
  }

  protected scrolling(): void {
    if (!this.isMovingContent) this.contentMoved();
  }

  private leaveScrollView(): void {
    this.scrollView.events.off('scrolling', undefined, this);
    this.content.parent?.offOwner(this);
  }
}
