import type { ActionRecord } from './ActionRecord';

/** By its name, it changes nothing on the server: it may be asked again. */
export const isQuestion = ({ command }: ActionRecord): boolean =>
  /\b(get|preview|query)|(info|record)$/i.test(command) && !/(Reward|ByCode)$/.test(command);
