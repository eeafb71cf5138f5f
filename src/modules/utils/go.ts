import { type GameItem, game } from './game'

const notYet = (): void => game.hint('function_open_coming')
const details = ({ baseData }: GameItem): void => go.itemInfo(baseData.id)

/**
 * Ways to the game's places, for panels that lead there. The feature of each place puts its way here when it
 * plugs itself in. Until then a way that the player asks for says so, and an item shows what every item shows.
 */
export const go = {
  /** One of home's tabs. */
  homeTab: (_index: number): void => {},
  /** Sets home's buttons as they are for a page. */
  homeButtons: (_state: number): void => {},
  /** The player's own profile. */
  profile: notYet,
  /** Absent while there are none: home then has no button for them. */
  settings: undefined as (() => void) | undefined,
  mythicPlus: notYet,
  friends: notYet,
  realName: (): void => {},
  /** The page of an activity, by its type. */
  activity: (_clientType: number): void => notYet(),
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
  /** Where diamonds are offered to who has run short. */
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
