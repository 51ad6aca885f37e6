import { MessageFormatter } from './MessageFormatter';

/** The short name of the one formatter. */
export const format = MessageFormatter.format;
