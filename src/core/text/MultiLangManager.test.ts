import { expect, it } from 'vitest';
import { Bundle } from '../../engine/assets/Bundle';
import { MultiLangManager } from './MultiLangManager';

it('leads to the variant of the chosen language', () => {
  const paths = ['ui/title_es', 'ui/sign_tw/spriteFrame', 'language/language_es', 'ui/plain'];
  const assets = Object.fromEntries(paths.map(path => [path, 'picture' as const]));
  const languages = new MultiLangManager();
  languages.loadResMap(new Bundle('ui', { dependencies: [], assets }, () => Promise.reject()));
  languages.loadResMap(null);
  const cases = {
    'ui/title': 'ui/title_es',
    'ui/title/spriteFrame': 'ui/title_es/spriteFrame',
    'ui/sign/texture': 'ui/sign_es/texture',
    'ui/plain': 'ui/plain',
    'language/language': 'language/language',
  };
  for (const [path, variant] of Object.entries(cases)) expect(languages.getPath(path)).toBe(variant);
  languages.setLang('');
  expect(languages.getPath('ui/title')).toBe('ui/title');
});
