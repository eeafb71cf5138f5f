// Which names look the same, whatever signs they are written with.

/** Letters and dashes that are rare, or of another writing, each before the usual one that looks the same. */
const TWINS = new Map(
  (
    'АA ВB ЕE КK МM НH ОO РP СC ТT УY ХX ЅS ІI ЈJ ӀI ԚQ ԜW ѴV ҮY ԌG аa еe оo рp сc уy хx ѕs іi јj ԁd һh ӏl ԛq ԝw ѵv кk мm үy ⍺a ' +
    'ΑA ΒB ΕE ΖZ ΗH ΙI ΚK ΜM ΝN ΟO ΡP ΤT ΥY ΧX ϹC ͿJ αa ιi κk νv οo ρp υu ϲc ϳj ıi ' +
    'ӘƏ әə ǝə εɛ γɣ ÐD ƉD ĐD đd ŁL łl ØO øo ĦH ħh ŦT ŧt ' +
    'カ力 ニ二 エ工 ロ口 ハ八 タ夕 ト卜 オ才 ー一 へヘ 囗口 曰日 菅管 吿告 糸系 朊服 郞郎 㬵胶 末未 ' +
    'ΓГ ΠП یى ‐- ‒- –- —- ―-'
  )
    .split(' ')
    .map(([letter, usual]) => [letter, usual]),
)
const WITH_TWIN = new RegExp(`[${[...TWINS.keys()].join('')}]`, 'g')

/** Dots, strokes and accents that belong to no writing of their own, and the old Cyrillic ones. The marks of kana are no accents. */
const ACCENTS = /(?![\u3099\u309a])\p{Script=Inherited}|[\u0483-\u0489]/gu

/** With the usual letter in place of each that only looks like it. */
export const plain = (name: string): string =>
  name
    .normalize('NFKD')
    .replace(ACCENTS, '')
    .replace(/\p{DI}/gu, '')
    .replace(WITH_TWIN, letter => TWINS.get(letter)!)

/**
 * Nobody notices whether a name has them: specks, and what many devices show as nothing, because no font of theirs has it.
 * These may be all but letters, figures, emoji and usual signs, and the rarest letters.
 */
const UNNOTICED = new RegExp(
  [
    "[.,'`\u2219\u22c5]",
    '[^\\p{L}\\p{M}\\p{N}\\p{Extended_Pictographic}!-~\\u2100-\\u2bff\\u3000-\\u303f]',
    '[\\u02b0-\\u02ff\\u0870-\\u089f\\u1c80-\\u1cff\\u2de0-\\u2dff\\ua640-\\ua69f]',
    '(?!\\p{Extended_Pictographic})[\\u{10000}-\\u{10ffff}]',
  ].join('|'),
  'gu',
)

/** In the second, what is as straight as a small l. In the game's face a small i is, too, and r and n join to an m. */
function looksOf(name: string): string[] {
  const letters = plain(name).replace(UNNOTICED, '')
  const shape = letters
    .replace(/[Iil1\u05c0\u0964\u2223\u23d0\u2502\u2758]/g, '|')
    .replace(/0/g, 'o')
    .replace(/rn/g, 'm')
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
