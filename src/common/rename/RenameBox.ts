import type { ResLoader } from '../../core/assets/ResLoader';
import { getText } from '../../core/text/LanguageMgr';
import { DateUtil } from '../../core/util/DateUtil';
import { Tool } from '../../core/util/Tool';
import { countDown, stopCountDown } from '../../core/view/countDown';
import type { LayerName } from '../../core/view/Layer';
import { setRichText } from '../../core/view/widgets';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import type { Node } from '../../engine/scene/Node';
import { EditBox } from '../../engine/widgets/EditBox';
import type { ShowWindow } from '../../model/modelSlots';
import { User } from '../../model/User';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Network } from '../../net/Network';
import { KeptNode } from '../tips/KeptNode';
import { tapNode } from '../tips/tapNode';

/** What both boxes share that let the player change a name. Whether a name may be used is the server's to say. */
export abstract class RenameBox {
  protected readonly kept: KeptNode;
  private endFunction?: () => void;

  constructor(
    loader: ResLoader,
    prefabPath: string,
    layer: LayerName,
    private readonly setName: ActionRecord,
    private readonly ask: ShowWindow,
  ) {
    this.kept = new KeptNode(loader, prefabPath, layer, node => this.setUp(node));
  }

  protected get name(): string {
    return this.input?.text ?? '';
  }

  protected set name(value: string) {
    if (this.input) this.input.text = value;
  }

  confirm(): void {
    const { name } = this;
    const question = getText('text01766', escapeText(name));
    this.ask(question, getText('text01221'), getText('text01222'), () =>
      Network.Instance.send(this.setName, () => this.finish(), name),
    );
  }

  /** For taps beside the box: the tutorial needs a name before it goes on, unless none can be given now. */
  clickClose(): void {
    const isAwaited = this.kept.node?.find('block')?.active && !User.Instance.isOutOfGuide();
    if (!isAwaited || this.line?.active) this.close();
  }

  close(): void {
    this.endFunction = undefined;
    stopCountDown(this.line);
    this.kept.hide();
  }

  destroy(): void {
    this.kept.destroy();
  }

  protected setUp(node: Node): void {
    tapNode(node.find('btn_ok'), () => this.confirm());
    tapNode(node.find('mask'), () => this.clickClose());
  }

  /** @param showBlocker lets no tap through to what lies behind the box */
  protected begin(node: Node, onDone?: () => void, showBlocker = false): void {
    this.endFunction = onDone;
    node.find('block')!.active = showBlocker;
  }

  /** Shows for how many more milliseconds the name must stay. */
  protected showCooldown(ms: number): void {
    const { line } = this;
    if (!line) return;
    countDown(line, ms, left => {
      line.active = left > 0;
      // The last minute counts as a whole one.
      setRichText(line, getText('text00213', Tool.ms2DHM2(Math.max(left, DateUtil.MINUTE_MS))));
    });
  }

  private get line(): Node | undefined {
    return this.kept.node?.find('richtext_cd');
  }

  private get input(): EditBox | undefined {
    return this.kept.node?.find('input')?.get(EditBox);
  }

  private finish(): void {
    const { endFunction } = this;
    this.close();
    endFunction?.();
  }
}
