import type { Photo } from '../draw/photos';

/** Hands a picture to the browser as a PNG file. */
export function downloadPhoto(fileName: string, { width, height, pixels }: Photo): void {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.putImageData(new ImageData(pixels, width, height), 0, 0);
  Object.assign(document.createElement('a'), { download: fileName, href: canvas.toDataURL('image/png') }).click();
}
