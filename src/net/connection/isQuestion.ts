import type { ActionRecord } from '../actions/ActionRecord';

/** By its name, the request changes nothing on the server: it may be sent again. */
export const isQuestion = ({ command }: ActionRecord): boolean =>
  /\b(get|preview|query)|(info|record)$/i.test(command) && !/(Reward|ByCode)$/.test(command);
