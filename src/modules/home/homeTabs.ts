import type { SceneEntry } from '@/common/scene/sceneKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import type { Changes } from './changes'

export const HomeTab = { shop: 1, heroes: 2, home: 3, activities: 4, patrol: 5, guild: 6 } as const

/** The functions that unlock tabs. */
export const tabFunctions: Readonly<Record<number, number | undefined>> = {
  [HomeTab.activities]: FunctionId.activities,
  [HomeTab.patrol]: FunctionId.patrol,
  [HomeTab.guild]: FunctionId.guild,
}

/** The page behind a tab, as its feature gives it to `HomeControl.addTab`. */
export interface TabPage {
  /** The bar moves to the tab when this scene has opened, whoever opened it. */
  readonly scene: SceneEntry
  /** The player is led there, by a task or a card on the home page, unless they tap the bar. */
  open(isLed: boolean): void
  /** Fetches its script and files once the line is idle. Once the tab is unlocked, most players come by. */
  fetchAhead?(): void
  /** The steps that can be done before it opens, a few in each frame. */
  prepare?(): readonly (() => void)[]
  redPoint?(): boolean
  /** Lights it too, also once the player has looked at the tab. */
  hasPrize?(): boolean
  readonly changes?: Changes
}

/** Tells whether it leads the player somewhere, and does so. */
export type WayBack = (isFromBattle: boolean) => boolean

/**
 * Features that take the player back to where they were when home is entered. They are asked in this order, but an
 * open guild page comes before all except the chapters.
 */
export const waysBack: Partial<Record<'chapters' | 'playAssemble' | 'braveTrials' | 'mythicPlus', WayBack>> =
  {}

/** For `hideButton` in the row of a scene; both together are their sum. */
export const HiddenBar = { top: 1, bottom: 2 } as const
