import { getText } from '../../../core/text/LanguageMgr';

const intros: Readonly<Record<number, string>> = {
  1: 'text01635',
  2: 'text01636',
  3: 'text01637',
  4: 'text01638',
  5: 'text01639',
  6: 'text01640',
  7: 'text01802',
  8: 'text01641',
  9: 'text01803',
  10: 'text18562',
};

/** Texts of the posts that football players are appointed to. */
export class AppointTypeDetail {
  static getAppointMap(post: number): { intro: string; attr: string } {
    return { intro: getText(intros[post] ?? ''), attr: getText('text00346') };
  }
}
