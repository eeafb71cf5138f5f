import type { WordKey } from './words'

// What friends outside the game see of it: a picture above a title.

/** The drawing before the castle, by the name of the picture. */
export const shareCards = {
  invitation: 'wrapped-gift',
  duel: 'crossed-swords',
  cooperation: 'handshake',
  hunt: 'bow-and-arrow',
  victory: 'sports-medal',
  farm: 'sunflower',
  cash: 'money-bag',
  reunion: 'company',
  mythic: 'old-key',
} as const

export type ShareCard = keyof typeof shareCards

/** Hosts look for it in the folder "share/". */
export const sharePicture = (card: ShareCard): string => `${card}.jpg`

/** A row of the shares. */
export const share = <Title extends WordKey>(id: number, card: ShareCard, shareTitle: Title) => ({
  id,
  shareDate: [{ shareIconUrl: sharePicture(card), shareTitle }],
})
