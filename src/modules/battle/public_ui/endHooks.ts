import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import type { MonthCardPrivilegeTableData } from '@/staticdata/shop'

export interface ThemeBox {
  bringsMedals(fightType: number): boolean
  /** Whether further medals can bring the player anything this season. */
  leadsOn(): boolean
  /** What the player was given: less than the battle is worth when the medals ran out. */
  medalsWon(balance: PTCL_S_Role_FightBalance): number
  /** What the battle is worth to a side that won or lost. */
  getThemeMedalNumToFight(won: boolean, balance: PTCL_S_Role_FightBalance): number
  /** The player has seen the medals: they count towards the box now. */
  applyMedals(count: number): void
}

/** How full the piggy bank of an activity is. */
export interface PigFilling {
  readonly rechargeGroup: number
  readonly battleCount: number
}

export interface GoldPig {
  /** 0 while none runs. */
  runningActivity(): number
  fillingOf(activity: number): PigFilling | undefined
  lastSeen(): PigFilling
  /** `closed` hears whether the player is done with the bank. */
  open(activity: number, closed: (isDone: boolean) => void): void
}

/**
 * What the end of a battle has to know of other features. Each puts its answers here when it plugs itself in; until
 * then the screens leave its part out.
 */
export const endHooks = {
  /** True in a match of several rounds, whose own panel asks for the end screen when the player confirms it. */
  roundPanelTakes: (_balance: PTCL_S_Role_FightBalance): boolean => false,
  /** The tutorial's step goes on from the battle without an end screen. */
  isEndLeftToGuide: (): boolean => false,
  themeBox: undefined as ThemeBox | undefined,
  /** Slots for chests that open with time. Only a full rack is worth a word. */
  freeBoxSlots: (): number => Number.POSITIVE_INFINITY,
  /** The privileges of the ordinary month card, while the player has it. */
  monthCard: (): MonthCardPrivilegeTableData | undefined => undefined,
  goldPig: undefined as GoldPig | undefined,
  /** Shares the picture of a row of the share table; `shared` runs if that succeeds. */
  shareMessageByID: undefined as ((shared: () => void, row: number, shareID: number) => void) | undefined,
  shareRecording: undefined as (() => void) | undefined,
  /** The drop that an open task of this show type pays for a share; 0 without one. */
  shareTaskPrize: (_showType: number): number => 0,
  /** Milliseconds to the fight server and back; nothing for a battle that had none. */
  averageNetDelay: (): number | undefined => undefined,
  /** After a fight of the forever resound the guild's panel is to open on its tab of wars. */
  backToGuildWars: (): void => {},
  /** For the tasks of live streams. */
  countBattle: (_won: boolean, _bossesKilled: number): void => {},
}
