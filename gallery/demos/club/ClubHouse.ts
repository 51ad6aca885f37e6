/*
 * Fills a club's front page: star players, gifts, a league table, two dressed figures and a speech
 * box. The league and the stars are worked out once, as the module loads, and the view only reads
 * them. On creation it fills the cards, wires the buttons and shows itself; the table rows and the
 * clothes depend on loads of their own and are filled in when these arrive.
 */
import { clubs, players } from '../../../content/catalogue';
import { gcore } from '../../../src/core/gcore';
import { BaseView } from '../../../src/core/view/BaseView';
import { LayerName } from '../../../src/core/view/Layer';
import { Skeleton } from '../../../src/engine/motion/skeleton/Skeleton';
import type { Node } from '../../../src/engine/scene/Node';
import { registerComponent } from '../../../src/engine/scene/registry';
import { EditBox } from '../../../src/engine/widgets/EditBox';
import { GameModule } from '../../../src/names/GameModule';
import { Factory } from '../../../src/widgets/cards/Factory';
import { TableView3 } from '../../../src/widgets/tables/TableView3';
import { gifts } from './gifts';
import { say } from './say';

const MODULE = 'gallery';
const GAMES = 18;
const MEDALS = ['1st', '2nd', '3rd'];
const league = clubs
  .map((club, i) => {
    // The first club gets 15 wins and no draw, 45 points, the second 15 wins and 2 draws, 47
    // points, so the catalogue's order is not the table's and the sort is needed. Wins and draws
    // come to 17 at the most, which keeps the losses out of 18 games above zero.
    const won = Math.max(0, 15 - Math.round(i / 2.5));
    const drawn = (i * 5) % 3;
    return { ...club, won, drawn, points: won * 3 + drawn };
  })
  .sort((a, b) => b.points - a.points);
/** Clothes by the slots that they cover. */
const outfits = {
  striker: {
    module: GameModule.PlayerCloth,
    clothes: 'cloth/actor_2',
    slots: ['qugan', 'dangbu', 'zuoyixiu', 'youyixiu', 'zuodatui', 'youdatui'],
  },
  coach: {
    module: GameModule.PlayerClothCity,
    clothes: 'cloth_city/laoban',
    slots: ['qugan', 'kudang', 'zuodabi', 'youxiu', 'zuodatui', 'youdatui'],
  },
};
const stars = players.filter(({ quality }) => quality > 2).slice(0, 5);

/** The gallery's first screen: the front page of a club. */
export class ClubHouse extends BaseView {
  override onCreate(): void {
    const { cardFactory } = Factory.Instance;
    for (const [i, player] of stars.entries()) {
      const record = { ...player, star: 5 - (i % 3), lv: 40 + 7 * i };
      cardFactory.setCommonRoleCard(this.getNode(`stars/star${i}`)!, record, true, true);
    }
    for (const [i, gift] of gifts.entries())
      cardFactory.setCard(this.getNode(`gifts/gift${i}`)!, gift, null, false, true, !!gift.star);
    // The table builds its rows from this prefab, so it can be started only in the callback.
    this.loadPrefab('club/row', MODULE, row => {
      this.findComponent('league/list', TableView3)!.init(league.length, row, (node, i) => this.fillRow(node, i));
    });
    this.onClickNode(this.getNode('gifts/btn_gifts'), () => void gcore.uiMgr.openUI('club/gifts', MODULE));
    this.onClickNode(this.getNode('ground/btn_say'), () => this.shout());
    for (const who of ['striker', 'coach'] as const) this.dress(who);
    this.showToLayer(LayerName.UI);
  }

  private dress(who: keyof typeof outfits): void {
    const { module, clothes, slots } = outfits[who];
    const figure = this.findComponent(`ground/grass/figures/${who}/body`, Skeleton)!;
    // A slot's name is its picture's file name too, so a new outfit needs pictures named after the
    // skeleton's slots. Each picture is put on as it arrives, without waiting for the others.
    for (const slot of slots)
      this.loadSpriteFrame(`textures/${clothes}/${slot}`, module, picture => figure.setSlotPicture(slot, picture));
  }

  private fillRow(row: Node, i: number): void {
    const { name, badge, won, drawn, points } = league[i]!;
    const medal = row.find('medal')!;
    // Switched both ways, and the rank is emptied where a medal stands, so the result depends on
    // the index alone, whatever the node showed before. Index 2 gets the last medal, index 3 the
    // number 4.
    medal.active = i < MEDALS.length;
    if (medal.active) this.setSpriteNode(medal.find('icon'), `ui/icon/${MEDALS[i]}-place-medal`, GameModule.Common);
    this.setLabel(row.find('txt_rank'), medal.active ? '' : i + 1);
    Factory.Instance.badgeFactory.setBadge(row.find('badge')!, { pic: badge, star: 0 }, null, 0.62);
    this.setLabel(row.find('txt_name'), name);
    this.setLabel(row.find('txt_games'), `${won}胜 ${drawn}平 ${GAMES - won - drawn}负`);
    this.setLabel(row.find('txt_points'), points);
  }

  private shout(): void {
    const box = this.findComponent('ground/input_words', EditBox)!;
    // Empty words end here with a hint, so no empty bubble opens over the manager.
    if (!box.text) return gcore.uiMgr.toast('先写点什么吧');
    say(this.getNode('ground/grass/figures/manager')!, box.text, 3);
    box.text = '';
  }
}

registerComponent('ClubHouse', ClubHouse);
