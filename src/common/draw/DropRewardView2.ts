import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { txtColor } from '../../model/const/display/txtColor';
import type { DrawnRecord } from '../../model/records/DrawRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { fullPortrait, qualityTag } from '../../widgets/cards/playerPictures';
import { positionPath } from '../../widgets/cards/positions';

const REVEALED_FROM_QUALITY = 4;
const PORTRAIT = { scale: 1.6, x: -8, y: -143 };
const [BLACK, WHITE] = [0x000000, 0xffffff];

/** The players of a draw who are shown one by one, in the order in which they came. */
const revealListOf = (rewards: readonly DrawnRecord[] | null | undefined): DrawnRecord[] =>
  (rewards ?? []).filter(({ dropType, quality }) => dropType === DropTypes.Member && quality >= REVEALED_FROM_QUALITY);

/** Steps rare players out of the dark, each after a tap. It stands below the child "reward" of its screen. */
export class DropRewardView2 {
  private ui?: Node;
  private showArray: DrawnRecord[] = [];
  private callback?: () => void;

  constructor(private readonly root: BaseView) {
    root.loadPrefab('prefab_drop_result', GameModule.Drop, prefab => {
      this.ui = root.getNode('reward')!.addChild(prefab.instantiate());
      this.ui.active = false;
      root.onClickNode(this.part('btn_get'), () => this.next());
    });
  }

  /** Without anybody to show, or without its prefab, `done` runs at once. */
  open(rewards: readonly DrawnRecord[] | null | undefined, done: () => void): void {
    if (!this.ui) return done();
    this.showArray = revealListOf(rewards);
    this.callback = done;
    this.next();
  }

  private part(path: string): Node {
    return this.ui!.find(path)!;
  }

  private next(): void {
    const player = this.showArray.shift();
    setShown(this.ui, !!player);
    if (!player) return this.callback?.();
    const isSpecial = player.sp === 1;
    for (const name of ['btn_get', 'roleLight', 'special/pop']) this.part(name).active = false;
    for (const name of ['portrait', 'light', 'name']) this.part(name).active = !isSpecial;
    this.part('special').active = isSpecial;
    this.part('season').active = player.season === 1;
    this.part('portrait').get(Sprite)!.color = BLACK;
    this.part('light').opacity = 255;
    if (isSpecial) this.announce(player);
    else this.load(player);
  }

  private load({ quality, sp = 0, name, type, pic }: DrawnRecord): void {
    const { root } = this;
    const portrait = this.part('portrait');
    portrait.get(Sprite)!.picture = null;
    setRichText(this.part('name/rich_name'), getText('text00643', txtColor.getQualityColor(quality), name));
    root.setSpriteNode(this.part('name/sprite_type'), positionPath(type), GameModule.Common);
    root.setSpriteNode(this.part('name/tag'), ...qualityTag(quality, sp));
    // He steps out of the dark once his picture is there, or can't be had.
    const [path, module] = fullPortrait(pic);
    const reveal = root.whileOpen(() => this.reveal());
    root.resLoader.setSpriteFrame(path, portrait.get(Sprite), module, false, reveal, portrait, reveal);
  }

  private reveal(): void {
    const { root } = this;
    const shown = () => setShown(this.part('btn_get'), true);
    core.audioMgr.playEffect(MusicRes.DropGrant, GameModule.Music);
    root.addTween(tween(this.part('portrait').get(Sprite)!).delay(0.5).to(0.6, { color: WHITE }).call(shown).start());
    root.addTween(tween(this.part('light')).delay(0.5).to(0.6, { opacity: 0 }).start());
  }

  /** A special player is told by his style, then by his position, before he comes. */
  private announce(player: DrawnRecord): void {
    const { style = 0, type } = player;
    this.part('special/effect').get(Skeleton)!.play('idle');
    this.root.delayTask(() => this.pop(`liupai${style}`, () => this.pop(`line${type}`, () => this.enter(player))), 0.3);
  }

  private pop(picture: string, then: () => void): void {
    const pop = this.part('special/pop');
    this.root.setSpriteNode(pop, `texture/sprite_result_special_${picture}`, GameModule.Drop, false);
    pop.active = true;
    pop.setScale(0);
    const motion = tween(pop).to(0.5, { scale: 1 }, { easing: 'elasticOut' }).delay(0.5);
    this.root.addTween(motion.to(0.3, { scale: 0 }, { easing: 'backIn' }).call(then).start());
  }

  private enter(player: DrawnRecord): void {
    const { root } = this;
    const [portrait, flash] = [this.part('portrait'), this.part('roleLight')];
    this.part('special').active = false;
    Object.assign(portrait, { active: true, y: 0 }).setScale(0);
    Object.assign(flash, { active: true, opacity: 255 }).setScale(0);
    root.addTween(tween(portrait).to(0.3, PORTRAIT).start());
    root.addTween(tween(flash).delay(0.5).to(0.3, { scale: 15 }).to(0.3, { opacity: 0 }).start());
    root.delayTask(() => setShown(this.part('name'), true), 0.7);
    this.load(player);
  }
}
