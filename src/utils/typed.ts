// What players type and paste.

/** Signs that mark texts up, and unseen ones but for those that join or vary emoji and letters. */
const FORBIDDEN = /(?!\n|\u200c|\u200d|\p{M}|[\u{e0020}-\u{e007f}])[\p{C}\p{DI}\u2800[\]<>]/u
const SEEN = /[^\s\p{C}\p{M}\p{DI}\u2800]/u

/** Whether a text can be shown to other players. */
export const isPresentable = (text: string): boolean => SEEN.test(text) && !FORBIDDEN.test(text)

/** For a place with room for one line. Fields take no more, but a text may come from elsewhere. */
export const inOneLine = (text: string): string => text.trim().replace(/\s+/g, ' ')

/** Cyrillic, Greek and rare letters, each before the usual Latin one that looks the same. */
const TWINS = new Map(
  (
    'АA ВB ЕE КK МM НH ОO РP СC ТT УY ХX ЅS ІI ЈJ ӀI ԚQ ԜW ѴV ҮY ԌG аa еe оo рp сc уy хx ѕs іi јj ԁd һh ӏl ԛq ԝw ѵv ' +
    'ΑA ΒB ΕE ΖZ ΗH ΙI ΚK ΜM ΝN ΟO ΡP ΤT ΥY ΧX ϹC ͿJ αa ιi κk νv οo ρp υu ϲc ϳj ıi ' +
    'ӘƏ әə ǝə εɛ γɣ ÐĐ ƉĐ'
  )
    .split(' ')
    .map(([letter, latin]) => [letter, latin]),
)

/** Dots, strokes and accents. Those of other writings are letters. */
const ACCENTS = /[\u0300-\u036f\u1ab0-\u1aff\u1dc0-\u1dff\u20d0-\u20ff]/g

/** With the common letter in place of each that only looks like it. */
export const plain = (name: string): string =>
  name
    .normalize('NFKD')
    .replace(ACCENTS, '')
    .replace(/\p{DI}/gu, '')
    .replace(/[\u00d0\u0131\u0189\u01dd\u0370-\u052f]/g, letter => TWINS.get(letter) ?? letter)

/** Signs so small that nobody notices whether a name has them. */
const SPECKS = /[.,'`‘’‚‛·•∙⋅،¨¯´¸\u02b9-\u02df\u02e5-\u02ff]/g

/** In the second, a capital I is as straight as a small l; a small i is not, or Ali would pass for All. */
function looksOf(name: string): string[] {
  const letters = plain(name.replace(SPECKS, ''))
  const shape = letters.replace(/[Il1\u05c0\u0964\u2223\u23d0\u2502\u2758]/g, '|').replace(/0/g, 'o')
  return [letters.toLowerCase(), shape.toLowerCase()]
}

/**
 * Tells of another name whether one could pass for the other: nobody can speak in the name of another player. Whoever wants
 * a new name is compared with thousands.
 */
export function alikeTo(name: string): (other: string) => boolean {
  const looks = looksOf(name)
  return other => looksOf(other).some((look, at) => look === looks[at])
}

/** A number or code as it is meant: pasted ones bring blanks, and Chinese keyboards may write wide digits. */
export const codeOf = (text: string): string => text.normalize('NFKC').replace(/\s/g, '')
