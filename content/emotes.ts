import type { HeroName } from './heroes'
import type { Eyes, Mouth, Sign } from './skeletons/emotes'

export interface Emote {
  /** Of the item, of its row and of its film. */
  id: number
  /** Whose head it is. Without other eyes it keeps its own face. */
  hero: HeroName
  eyes?: Eyes
  mouth?: Mouth
  /** A thing beside the face that shows the same feeling, such as tears. */
  sign?: Sign
}

/** Every player has the first six. */
export const emotes = {
  grin: { id: 615001, hero: 'elf', eyes: 'arched', mouth: 'grin' },
  laugh: { id: 615002, hero: 'king', eyes: 'squeezed', mouth: 'laugh', sign: 'tears' },
  cool: { id: 615003, hero: 'bigShot' },
  shock: { id: 615004, hero: 'vampire', eyes: 'wide', mouth: 'scream', sign: 'hands' },
  cry: { id: 615005, hero: 'cupid', eyes: 'lowered', mouth: 'sob', sign: 'streams' },
  angry: { id: 615006, hero: 'berserker', sign: 'fire' },
  love: { id: 624001, hero: 'princess', eyes: 'hearts', mouth: 'smile', sign: 'heart' },
  party: { id: 624002, hero: 'panda', sign: 'party' },
  sleep: { id: 624003, hero: 'santa', eyes: 'lowered', sign: 'snores' },
  starStruck: { id: 624004, hero: 'ninja', eyes: 'stars' },
} as const satisfies Record<string, Emote>

export type EmoteName = keyof typeof emotes
