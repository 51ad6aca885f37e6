/** The drawing library reads `navigator` when it loads. Node.js 20 has none, so an empty one stands in there. */
const scope = globalThis as { navigator?: { userAgent: string } };
scope.navigator ??= { userAgent: 'headless' };

export {};
