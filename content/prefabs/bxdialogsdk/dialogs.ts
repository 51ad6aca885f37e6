import {
  area,
  backButton,
  button,
  type Child,
  closeButton,
  editBox,
  fill,
  label,
  leftLabel,
  mask,
  node,
  type Pair,
  pressable,
  richText,
  SCREEN,
  script,
  sprite,
  touchArea,
  use,
} from '../../kit';
import { bannerList, downArrow, groupedList, INK, scrollingText } from './parts';

const root = (name: string, view: string, ...children: Child[]) =>
  node(name, { size: SCREEN, pin: fill, components: [script(view)] }, ...children);

/** A page of the publisher: plain, white, and not in the game's look. */
const page = (name: string, view: string, title: string, body: Child, ...over: Child[]) =>
  root(
    name,
    view,
    area('Backdrop', '#ffffff', { size: SCREEN, pin: fill, components: [use('InputBlocker')] }),
    node(
      'Safe',
      { size: SCREEN, pin: fill },
      body,
      area(
        'Header',
        '#f7f7f7',
        { size: [750, 96], pin: { top: 0, left: 0, right: 0 } },
        touchArea(
          'CloseButton',
          { at: [-325, 0], size: [96, 96] },
          { ...downArrow('CloseIcon', [0, 0]), angle: -90, scale: 1.4 },
        ),
        label('Title', title, { size: [520, 50], fontSize: 34, color: INK }),
      ),
    ),
    ...over,
  );

/** Code may give the container another size: what is in it keeps to its edges. */
const framed = (name: string, size: Pair, title: string, ...children: Child[]) =>
  node(
    name,
    { size },
    sprite(
      'Background',
      'ui/panel/window',
      { size, pin: fill },
      label('TitleLabel', title, { size: [size[0] - 160, 50], pin: { top: 30 }, style: 'strong' }),
      ...children,
    ),
  );

const confirm = (name = 'ConfirmBtn', text = '确认') => button(name, text, { size: [260, 76], pin: { bottom: 28 } });

const notice = (name: string, view: string, closer: string) =>
  root(
    name,
    view,
    mask(),
    framed(
      'gameContainer',
      [600, 650],
      '公告',
      scrollingText({ size: [540, 440], pin: { top: 86, bottom: 112 } }, '暂无内容'),
      confirm(closer),
    ),
  );

const pageButton = (name: string, text: string, at: [number, number]) =>
  button(name, text, { at, size: [150, 62], tone: 'blue' });

const ADVICE =
  '提交之前，不妨先试试：<br/>1. 切换网络后重新进入游戏；<br/>2. 关闭后台的其他应用；<br/>3. 清理存储空间并重启设备。';

export const prefabs = {
  'prefab/SelfInfoDialog': page(
    'SelfInfoDialog',
    'BXSelfInfoDialog',
    '个人信息收集与使用清单',
    groupedList('MainList', { size: [750, 1228], pin: { top: 106, bottom: 0 } }),
    node(
      'BXBottomDialog',
      { size: SCREEN, pin: fill, hidden: true, components: [script('BXBottomDialog')] },
      mask('Mask', 128),
      area(
        'DialogContainer',
        '#ffffff',
        { size: [750, 560], components: [use('InputBlocker')] },
        groupedList('List', { at: [0, 70], size: [750, 380] }),
      ),
    ),
  ),
  'prefab/ThirdPartDialog': page('ThirdPartDialog', 'BXAppThirdPartDialog', '个人信息第三方共享清单', [
    scrollingText({ size: [720, 1138], pin: { top: 96, bottom: 100 } }, '正在加载第三方信息...'),
    area(
      'PaginationControls',
      '#f7f7f7',
      { size: [750, 100], pin: { bottom: 0 }, hidden: true },
      pageButton('PrevButton', '上一页', [-260, 0]),
      label('PageLabel', '', { size: [200, 44], color: INK }),
      pageButton('NextButton', '下一页', [260, 0]),
    ),
  ]),
  'prefab/ImageListDialog': root(
    'ImageListDialog',
    'BXImageListDialog',
    sprite('Background', 'ui/bg/night', { size: [750, 1670], components: [use('InputBlocker')] }),
    node(
      'Safe',
      { size: SCREEN, pin: fill },
      bannerList('MainList', { size: [750, 1113], pin: { top: 111, bottom: 110 } }),
      {
        ...backButton([-315, -607], 'CloseButton'),
        components: [...backButton([0, 0]).components!, use('PinnedEdges', { bottom: 18 })],
      },
    ),
  ),
  'prefab/NoticeDialog': notice('NoticeDialog', 'BXNoticeDialog', 'ConfirmBtn'),
  'prefab/AgeAppropriateDialog': notice('AgeAppropriateDialog', 'BXAgeAppropriateDialog', 'CloseBtn'),
  'prefab/EventDialog': root(
    'EventDialog',
    'BXEventDialog',
    mask(),
    node(
      'gameContainer',
      { size: [600, 337] },
      sprite(
        'background',
        'ui/panel/window',
        { size: [600, 337], pin: fill },
        sprite('close_btn', 'ui/round/red/close', {
          size: [72, 75],
          pin: { top: -24, right: -24 },
          components: pressable,
        }),
      ),
    ),
  ),
  'prefab/GSDialog': root(
    'GSDialog',
    'BXGSDialog',
    mask(),
    sprite('background', 'ui/panel/window', { size: [560, 420] }),
    sprite('kefu_icon', 'ui/icon/headphone', { at: [0, 80], size: [160, 160] }),
    label('kefu_name', '客服', { at: [0, -50], size: [460, 48], style: 'strong' }),
    label('kefu_lianxifangshi', '', { at: [0, -116], size: [460, 44] }),
    closeButton([262, 192], 'close_btn'),
  ),
  'prefab/PrivacyDialog': root(
    'PrivacyDialog',
    'BXPrivacyAgreementDialog',
    mask(),
    framed(
      'gameContainer',
      [640, 860],
      '隐私政策',
      scrollingText({ at: [0, 50], size: [580, 580] }, '暂无内容'),
      pageButton('prev_btn', '上一页', [-210, -284]),
      label('page_label', '', { at: [0, -284], size: [160, 40], style: 'hint', fontSize: 26 }),
      pageButton('next_btn', '下一页', [210, -284]),
      confirm(),
    ),
  ),
  'prefab/AbnormalReportDialog': root(
    'AbnormalReportDialog',
    'BXAbnormalReportDialog',
    mask(),
    framed(
      'gameContainer',
      [720, 860],
      '问题反馈',
      leftLabel('label_type', '问题类型', { at: [-320, 306], size: [300, 36] }),
      sprite(
        'comboBox',
        'ui/panel/field',
        { at: [0, 244], size: [640, 72], components: [use('Button', { press: 'none' })] },
        leftLabel('comboLabel', '', { at: [-296, 0], size: [520, 44], fontSize: 28 }),
        downArrow('triangle', [284, 0]),
      ),
      leftLabel('label_content', '问题描述（必填）', { at: [-320, 166], size: [300, 36] }),
      editBox('contentNode', {
        at: [0, 10],
        size: [640, 256],
        input: 'multiline',
        maxLength: 300,
        placeholder: '请描述遇到的问题',
      }),
      leftLabel('label_phone', '联系电话（选填）', { at: [-320, -160], size: [300, 36] }),
      editBox('phoneEdit', { at: [0, -222], size: [640, 72], input: 'number', placeholder: '方便我们联系你' }),
      confirm('ConfirmBtn', '提交'),
      sprite(
        'dropDown',
        'ui/panel/card',
        { at: [0, -100], size: [660, 610], hidden: true },
        groupedList('List', { size: [640, 590] }),
      ),
      closeButton([326, 412], 'CloseBtn'),
    ),
    {
      ...framed(
        'generalSolution',
        [600, 440],
        '常见解决办法',
        richText('RichText', ADVICE, { at: [0, 10], size: [480, 200], lineHeight: 48 }),
        confirm(),
      ),
      active: false as const,
    },
  ),
};
