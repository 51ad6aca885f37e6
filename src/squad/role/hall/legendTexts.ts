/** The numbers in a rich text, joined by ",". */
export const numbersIn = (text: string): string => (text.replace(/<[^>]*>/g, '').match(/\d+(?:\.\d+)?/g) ?? []).join();

/** What a trait raises: its text up to the value. */
export const traitName = (text: string): string => text.split(text.includes('+') ? '+' : '<color=')[0]!;

export const bold = (text: string | null | undefined): string => `<b>${text ?? ''}</b>`;

/** "3/10", the first green when it is enough and red when not. */
export const heldOf = (held: number, needed: number): string =>
  `<color=#${held >= needed ? '3A922A' : 'EC2929'}>${held}</color>/${needed}`;
