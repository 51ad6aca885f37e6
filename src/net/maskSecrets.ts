const SECRETS = /("?(?:sessionId|password)"?\s*[:=]\s*)("(?:[^"\\]|\\.)*"|[^"&,}\s]+)/g;

/** The text with passwords and session ids blotted out, in JSON, in a query or in an argument text. For log lines. */
export function maskSecrets(text: string): string {
  return text.replace(SECRETS, '$1***');
}
