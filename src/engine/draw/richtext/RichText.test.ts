/*
 * Checks the size that a rich text gives its node, and the references it takes on pictures, with
 * `find` replaced so that the test decides when a picture arrives.
 */
import { afterEach, expect, it } from 'vitest';
import { Picture } from '../../assets/Picture';
import { Texture } from '../../pixi';
import { Node } from '../../scene/Node';
import { RichText } from './RichText';
import { richTextPictures } from './richTextPictures';

const { find } = richTextPictures;
afterEach(() => {
  richTextPictures.find = find;
});

it('measures at once, on a node outside the scene', () => {
  const text = new Node('text').add(RichText, { fontSize: 32, text: '一' });
  expect(text.node.height).toBeCloseTo(50.4);
  text.maxWidth = 100;
  text.text = '<b>一二三</b>四五';
  expect(text.node.width).toBe(100);
  expect(text.node.height).toBeCloseTo(100.8);
});

it('makes room for a picture when it arrives, and gives it back at its end', () => {
  let arrive = (_: Picture | null): void => {};
  richTextPictures.find = (_name, done) => {
    arrive = done;
  };
  const { node } = new Node('text').add(RichText, { text: '<img src="coin" height=40/>' });
  // The width is open: until the picture comes its shape is a square, so 40 by 40; then 200 by 100
  // makes it 80 wide.
  expect(node.width).toBe(40);
  const coin = new Picture('b', 'coin', 200, 100, Texture.EMPTY);
  arrive(coin);
  expect([node.width, coin.refCount]).toEqual([80, 1]);
  node.destroy();
  // An answer after the end takes a reference and gives it straight back.
  arrive(coin);
  expect(coin.refCount).toBe(0);
});
