/*
 * Opens the lending and borrowing panels, whose code comes in by dynamic import.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'

export const openLending = panelOnDemand(
  () => import('./UnionBorrowOutHeroControl'),
  'UnionBorrowOutHeroControl',
)

export const openBorrowing = panelOnDemand(() => import('./UnionBorrowHeroControl'), 'UnionBorrowHeroControl')
