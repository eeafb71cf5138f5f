import type { GameItem } from './game'

const details = ({ baseData }: GameItem): void => go.itemInfo(baseData.id)

/**
 * Ways to the game's places, for panels that lead there. The feature of each place puts its way here when it
 * plugs itself in. An item without a page of its own shows what every item shows.
 */
export const go = {
  /** One of home's tabs. `then` opens what is to lie over its page: a page that comes later would close it. */
  homeTab: (_index: number, _then?: () => void): void => {},
  /** Sets home's buttons as they are for a page. */
  homeButtons: (_state: number): void => {},
  /** The player's own profile. */
  profile: (): void => {},
  settings: (): void => {},
  mythicPlus: (): void => {},
  friends: (): void => {},
  realName: (): void => {},
  /** The page of an activity, by its type. */
  activity: (_clientType: number): void => {},
  /** A hero's page. `entry` is how the player came there. */
  heroInfo: (hero: GameItem, _entry: number): void => details(hero),
  /** What there is to know of an item: its picture, where it comes from and how long it lasts. */
  itemInfo: (_id: number): void => {},
  /** What a chest may hold; only to be looked at. */
  chestInfo: (id: number): void => go.itemInfo(id),
  randomChestInfo: (id: number): void => go.itemInfo(id),
  heroSkin: details,
  heroEquipInfo: details,
  legendGem: details,
  partnerInfo: details,
  artifactInfo: details,
  /** Where diamonds are offered to whoever has run short. */
  diamondTopUp: (): void => {},
  /** The next of the panels that open by themselves after the login. */
  nextPopUp: (): void => {},
  /** The room to which the player was invited. */
  sharedRoom: (): void => {},
  /** The offer to bind whoever shared the game as one's master. */
  bindMaster: (): void => {},
  /** Back to the login: the connection closes. */
  login: (): void => {},
  /** Out of the game, where the host can close it. */
  exit: (): void => {},
}
