import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import type { Tween } from '../../engine/motion/tween/Tween';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { GameModule } from '../../names/GameModule';
import type { BattleEngine } from '../BattleEngine';
import { PanelNodes } from './PanelNodes';

/** What a panel is made of, and where it lies. */
export interface PanelSettings {
  prefab: string;
  layer: 'layer1' | 'layer2' | 'layer3';
  /** It shows from the start; others wait for their `show`. */
  shown?: boolean;
  /** It stands at an edge of the screen, and keeps clear of what the host lays over that. */
  edge?: 'top' | 'bottom';
  readyLog?: string;
}

/** A panel of the match: one prefab on one of the match's layers. Its waits and tweens end with it. */
export abstract class MatchPanel {
  battle!: BattleEngine;
  /** Both are there once the ready callback has run. */
  ui!: Node;
  protected nodes!: PanelNodes;
  protected abstract readonly settings: PanelSettings;
  /** Nobody waits for it: the match goes on without it, if it can't be loaded. */
  protected readonly isSpare: boolean = false;

  init(battle: BattleEngine, initFinishAction?: () => void): void {
    this.battle = battle;
    const { prefab, readyLog } = this.settings;
    const take = (loaded: Prefab) => {
      this.place(loaded.instantiate());
      this.build(() => {
        if (readyLog) Logger.info(readyLog);
        initFinishAction?.();
      });
    };
    battle.resLoader.loadPrefab(prefab, GameModule.Battle, take, this.isSpare ? () => {} : null);
  }

  hide(): void {
    this.ui.active = false;
  }

  destroy(): void {
    core.message.offOwner(this);
    this.ui?.destroy();
  }

  /** Binds and fills the new node, and says when the panel can be shown. */
  protected build(done: () => void): void {
    done();
  }

  /** The tween stands while the match is paused after this, and ends with the match. */
  protected animate(tween: Tween): void {
    this.nodes.animate(tween);
  }

  private place(ui: Node): void {
    const { layer, shown = false, edge } = this.settings;
    this.ui = ui;
    this.nodes = new PanelNodes(ui, this.battle);
    ui.active = shown;
    ui.parent = this.battle[layer];
    const pins = ui.get(PinnedEdges);
    if (pins && edge === 'top') WidgetUtil.padTop(pins);
    if (pins && edge === 'bottom') WidgetUtil.padBot(pins);
  }
}
