/**
 * The content security policy of every page, sent as a header and written into the built page.
 * No code but the build's own, and none made from text at run time.
 */
export const CONTENT_POLICY = [
  "default-src 'none'",
  // The hash is that of the script in `index.html`. After a change of it, the browser tests tell the new one.
  "script-src 'self' 'sha256-AEmTk/yDNnp4Uh/kVLv1DEO7OjdYzXzfa3NHeeum/GE='",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "font-src 'self' data:",
  "media-src 'self' data: blob:",
  "connect-src 'self' data: blob:",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ');
