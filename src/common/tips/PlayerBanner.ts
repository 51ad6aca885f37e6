import type { ResLoader } from '../../core/assets/ResLoader';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { LayerName } from '../../core/view/Layer';
import { setLabel, setRichText } from '../../core/view/widgets';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { tweens } from '../../engine/motion/tween/tweens';
import { tweenTags } from '../../model/const/guide/tweenTags';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { fullPortrait } from '../../widgets/cards/playerPictures';
import { KeptNode } from './KeptNode';
import { spinGlow } from './spinGlow';
import { tapNode } from './tapNode';

const GLOW = tweenTags.tween_tag_tip_newrole;

/** Presents a player who has just joined. */
export class PlayerBanner {
  private readonly kept: KeptNode;

  /** @param pictures portraits are large: each showing lets go of the one before */
  constructor(
    loader: ResLoader,
    private readonly pictures: ResLoader,
  ) {
    this.kept = new KeptNode(loader, 'prefab_show_newrole', LayerName.Notify);
  }

  show(portraitId: number | string, name: string, line: string, quality: number, onDone?: () => void): void {
    this.kept.use(node => {
      core.audioMgr.playEffect(MusicRes.GetPlayer, GameModule.Music);
      this.stopGlow();
      this.pictures.destroy();
      const picture = (path: string, file: string, module: string) =>
        this.pictures.setSpriteFrame(`${file}/spriteFrame`, node.find(path)?.get(Sprite), module);
      picture('sprite_newrole', `texture/newrole/sprite_newrole_quality${quality}`, GameModule.Common);
      picture('sprite_newrole/sprite_role', ...fullPortrait(portraitId));
      setLabel(node.find('label_line'), line);
      setRichText(node.find('label_intro'), getText('text00212', escapeText(name)));
      spinGlow(node.find('sprite_bg_light')!, GLOW);
      this.kept.show();
      tapNode(node.find('sprite_mask'), () => {
        this.stopGlow();
        this.kept.hide();
        onDone?.();
      });
    });
  }

  stopGlow(): void {
    tweens.stopByTag(GLOW);
  }

  destroy(): void {
    this.stopGlow();
    this.pictures.destroy();
    this.kept.destroy();
  }
}
