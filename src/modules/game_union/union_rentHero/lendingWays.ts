import { onDemand } from '@/common/subloading/onDemand'

const withLending = onDemand(() => import('./UnionBorrowOutHeroControl'))
const withBorrowing = onDemand(() => import('./UnionBorrowHeroControl'))

export const openLending = (): void =>
  withLending(({ UnionBorrowOutHeroControl }) => UnionBorrowOutHeroControl.getInstance().scene.showScene())

/** `then` runs once a hero is borrowed. */
export const openBorrowing = (then?: () => void): void =>
  withBorrowing(({ UnionBorrowHeroControl }) => UnionBorrowHeroControl.getInstance().open(then))
