import { Asset } from './Asset';

export class TextAsset extends Asset {
  readonly kind = 'text';

  constructor(
    bundle: string,
    path: string,
    readonly text: string,
  ) {
    super(bundle, path);
  }
}

export class JsonAsset extends Asset {
  readonly kind = 'json';

  constructor(
    bundle: string,
    path: string,
    readonly json: unknown,
  ) {
    super(bundle, path);
  }
}

/** Encoded sound; the audio service decodes it at its first use. */
export class SoundAsset extends Asset {
  readonly kind = 'sound';

  constructor(
    bundle: string,
    path: string,
    readonly bytes: Uint8Array,
  ) {
    super(bundle, path);
  }
}
