import type { CommonProps, PageLook, Picture } from '#views'
import { cell } from '../../art/frames'
import type { Quality } from '../../theme'

/** Pages that many views share, in the order that code counts them. */

export const qualities = ['none', 'white', 'blue', 'purple', 'orange', 'red'] as const
export const allQualities = [...qualities, 'sky blue'] as const

export const itemKinds = [
  'virtual item',
  'ordinary item',
  'hero',
  'chest',
  'head',
  'head frame',
  'emote',
  'map skin',
  'random chest',
  'rune',
  'timed card',
  'chat bubble',
  'hero skin',
  'fashion piece',
  'weapon',
  'legend gem',
  'partner',
  'hero equipment',
  'equipment material',
  'rune stone',
  'not used',
  'head without frame',
] as const

/** Kinds of battles, by their number. */
export const fightTypes = [
  'none',
  'versus quick match',
  'co-op',
  'versus a friend',
  'not used',
  'co-op guide',
  'random arena',
  'guide battle',
  'gold league',
  'co-op activity',
  'copy arena',
  'limit challenge',
  'guild boss room',
  'win streak',
  'guild war boss',
  'bounty boss',
  'king league',
  'hunting match',
  'not used',
  'not used',
  'duel match',
  'gods and demons',
  'mythic plus',
  'guild forever-resound war',
] as const

/** What the matching screen and the rooms are opened for, by its number. */
export const matchTypes = [
  'versus',
  'co-op',
  'random arena',
  'gold league',
  'co-op activity',
  'copy arena',
  'limit challenge',
  'guild boss',
  'win streak',
  'bounty boss',
  'king league',
  'hunting match',
  'duel match',
  'gods and demons',
  'mythic plus',
  'forever resound',
] as const

/** "team 1" to "team n". */
export const numbered = (word: string, count: number): string[] =>
  Array.from({ length: count }, (_, i) => `${word} ${i + 1}`)

/** A look for each page of one controller. */
export const pageLooks = (
  controller: string,
  pages: readonly string[],
  look: (page: string, index: number) => PageLook,
): CommonProps['on'] => ({ [controller]: Object.fromEntries(pages.map((page, i) => [page, look(page, i)])) })

/** The picture of a frame in the colour of the quality that the controller tells. */
export const byQuality = (
  pages: readonly Quality[] = qualities,
  controller = 'quality',
  frame: (quality: Quality) => Picture = cell,
): CommonProps['on'] => pageLooks(controller, pages, quality => ({ src: frame(quality as Quality) }))

/** Text and pictures of a button go down with its face. */
export const pressed: CommonProps['on'] = { button: { down: { move: [0, 5] } } }
