/** A jointed figure: bones that move, slots that show pictures on them, and what it can do. Angles in degrees, y upwards. */
export interface SkeletonData {
  /** Parents come before their children. A bone is also known by its path, such as 'root/bone/kudang'. */
  bones: BoneData[];
  /** From the back to the front. */
  slots: SlotData[];
  /**
   * Other pictures for slots, by the name of the skin. A '*' in the name stands for any text and is put for the '*' in
   * the pictures' paths.
   */
  skins: Record<string, Record<string, string>>;
  /** Areas of pictures, from the upper left corner. A path such as 'sheet#hand' names the piece 'hand' of the picture 'sheet'. */
  pieces?: Record<string, [x: number, y: number, width: number, height: number]>;
  /** Frames a second in `clips`. */
  rate: number;
  clips: SkeletonClip[];
  /**
   * The clip of each animation, in the order in which they are listed. A '*' in a name stands for any text; animations
   * without any entry show 'idle'.
   */
  animations: Record<string, number>;
}

export interface BoneData {
  name: string;
  /** Place in the list of bones; -1 for the first one. */
  parent: number;
  x: number;
  y: number;
  angle?: number;
}

export interface SlotData {
  name: string;
  bone: number;
  /** Middle of the picture, seen from the bone. Any picture is brought to this size. */
  x: number;
  y: number;
  width: number;
  height: number;
  angle?: number;
  /** Path in the skeleton's own bundle; nothing is shown when absent. */
  picture?: string;
  /** 0xrrggbb: its picture's colours are multiplied by it. */
  tint?: number;
  /** Shown only while a clip says so. */
  extra?: true;
}

export interface SkeletonClip {
  /** Length in frames. */
  frames: number;
  /** What happens to bones, by their place in the list. */
  bones: Record<number, BoneMoves>;
  /** Extra slots that are seen, by their place in the list. */
  shows?: number[];
  /** How much is seen of slots, from 0 to 1, by their place in the list; the numbers run as those of a bone. */
  fades?: Record<number, number[]>;
}

/** Changes on top of the standing bone, one number a frame and one for the end; a single number holds all the time. */
export interface BoneMoves {
  angle?: number[];
  x?: number[];
  y?: number[];
  scaleX?: number[];
  scaleY?: number[];
}
