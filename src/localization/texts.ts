/** A text in English and Arabic; `undefined` where a language has none of its own. */
export type Texts = Record<string, readonly [english: string | undefined, arabic: string | undefined]>;
