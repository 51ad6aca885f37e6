export enum DialogType {
  event = 1,
  service = 3,
  notice = 4,
  agreement = 5,
  ageRating = 6,
}

/** One dialog as the publisher has set it up. `data` is JSON text of a `DialogContent`. */
export interface DialogEntry {
  id: number | string;
  type: DialogType;
  data: string;
}

/** Each kind of dialog has some of these. */
export interface DialogContent {
  screenOrientation?: string;
  poptime?: number | string;
  title?: string;
  contentText?: string;
  ageAppropriateContent?: string[];
  name?: string;
  contact?: string;
  avatarPicUrl?: string;
  backgroundPicUrl?: string;
  closeButtonPicUrl?: string;
  confirmButtonPicUrl?: string;
  /** HTML. */
  privacyPolicyContent?: string | string[];
  userAgreementContent?: string | string[];
}

/** What the publisher's services answer; a state of 1 is success. */
export interface ServiceReply<Data> {
  state?: number;
  msg?: string | null;
  data?: Data | null;
}

/** What has been collected of a player, by kind. */
export type Collected = Record<string, { collect_times?: number | null; value?: string[] | null } | null>;

export interface Banner {
  banner_pic_url?: string;
  mini_program_jump_id?: number | string;
  has_red_dot?: boolean;
  index?: number;
}

export interface BannerSet {
  background_image_url?: string;
  return_image_url?: string;
  banner_config?: Banner[] | null;
}
