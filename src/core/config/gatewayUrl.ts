import { substitute } from '../util/texts/substitute';
import { CommandConfig } from './CommadConfig';

/** Fills the row of a channel and step into a gateway address that holds "{0}" for the command and "{1}" for its arguments. */
export function gatewayUrl(template: string, channel: string | undefined, step: string, values: unknown[]): string {
  const row = CommandConfig.commandMap.get(`${channel}_${step}`);
  if (!row) throw new Error(`The channel ${channel} has no gateway command for ${step}.`);
  return substitute(template, row.login, substitute(row.args, values.map(contained)));
}

/**
 * Values may come encoded already, so they are left as they are but for the signs that would end them and let them
 * pose as arguments of their own.
 */
function contained(value: unknown): string {
  return String(value).replace(/[&#\s]/g, encodeURIComponent);
}
