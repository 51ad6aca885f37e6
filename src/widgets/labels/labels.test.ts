import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { LanguageMgr } from '../../core/text/LanguageMgr';
import { RichText } from '../../engine/draw/richtext/RichText';
import { Label } from '../../engine/draw/text/Label';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { loadsDone, startContent } from '../testing/startContent';
import { IntroDetail } from './IntroDetail';
import { LabelLanguageCompt } from './LabelLanguageCompt';
import { LanguageLabel } from './LanguageLabel';

vi.spyOn(Logger, 'info').mockImplementation(() => {});
const warn = vi.spyOn(Logger, 'warn').mockImplementation(() => {});

beforeAll(startContent);

beforeEach(() => {
  director.scene.destroyChildren();
  warn.mockClear();
  Object.assign(LanguageMgr.table!, { goals: '%{n}球，%{n}', plain: '进球' });
});

it.each<new () => Label | RichText>([Label, RichText])('takes its text from a key on a %o', type => {
  const node = director.scene.addChild(new Node());
  const shown = node.add(type);
  node.add(LabelLanguageCompt, { languageKey: 'plain' });
  expect(shown.text).toBe('进球');
});

it('fills in named values once a frame, each in its first place', () => {
  const node = director.scene.addChild(new Node());
  const label = node.add(Label);
  const text = node.add(LanguageLabel, { dataID: 'goals' });
  const written = vi.spyOn(label, 'text', 'set');
  text.setVars('n', '$&1');
  text.setVars('n', '5$&');
  text.setVars('m', '0');
  director.step(0.1);
  director.step(0.1);
  expect(written.mock.calls).toEqual([['5$&球，%{n}']]);
  text.dataID = 'unknown key';
  director.step(0.1);
  expect(label.text).toBe('unknown key');
  expect(warn).toHaveBeenCalledWith('[LanguageLabel] 未找到语言标识，使用dataID替换');
});

it('shows a bubble around its text, and only as long as it is wanted', async () => {
  const bubble = new IntroDetail();
  Object.assign(core.uiMgr, { addNodeToLayer: (node: Node) => director.scene.addChild(node) });
  bubble.show('too early', { x: 0, y: 0 });
  bubble.init();
  await loadsDone();
  const ui = bubble.ui!;
  const parts = ['txt', 'bg'].map(name => ui.find(name)!);
  const [txt, bg] = parts as [Node, Node];
  const pass = (seconds: number) => {
    for (let left = seconds; left > 0; left -= 1 / 30) core.scheduler.update(1 / 30);
  };
  expect(ui.active).toBe(false);

  bubble.show('短短几字', { x: 300, y: 500 });
  expect(bg.width).toBe(txt.width + 20);
  expect(txt.width).toBeLessThan(200);
  pass(0.1);
  expect([ui.activeInHierarchy, txt.active, bg.active, ui.worldPosition]).toEqual([
    true,
    true,
    true,
    { x: 300, y: 500 },
  ]);

  bubble.show('很长的文字要换行，因为气泡最多只有两百宽，再长也不会更宽', { x: 0, y: 0 });
  expect([txt.width, bg.width, bg.height]).toEqual([200, 220, txt.height]);
  expect(txt.height).toBeGreaterThan(60);
  bubble.hide();
  pass(0.1);
  expect(ui.active).toBe(false);
  bubble.show('x', { x: 0, y: 0 });
  bubble.destroy();
  pass(0.1);
  expect(ui.isValid).toBe(false);
});
