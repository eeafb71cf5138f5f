import { onDemand } from '@/common/subloading/onDemand'
import type { ChestInfoControl } from './ChestInfoControl'
import type { RandomChestInfoControl } from './panel_randomChestInfo/RandomChestInfoControl'

// The ways to the screens of chests, which are a script of their own.

export const withChestScreens = onDemand(() => import('./chestScreens'), { lasts: true })

export const withChestInfo = (use: (panel: ChestInfoControl) => void): void =>
  withChestScreens(({ ChestInfoControl }) => use(ChestInfoControl.getInstance()))

export const withRandomChestInfo = (use: (panel: RandomChestInfoControl) => void): void =>
  withChestScreens(({ RandomChestInfoControl }) => use(RandomChestInfoControl.getInstance()))
