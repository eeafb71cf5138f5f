// What players type and paste.

/** Signs that mark texts up, and unseen ones but for those that join or vary emoji and letters. */
const FORBIDDEN = /(?!\n|\u200c|\u200d|\p{M}|[\u{e0020}-\u{e007f}])[\p{C}\p{DI}\u2800\ufffc\ufffd[\]<>]/u
const SEEN = /[^\s\p{C}\p{M}\p{DI}\u2800\ufffc]/u

/** Whether a text can be shown to other players. */
export const isPresentable = (text: string): boolean => SEEN.test(text) && !FORBIDDEN.test(text)

/** For a place with room for one line. Fields take no more, but a text may come from elsewhere, with signs that control. */
export const inOneLine = (text: string): string => text.replace(/[\s\p{Cc}\p{Cs}]+/gu, ' ').trim()

/** A number or code as it is meant: pasted ones bring blanks, and Chinese keyboards may write wide digits. */
export const codeOf = (text: string): string => text.normalize('NFKC').replace(/\s/g, '')
