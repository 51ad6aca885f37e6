/*
 * Runs a rolling number, a sprite animation, touch hints and a ball steered by a joystick on one
 * board. Loading wires them up once; after that the stick only writes a velocity, and each update
 * reads it to move the ball. The hint bubble lives as long as the component and also lends its
 * resource loader to the animation.
 */
import { getText } from '../../src/core/text/LanguageMgr';
import { numberFormat } from '../../src/core/util/texts/numberFormat';
import { Label } from '../../src/engine/draw/text/Label';
import { Tween } from '../../src/engine/motion/tween/Tween';
import { Component } from '../../src/engine/scene/Component';
import { registerComponent } from '../../src/engine/scene/registry';
import { GameModule } from '../../src/names/GameModule';
import { AnimationUtil } from '../../src/widgets/effects/AnimationUtil';
import { Joystick } from '../../src/widgets/joystick/Joystick';
import { IntroDetail } from '../../src/widgets/labels/IntroDetail';
import { NumberTween } from '../../src/widgets/movers/NumberTween';

/**
 * The place in the list names the node: the first text belongs to board/hint0.
 */
const HINTS = ['text01652', 'text01654', 'text01656'];
const SPEED = 6;

/** Lets the small widgets work: numbers roll, a touch explains, the stick steers a ball. */
export class WidgetShow extends Component {
  private readonly bubble = new IntroDetail();
  private velocity = { x: 0, y: 0 };

  override onLoad(): void {
    this.bubble.init();
    this.roll();
    const flash = this.node.find('board/flash');
    if (flash)
      AnimationUtil.createSpriteAtlasAnimation(
        'textures/interlude/footballtexture',
        GameModule.Main,
        10,
        flash,
        this.bubble.resLoader,
      );
    for (const [i, key] of HINTS.entries()) this.explain(`hint${i}`, getText(key));
    const stick = this.node.getAllBelow(Joystick)[0];
    stick?.setRadius(80);
    stick?.setAction((distance, direction) => {
      // The distance counts as a share of the radius of 80, so 40 gives half of SPEED, 3 per
      // update. Without a direction the velocity is 0 and the ball stops.
      const speed = (SPEED * distance) / 80;
      this.velocity = { x: (direction?.x ?? 0) * speed, y: (direction?.y ?? 0) * speed };
    });
  }

  override update(): void {
    const ball = this.node.find('ball');
    if (!ball) return;
    // Held between the sides: from 338, a step of 6 ends at 340 and not at 344.
    ball.x = Math.max(-340, Math.min(340, ball.x + this.velocity.x));
    ball.y = Math.max(-600, Math.min(120, ball.y + this.velocity.y));
    ball.angle -= this.velocity.x * 2;
  }

  override onDestroy(): void {
    this.bubble.destroy();
  }

  private roll(): void {
    const label = this.node.find('board/number')?.get(Label);
    if (!label) return;
    // The tween passes through fractions, so each value is rounded before it is formatted.
    const shown = new NumberTween(0);
    const show = () => {
      label.text = numberFormat(Math.round(shown.value));
    };
    new Tween(shown).to(2, { value: 1234567 }, { easing: 'quadOut', onUpdate: show }).start();
  }

  private explain(name: string, text: string): void {
    const node = this.node.find(`board/${name}`);
    node?.on('touchStart', () => {
      const { x, y } = node.worldPosition;
      this.bubble.show(text, { x, y: y + 46 });
    });
    node?.on('touchEnd', () => this.bubble.hide());
    // A cancelled touch need not bring a touchEnd, and the bubble would then stay open.
    node?.on('touchCancel', () => this.bubble.hide());
  }
}

registerComponent('WidgetShow', WidgetShow);
