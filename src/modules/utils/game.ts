import { Dispatcher } from '@/engine/Dispatcher'
import type { PTCL_T_MatchRole } from '@/modules/protocol/match'
import type { ClientSlot } from '@/modules/utils/ClientSlot'
import type { DropItem } from '@/staticdata/cells'
import { LogUtils } from '@/utils/LogUtils'

/** An item as lookups see it. */
export interface GameItem {
  readonly baseData: { readonly id: number; readonly type: number }
  readonly serverData: { count: number; level: number; expiryCDTime: number }
  readonly count: number
  m_heroSkinGroupId?: number
}

/** What a drop gives. Trophies and their like are no items of the item table, and have no row there. */
export interface GameReward extends Omit<GameItem, 'baseData'> {
  readonly baseData: GameItem['baseData'] | undefined
}

/** The player's record of a task. */
export interface GameTask {
  /** 0 in progress, 1 finished, 2 taken. */
  readonly serverData: { readonly taskState: number }
}

export interface CurrentMatch {
  getMatchData(): {
    readonly fightType: number
    readonly fightPattern: number
    readonly banpick: number
    readonly arrayGroup: number
  }
  getActivityID(): number
  getBattleFightIsQuicken(): number
  getRoleAbstract(side: number): Pick<PTCL_T_MatchRole, 'score' | 'heros' | 'battleArray'>
  getRewardBossData(): { readonly scriptID: number } | undefined
}

export interface CurrentBattle {
  /** 0 offline, 1 against a robot, 2 online. */
  readonly netMod: number
  /** Its fight type. */
  readonly typeMod: number
  readonly isBattleMod: boolean
  readonly isGuideMod: boolean
  readonly isGodVsDemon: boolean
  readonly isCooperationMod: boolean
  readonly isUnionBoss: boolean
  readonly isHuntingRace: boolean
  readonly isDuelMatchMod: boolean
  readonly isMythicPlus: boolean
  readonly isRoguelikeMod: boolean
  readonly isKingsLeague: boolean
  readonly isRoreverResound: boolean
  /** What a hero of that side brings along besides its own skills; nothing, if it does not fight there. */
  superSkills(camp: number, heroId: number): readonly number[] | undefined
}

/** How the player hears that an item is lacking. */
export const Lack = {
  silent: 0,
  hint: 1,
  alert: 2,
  /** A hint, and the way to buy it where there is one. */
  shop: 3,
} as const

/** One of the two lines in which the tutorial's guides follow each other. */
export interface GuideLine {
  getIds(ids: readonly number[]): void
  getIsContain(id: number): boolean
  getFirstGuideId(): number
  getNextGuideId(id: number): number
  resetFinishedIds(record: number): void
}

/**
 * What lookups have to know of the running game. They stand before the features, so each feature puts its
 * answers here when it loads: `game.season = () => VOSeasonControl.getInstance().getCurSeasonID()`.
 * Until then they are as for a player who has nothing and does nothing.
 */
export const game = {
  // The player.
  score: (): number => 0,
  level: (): number => 0,
  /** The highest grade that the player has reached. */
  maxGrade: (): number => 0,
  /** Medals towards the theme box's next level. */
  themeMedals: (): number => 0,
  /** Whether the host lets the player buy with money. */
  mayRecharge: (): boolean => true,
  /** Small numbers that the server keeps for the client, by their type. */
  clientData: (_type: ClientSlot): number => 0,
  setClientData: (_type: ClientSlot, _value: number): void => {},
  guidePlanID: (): number => 0,
  /** 1 marks a new player. */
  championshipType: (): number => 0,
  /** Id of the current season; 0 between seasons. */
  season: (): number => 0,
  task: (_id: number): GameTask | undefined => undefined,
  /** The task store passes its "TASK_CHANGE" on here. */
  taskEvents: new Dispatcher(),
  /**
   * Takes the prize of the task of this show type, which a share has finished. True: it is counted first, and then to be
   * taken.
   */
  takeShareReward: (_showType: number): boolean => false,
  /** The time box of the task panel takes taps again: the player has closed what it led to. */
  releaseTimeBox: (): void => {},
  /** The host told the address of the player's picture; "" if they may not use it. */
  useHostHead: (_url: string): void => {},

  // Items.
  makeItem: (_id: number, _count?: number): GameItem | undefined => undefined,
  itemsOfDrops: (_drops: readonly Readonly<DropItem>[]): GameReward[] => [],
  /** The item that stands for what a drop type names. */
  itemIdOfDrop: (_dropType: number, id: number): number => id,
  ownItem: (_id: number): GameItem | undefined => undefined,
  ownCount: (_id: number, _dropType: number): number => 0,
  bag: (_bagType: number): readonly GameItem[] => [],
  /** Whether the player owns so many. If not, they hear of it as one of `Lack` says. */
  checkEnoughItem: (_id: number, _count: number, _lack: number): boolean => false,
  /** Whether the player can pay a hero's next level. */
  canLevelUp: (_hero: GameItem): boolean => false,
  /** Whether the equipment that is about to be used up has precious pieces. */
  usesUpPrecious: (): boolean => false,
  /** The picture of a head frame around a head. */
  headFrameIcon: (_frameID: number, _headID: number): string => '',

  // Fights.
  match: (): CurrentMatch | undefined => undefined,
  battle: (): CurrentBattle | undefined => undefined,
  /** Whether the battle assists the player; heroes then speak. */
  assitBattleOpenState: (): boolean => false,
  /** Whether levels above the fourth of this equipment may be offered. */
  offersMoreLevels: (_equipID: number): boolean => false,

  // The tutorial.
  guide: {
    forced: undefined as GuideLine | undefined,
    free: undefined as GuideLine | undefined,
    /** From this guide on everything counts as done. */
    endGuideId: 0,
    allDone: false,
    /** The guide level that is being played; 0 for none. */
    level: (): number => 0,
    /** The player is in the tutorial: nothing else is to ask for their attention. */
    isRunning: (): boolean => false,
    /** The guide of that level. */
    levelGuide: (): number => 0,
    /** A step points at the home page's season strip, which must stay as it is. */
    holdsSeasonStrip: (): boolean => false,
    connected: (_connectId: number): number => 0,
  },

  // Services of the framework.
  /** Shows a text for a moment. */
  hint: (_text: string): void => {},
  /** The same, and logs it as an error. */
  hintError: (text: string): void => LogUtils.error(text),
}
