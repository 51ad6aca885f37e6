/*
 * Checks the widgets with which a player chooses or enters something: toggles in a group, a slider
 * inside a list, and a text box. Their events are written to the shared log `heard`, so one
 * comparison shows what was fired, in which order, and that nothing else was. The log and the
 * screen are made anew before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { onClick } from '../input/clicks';
import { type FieldRequest, provideTextFields } from '../input/textField';
import type { Node } from '../scene/Node';
import { drag, tap } from '../testing/finger';
import { emptyScreen, makeBox } from '../testing/scene';
import { EditBox } from './EditBox';
import { ScrollView } from './ScrollView';
import { Slider } from './Slider';
import { Toggle } from './Toggle';
import { ToggleGroup } from './ToggleGroup';

let root: Node;
let heard: unknown[];
beforeEach(() => {
  root = emptyScreen();
  heard = [];
  // The last test sets a provider of its own, which would otherwise stay for whatever runs after
  // it.
  provideTextFields(null);
});

it('keeps one toggle of a group checked, and tells only of what the player does', () => {
  const bar = makeBox(root, 'bar', 0, 500, 750, 100, [0, 0.5]);
  const group = bar.add(ToggleGroup);
  // A group without a checked toggle sends null, which is logged as undefined.
  group.events.on('changed', chosen => heard.push(chosen?.node.name));
  const toggles = ['a', 'b', 'c'].map((name, i) => {
    const node = makeBox(bar, name, 100 + i * 200, 0, 100, 100);
    const toggle = node.add(Toggle, { mark: makeBox(node, 'mark', 0, 0, 10, 10) });
    toggle.events.on('changed', checked => heard.push(`${name} ${checked}`));
    return toggle;
  });
  toggles[0]!.checked = true;
  expect(heard).toEqual([]);
  onClick(toggles[1]!.node, () => heard.push(`click ${toggles[1]!.checked}`));
  tap('Root/bar/b');
  // The toggle that goes off speaks first, then the new one, then the group. The click listener
  // comes last and already sees the new state.
  expect(heard).toEqual(['a false', 'b true', 'b', 'click true']);
  expect(toggles.map(toggle => toggle.mark!.active)).toEqual([false, true, false]);
  // Without `allowNone` a tap on the checked toggle changes nothing.
  tap('Root/bar/b');
  expect(toggles[1]!.checked).toBe(true);
  group.allowNone = true;
  tap('Root/bar/b');
  // The last entry is the click, so the one before it is the group's: undefined, because nothing
  // is chosen any more.
  expect([toggles[1]!.checked, heard.at(-2)]).toEqual([false, undefined]);
});

it('moves a slider with the finger and not the list around it', () => {
  const list = makeBox(root, 'list', 0, 0, 750, 1334, [0, 0]);
  // The content is 2000 wide in a window of 750. The list could well scroll sideways, so an offset
  // of 0 at the end means that the slider kept the touch.
  const content = makeBox(makeBox(list, 'view', 0, 0, 750, 1334, [0, 0]), 'content', 0, 1334, 2000, 1334, [0, 1]);
  const view = list.add(ScrollView, { horizontal: true });
  const node = makeBox(content, 'slider', 375, -500, 400, 40);
  const slider = node.add(Slider, { handle: makeBox(node, 'handle', 0, 0, 40, 40) });
  slider.events.on('slide', progress => heard.push(progress));
  slider.progress = 0.5;
  expect([slider.handle!.x, heard]).toEqual([0, []]);
  // The slider's middle is at x = 375. Touching at 275 gives -100 / 400 + 0.5 = 0.25 at once; 900
  // would give 1.8125 and is clamped to 1.
  drag({ x: 275, y: 834 }, { x: 900, y: 834 }, 1 / 60);
  expect(heard).toEqual([0.25, 1]);
  expect([slider.handle!.x, view.offset.x]).toEqual([200, 0]);
});

it('takes what is typed, within its limits, and always tells of the end', () => {
  const node = makeBox(root, 'input', 300, 300, 200, 50);
  const box = node.add(EditBox, { placeholder: 'name', maxLength: 4, input: 'number' });
  const label = node.find('text')!.get('Label') as unknown as { text: string };
  expect(label.text).toBe('name');
  box.events.on('began', () => heard.push('began'));
  box.events.on('changed', text => heard.push(text));
  // Empties the box while it is still telling of the end, as a chat line might. The log shows that
  // this fires no `changed`.
  box.events.on('ended', text => {
    heard.push(`ended ${text}`);
    box.text = '';
  });
  // The letter is dropped before the length is cut: 12345 becomes 1234. The other way round only
  // 123 would be left.
  box.type('12a345');
  expect(heard).toEqual(['began', '1234', 'ended 1234']);
  expect(box.text).toBe('');

  let request: FieldRequest | undefined;
  let closed = 0;
  let shown = '';
  // Stands in for a real text field: it keeps the request, so that the test can write as the
  // player would, and records what the box sends back.
  provideTextFields(given => {
    request = given;
    const setText = (text: string) => {
      shown = text;
    };
    return { setText, close: () => closed++ };
  });
  tap('Root/input');
  // The box covers x from 200 to 400 and y from 275 to 325; the field is 12 narrower on either
  // side.
  expect(request!.area()).toEqual({ x: 212, y: 275, width: 176, height: 50 });
  box.text = '7';
  expect(shown).toBe('7');
  // `write` answers with the text that was accepted, here without the letter.
  expect(request!.write('5x')).toBe('5');
  // Hiding a node far above the box must end the editing too: the field is closed once and `ended`
  // still comes.
  root.active = false;
  expect([closed, heard.at(-1), box.editing]).toEqual([1, 'ended 5', false]);
});
