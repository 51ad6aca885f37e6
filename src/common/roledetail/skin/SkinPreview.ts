import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { effectPath } from '../../../names/match/Effect';
import { KIT_SLOTS } from '../../../names/match/pitch';
import { dressFigure } from '../../avatar/dressFigure';
import { NO_BODY, player_map, type SkinLook } from './player_map';

const IDLE = 'idle';
const LEAD_SPEED = 3;
const PLACES = {
  lead: { x: -98, y: -48.5 },
  fixed: { x: 0, y: -116 },
  sequenced: { x: 180, y: -48.623 },
  standard: { x: 0, y: -90 },
};

function once(figure: Skeleton, animation: string, then: (() => void) | null = null): void {
  figure.onComplete = then;
  figure.play(animation);
}

/** The stage on which a skin shows what it can do. */
export class SkinPreview {
  private readonly body: Skeleton;
  private readonly effect: Skeleton;
  private readonly extra: Node | undefined;
  /** What is on show or on its way; loads for an earlier one end in nothing. */
  private run?: object;

  constructor(
    private readonly view: BaseView,
    stage: Node,
  ) {
    this.body = stage.find('body')!.get(Skeleton)!;
    this.effect = stage.find('spEffect')!.get(Skeleton)!;
    this.extra = stage.find('extraEffect');
  }

  show(key: string): void {
    const run = {};
    this.run = run;
    this.clear();
    const look = player_map.get(key);
    if (!look) return;
    let awaited = 2;
    const ready = () => --awaited === 0 && this.pose(look);
    const load = (figure: Skeleton, path: string | false | undefined, module: string) => {
      if (!path) return ready();
      this.view.resLoader.loadSpine(path, module, asset => {
        if (this.run !== run || !figure.isValid) return;
        figure.skeleton = asset;
        ready();
      });
    };
    load(this.effect, look.spEffectPath && effectPath(look.spEffectPath), GameModule.Battle);
    load(this.body, look.cloth !== NO_BODY && `spine/${look.spine}/player`, GameModule.PlayerSpine);
  }

  private clear(): void {
    setShown(this.extra, false);
    for (const figure of [this.body, this.effect]) {
      figure.node.active = false;
      figure.onComplete = null;
      figure.speed = 1;
    }
  }

  private pose(look: SkinLook): void {
    setShown(this.extra, !!look.hasExtra);
    if (look.cloth !== NO_BODY) this.poseBody(look);
    if (look.spEffectPath) this.poseEffect(look);
  }

  private poseBody({ cloth, skin, isKeep, bodyMode, idle, spEffectIdle }: SkinLook): void {
    const { body } = this;
    const kit = `textures/cloth/${isKeep ? 'keeper' : 'actor'}_${cloth}`;
    body.node.active = true;
    body.skin = skin;
    dressFigure(
      body,
      KIT_SLOTS.map(slot => ({ slot, path: `${kit}/${slot}/texture`, module: GameModule.PlayerCloth })),
    );
    const alternate = () => once(body, spEffectIdle, () => once(body, IDLE, alternate));
    if (bodyMode === 'alternating') alternate();
    else body.play({ shoot: 'line4_skill_shoot', ownIdle: idle, standard: IDLE }[bodyMode], true);
  }

  private poseEffect({ effectMode = 'standard', spEffectIdle, idle }: SkinLook): void {
    const { body, effect } = this;
    const lead = () => {
      body.speed = LEAD_SPEED;
      once(body, IDLE);
      once(effect, spEffectIdle.split(',')[0]!, lead);
    };
    const sequenced = () => {
      effect.node.active = false;
      once(body, idle, () => {
        effect.node.active = true;
        once(body, IDLE);
        once(effect, IDLE, sequenced);
      });
    };
    effect.node.position = PLACES[effectMode];
    effect.node.active = true;
    ({ lead, sequenced, fixed: () => effect.play('idle1', true), standard: () => effect.play(spEffectIdle, true) })[
      effectMode
    ]();
  }
}
