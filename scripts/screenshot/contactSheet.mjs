/** Lays pictures side by side, each below its name. Answers a PNG file's bytes. */
export async function contactSheet(browser, pictures) {
  const page = await browser.newPage();
  const tiles = pictures.map(({ name, png }) => ({ name, address: `data:image/png;base64,${png.toString('base64')}` }));
  return Buffer.from((await page.evaluate(drawSheet, tiles)).split(',')[1], 'base64');
}

/** Runs in the page. */
async function drawSheet(tiles) {
  const [WIDTH, CAPTION, GAP, MOST_COLUMNS] = [480, 30, 8, 4];
  const images = tiles.map(({ address }) => Object.assign(new Image(), { src: address }));
  await Promise.all(images.map(image => image.decode()));
  const heightOf = image => Math.ceil((image.height * WIDTH) / image.width);
  const rows = Math.ceil(tiles.length / MOST_COLUMNS);
  const columns = Math.ceil(tiles.length / rows);
  const rowHeight = CAPTION + Math.max(...images.map(heightOf));
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: columns * (WIDTH + GAP) - GAP, height: rows * rowHeight });
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  pen.fillRect(0, 0, canvas.width, canvas.height);
  Object.assign(pen, { fillStyle: '#fff', font: '20px sans-serif', imageSmoothingQuality: 'high' });
  for (const [i, image] of images.entries()) {
    const [x, y] = [(i % columns) * (WIDTH + GAP), Math.floor(i / columns) * rowHeight];
    pen.fillText(tiles[i].name, x + 4, y + CAPTION - 8, WIDTH - 8);
    pen.drawImage(image, x, y + CAPTION, WIDTH, heightOf(image));
  }
  return canvas.toDataURL();
}
