/*
 * Ties each button of a page to one call that opens a shared window or message. `shows` maps the
 * name of a button's node to its call; on load the component prepares the card factory and then
 * walks through the table to attach the clicks. The calls bring their own sample texts and
 * records, while `feature` also takes a picture from the page.
 */
import { playerReward } from '../../content/catalogue/rewards';
import { TipManager } from '../../src/common/tips/TipManager';
import { core } from '../../src/core/core';
import { gcore } from '../../src/core/gcore';
import { getText } from '../../src/core/text/LanguageMgr';
import { Sprite } from '../../src/engine/draw/sprite/Sprite';
import { onClick } from '../../src/engine/input/clicks';
import { Component } from '../../src/engine/scene/Component';
import { registerComponent } from '../../src/engine/scene/registry';
import { ColorAuto } from '../../src/names/ColorAuto';
import { Events } from '../../src/names/Events';
import { GameModule } from '../../src/names/GameModule';
import { Factory } from '../../src/widgets/cards/Factory';

/**
 * For windows that are given a handler where there is nothing to do.
 */
const ignore = () => {};
const LONG =
  '本周的转会名额已经用完，请在下周一上午五点之后再来签约新的球员，或者使用转会许可证继续签约。未使用的名额不会保留到下一周。';

/**
 * A function, so that the manager is looked up at the click and not while the module loads;
 * `views` does the same.
 */
const tips = () => TipManager.Instance;
const views = () => gcore.uiMgr;

/** What each button of the page opens. */
const shows: Record<string, (page: MessageShow) => void> = {
  toast: () => views().toast('金币不足'),
  longToast: () => views().toast(LONG),
  question: () =>
    tips().showWindow(getText('text01538', ColorAuto.orange, '晨风联队'), getText('text01221'), getText('text01222')),
  countdown: () => tips().showWindow('对手已经准备好了，比赛即将开始', getText('text01221'), null, null, null, 9),
  longQuestion: () => tips().showWindow(LONG, getText('text01221'), getText('text01222')),
  // The last argument repeats the words that the message asks for, so both must change together.
  deletion: () =>
    tips().showDeleteId(
      '账号删除后无法恢复，请输入“确认删除”',
      getText('text01221'),
      getText('text01222'),
      null,
      '确认删除',
    ),
  notice: () =>
    views().notice({
      content: '重置后，消耗的材料将全部返还。确定重置吗？',
      leftStr: getText('text01221'),
      leftFunc: ignore,
      rightStr: getText('text01222'),
      rightFunc: ignore,
      noticeKey: 'gallery',
      noticeChooseValue: '1',
    }),
  dialog: () => views().openDialog({ title: '提示', content: '确定离开球场吗？' }),
  // The result of `openUI` is dropped, so nothing here waits for the window.
  special: () => void views().openUI('prefab_confirm_sp', GameModule.Common, null, ignore, playerReward(1019)),
  player: () => tips().showNewRole('m1019', '晨风', '我来了，冠军还会远吗？', 5),
  feature: page => tips().showOpenfunc(page.picture, '联赛', ignore, { x: 80, y: 80 }),
  request: () => views().openModal({ requestId: 1, command: 'gallery', requestInfo: undefined }),
  load: () => views().showLoadModal('gallery'),
  loading: () => views().openLoading(),
  console: () => core.message.dispatchEvent(Events.Event_GM),
};

/** A button for each of the small windows that all features share. */
export class MessageShow extends Component {
  override onLoad(): void {
    Factory.Instance.init();
    // Each key of `shows` must name a node of the page, since the result of `find` is used
    // unchecked.
    for (const [name, show] of Object.entries(shows)) onClick(this.node.find(name)!, () => show(this));
  }

  /**
   * Read at the click, so it is the picture that the icon has at that time.
   */
  get picture() {
    return this.node.find('icon')!.get(Sprite)!.picture;
  }
}

registerComponent('MessageShow', MessageShow);
