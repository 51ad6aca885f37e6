/**
 * The content of "push@tips": under each feature's key, what it has to tell. Mostly records whose fields name single red dots.
 * Readers ask for presence first.
 */
// biome-ignore lint/suspicious/noExplicitAny: each feature knows the form of its own record
export type Tips = Record<string, any>;
