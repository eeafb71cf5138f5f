/** `type` of the item table. */
export const ItemType = {
  ordinary: 1,
  hero: 2,
  chest: 3,
  head: 4,
  headFrame: 5,
  expression: 6,
  mapSkin: 7,
  randomChest: 8,
  rune: 9,
  timedCard: 10,
  chatBubble: 11,
  heroSkin: 12,
  fashion: 13,
  weapon: 14,
  legendGem: 15,
  partner: 16,
  heroEquip: 17,
  equipMaterial: 18,
  runeStone: 19,
  framelessHead: 21,
} as const

/** `bag` of the item table. */
export const BagKind = {
  goods: 1,
  heroes: 2,
  chests: 3,
  looks: 4,
  oldRunes: 8,
  timed: 9,
  gemFragments: 12,
  heroEquip: 14,
} as const

/** Items that code treats in a way of their own. */
export const ItemId = {
  patrolPoint: 15,
  gold: 16,
  diamond: 20,
  /** Used in place of watching an advert. */
  adTicket: 22,
  rainbow: 29,
  doubleMedalCard: 31,
  autoQueueCard: 34,
  battleChest: 10001,
  diamondChest: 10311,
} as const

/** What a drop gives. Every type but `item` is shown as the virtual item with the type's number. */
export const DropType = {
  item: 1,
  score: 2,
  themeMedals: 3,
  experience: 4,
  /** In a battle's booty, and in previews of heroes, these two name an item as well. */
  booty: 5,
  hero: 21,
  roguelikePower: 7,
  guildExperience: 10001,
  activityExperience: 10002,
} as const

/** `condType` of a random chest that gives nothing that the player doesn't have yet. */
export const ONLY_OWNED = 1

export const HeroQuality = { legend: 4, myth: 5 } as const

/** A reward or a cost, from a table or from the server. */
export interface Drop {
  readonly dropType: number
  readonly dropID: number
  readonly dropNum: number
}
