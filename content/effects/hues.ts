/** The colours of light that effects are tinted with. */
export const hue = {
  white: '#ffffff',
  gold: '#ffd23f',
  pale: '#fff6b0',
  orange: '#ff9030',
  red: '#ff4a3a',
  pink: '#ff8ac0',
  violet: '#b47bff',
  dark: '#4a2a78',
  blue: '#3f9cff',
  ice: '#aeeaff',
  cyan: '#4ff0e8',
  green: '#8dff6a',
  dust: '#e3cfa4',
  stone: '#b4b8c0',
};
