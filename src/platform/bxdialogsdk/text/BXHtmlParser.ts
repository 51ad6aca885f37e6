import type { Detail, ListRow } from '../lists/BXListView';
import { BXRichTextConverter } from './BXRichTextConverter';

/** A partner's code in the game, and what the list says of it. */
export interface Plugin {
  title: string;
  details: Detail[];
}

const LABEL = '使用目的|第三方主体|数据类型|处理方式|隐私政策链接';
const PARAGRAPH_START = new RegExp(`(?=(?<![\\w.])\\d+\\. |(?:${LABEL})：)`);
const DETAIL = new RegExp(`^(${LABEL})：(.*)`);

/** Reads the list of partners as rows that open, in place of one long text. */
export class BXHtmlParser {
  /** A numbered paragraph names a plug-in, and the labelled ones after it are its details. */
  static parseThirdPartyPlugins(html: string): Plugin[] {
    const text = BXRichTextConverter.convertHtmlToRichText(html).replace(/\s+/g, ' ');
    const plugins: Plugin[] = [];
    for (const paragraph of text.split(PARAGRAPH_START).map(part => part.trim())) {
      const [, label, content = ''] = DETAIL.exec(paragraph) ?? [];
      if (label) plugins.at(-1)?.details.push({ label, content: content.trim() });
      else if (/^\d+\. /.test(paragraph)) plugins.push({ title: paragraph, details: [] });
    }
    return plugins;
  }

  static convertToListData(plugins: readonly Plugin[]): ListRow[] {
    const rows = plugins.flatMap(({ title, details }) => [
      { title, subtitle: details.length > 0 ? `${details.length}项详细信息` : '', forceIcon: true },
      ...details.map(({ label, content }) => ({ title: label, subItem: content })),
    ]);
    return [{ title: '第三方插件列表', isHeader: true }, ...rows];
  }
}
