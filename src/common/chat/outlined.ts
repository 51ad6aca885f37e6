/** A line of a chat that lies on a picture. */
export const outlined = (line: string): string => `<b><outline color=#1c2438 width=2>${line}</outline></b>`;
