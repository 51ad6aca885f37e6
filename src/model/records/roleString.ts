/** What a role string says of a manager. */
export interface Role {
  /** Key of the badge's picture. */
  badge: string;
  title: string;
  titleStar: number;
  /** Not a number when the string ends before it. */
  badgeStar: number;
}

export function parseRole(text: string): Role {
  const [badge, title = '', , titleStar, badgeStar] = text.split(',');
  return { badge, title, titleStar: Number(titleStar), badgeStar: Number(badgeStar) };
}
