import { ImageSource, Texture, type TextureSource } from '../../pixi';

const grays = new WeakMap<Texture, Texture>();
const watched = new WeakSet<Texture>();
let released = false;

/** Remembers that a texture is drawn, so that its release can be noticed. */
export function watchTexture(texture: Texture): void {
  if (watched.has(texture)) return;
  watched.add(texture);
  texture.once('destroy', () => {
    released = true;
    grays.get(texture)?.destroy(true);
  });
}

/** Whether textures in use have gone since the last question: the batches that name them are then void. */
export function texturesWereReleased(): boolean {
  const answer = released;
  released = false;
  return answer;
}

/** The same picture without colours, made once. Grey and coloured sprites then share one batch. */
export function grayTexture(texture: Texture): Texture {
  let gray = grays.get(texture);
  if (!gray) {
    gray = makeGray(texture);
    grays.set(texture, gray);
  }
  return gray;
}

function makeGray(texture: Texture): Texture {
  const { source, frame, rotate } = texture;
  if (!source.resource) return texture;
  const canvas = document.createElement('canvas');
  paintGray(canvas, source);
  const graySource = new ImageSource({ resource: canvas, resolution: source.resolution });
  const follow = () => {
    paintGray(canvas, source);
    graySource.resize(source.width, source.height, source.resolution);
  };
  source.on('resize', follow);
  graySource.once('destroy', () => source.off('resize', follow));
  return new Texture({ source: graySource, frame: frame.clone(), rotate });
}

function paintGray(canvas: HTMLCanvasElement, source: TextureSource): void {
  canvas.width = source.pixelWidth;
  canvas.height = source.pixelHeight;
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.drawImage(source.resource, 0, 0);
  const image = context.getImageData(0, 0, canvas.width, canvas.height);
  const data = image.data;
  for (let i = 0; i < data.length; i += 4) {
    const value = data[i]! * 0.299 + data[i + 1]! * 0.587 + data[i + 2]! * 0.114;
    data[i] = data[i + 1] = data[i + 2] = value;
  }
  context.putImageData(image, 0, 0);
}
