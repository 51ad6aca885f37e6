import { expect, it } from 'vitest';
import { BXHtmlParser } from './BXHtmlParser';
import { BXTextSegmentManager } from './BXTextSegmentManager';
import { convertRichTextToEngine, splitMarkupIntoPages } from './ConvertRichText';
import { simpleHtmlCleanup, splitContentIntoPages } from './plainPages';

it.each([
  ['<p>甲<b>乙</b></p>', '甲<b>乙</b><br/>'],
  ['<span style="color: rgb(255, 0, 10); text-decoration: underline">红</span>', '<color=#FF000A><u>红</u></color>'],
  ['<b>甲<span style="font-family: a; background-color: #fff">乙</span>丙', '<b>甲乙丙</b>'],
  ['<a href="3">看</a><br><!-- x --><div>', '<on click="onPrivacyClicked" param="3">看</on><br/>'],
  [`<a href='1" click="other'>看</a>`, '<on click="onPrivacyClicked" param="1 click=other">看</on>'],
  ['&lt;size=99&gt;&nbsp;\\n', '&lt;size=99&gt; &#92;n'],
])('converts %s', (html, markup) => {
  expect(convertRichTextToEngine(html)).toBe(markup);
});

it('closes open styles at the end of a page of an agreement', () => {
  const pages = splitMarkupIntoPages(`<color=#f00><b>${'行<br/>'.repeat(22)}尾</b></color>`);
  expect(pages).toEqual([`<color=#f00><b>${'行\n'.repeat(21)}行</b></color>`, '尾</b></color>']);
});

it('keeps of HTML only what a reader sees', () => {
  expect(
    simpleHtmlCleanup('<style>p{}</style><P a="1">甲</p> \n <div>&amp;lt; <i>乙</i></div><script>x</script>'),
  ).toBe('甲\n\n&lt; 乙');
});

it.each([
  ['a short rest joins its page', `${'字'.repeat(2900)}。${'字'.repeat(599)}`, [3502]],
  ['a sentence ends a page', `${'字'.repeat(2950)}。${'字'.repeat(900)}`, [2951, 900]],
  [
    'an address is not cut, though it has a dot',
    `${'字'.repeat(2940)}https://a.example/${'x'.repeat(60)} 完\n${'字'.repeat(900)}`,
    [3020, 900],
  ],
  ['a page of addresses is kept', `${'字'.repeat(2999)}\n${'https://a.example/x\n'.repeat(50)}`, [2999, 999]],
])('pages a long list: %s', (_what, text, lengths) => {
  expect(splitContentIntoPages(text).map(page => page.length)).toEqual(lengths);
});

it('reads a list of partners as rows', () => {
  const html =
    '<p>前言。</p><p>1. \\u7edf计&#38;推送</p><p>使用目的：<b>计数</b>。隐私政策链接：https://a.example/v1. 2</p><p>12. 地图</p>';
  expect(BXHtmlParser.convertToListData(BXHtmlParser.parseThirdPartyPlugins(html)).slice(1)).toMatchObject([
    { title: '1. 统计&推送', subtitle: '2项详细信息' },
    { title: '使用目的', subItem: '计数。' },
    { title: '隐私政策链接', subItem: 'https://a.example/v1. 2' },
    { title: '12. 地图', subtitle: '' },
  ]);
});

it('cuts a long text after a sentence, and knows which pieces are in view', () => {
  const segments = new BXTextSegmentManager(`${'甲'.repeat(499)}。${'乙'.repeat(200)}，${'丙'.repeat(1500)}`);
  const lengths = (scrolled: number, height: number) =>
    segments.getVisibleSegments(scrolled, height).map(({ text }) => text.length);
  expect([lengths(0, segments.getTotalHeight()), lengths(0, 400), lengths(900, 400)]).toEqual([
    [500, 800, 800, 101],
    [500],
    [800],
  ]);
});
