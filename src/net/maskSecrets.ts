/** A key that ends in one of these words, and its value. Quotes may be escaped: messages carry JSON inside JSON. */
const SECRETS =
  /((?:sessionId|password|session_?key|token)\\?"?\s*[:=]\s*)("(?:[^"\\]|\\.)*"|\\"[^"\\]*\\"|[^"&,}\s]+)/gi;

/** The text with passwords, tokens and session ids blotted out, in JSON, in a query or in an argument text. For log lines. */
export function maskSecrets(text: string): string {
  return text.replace(SECRETS, '$1***');
}
