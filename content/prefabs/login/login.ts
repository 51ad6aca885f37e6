/*
 * Lays out a login form with three text fields, a server button and buttons to register or log in.
 * The server chooser is a full-screen node that starts hidden and comes last, so it lies over the
 * form once shown. Its btn_server_1 starts hidden outside server_list, whose content stacks
 * whatever is put in it as a column with gaps of 16.
 */
import {
  area,
  button,
  edge,
  editBox,
  fill,
  label,
  node,
  panel,
  SCREEN,
  scrollArea,
  sprite,
  use,
  windowFrame,
} from '../../kit';
import { gameTitle } from '../../kit/dialogs/title';

/**
 * Each field names its children title and input alike, so they must be found through the field's
 * own name. Fields are 76 high and placed 80 apart, which leaves 4 between them.
 */
const field = (name: string, title: string, y: number, input: 'text' | 'password', placeholder: string) =>
  node(
    name,
    { at: [0, y], size: [560, 76] },
    label('title', title, { at: [-270, 0], anchor: [0, 0.5], style: 'strong', fontSize: 29 }),
    editBox('input', { at: [64, 0], size: [422, 68], input, placeholder }),
  );

/** The login of development runs: an account and one of several game servers. */
export default panel(
  'login',
  { view: 'Login', background: 'title' },
  gameTitle(),
  sprite('sprite_form', 'ui/panel/window', { at: [0, -354], size: [650, 490] }),
  field('input_username', '账号', -172, 'text', '请输入账号'),
  field('input_password', '密码', -252, 'password', '注册需3位以上'),
  field('input_yx', '渠道', -332, 'text', '注册时填写，可留空'),
  button('btn_server', '选择服务器', {
    at: [0, -416],
    size: [550, 66],
    tone: 'cream',
    textName: 'label_btn',
    text: { style: 'body', fontSize: 28, outlineWidth: 0 },
  }),
  button('btn_regist', '注册', { at: [-145, -518], size: [260, 92], tone: 'blue' }),
  button('btn_login', '登录', { at: [145, -518], size: [260, 92] }),
  edge(
    'bottom',
    'bottom',
    { size: [750, 70] },
    label('label_tip', '适度游戏益脑，合理安排时间', { style: 'light', fontSize: 22 }),
  ),
  node(
    'server',
    { size: SCREEN, pin: fill, hidden: true },
    area('mask', '#0b1a12', { size: SCREEN, pin: fill, alpha: 170, components: [use('Button', { press: 'none' })] }),
    windowFrame('bg', { size: [640, 600], title: '选择服务器' }),
    label('label_url', '', { at: [0, 208], size: [560, 40], style: 'hint' }),
    button('btn_server_1', '', { size: [520, 76], tone: 'blue', textName: 'label_btn', hidden: true }),
    scrollArea('server_list', {
      at: [0, -46],
      size: [560, 440],
      contentComponents: [
        use('Layout', { flow: 'column', spacingY: 16, paddingTop: 8, align: 'center', resize: true }),
      ],
    }),
  ),
);
