import { onDemand } from '@/common/subloading/onDemand'

const withLending = onDemand(() => import('./UnionBorrowOutHeroControl'))
const withBorrowing = onDemand(() => import('./UnionBorrowHeroControl'))

export const openLending = (): void =>
  withLending(({ UnionBorrowOutHeroControl }) => UnionBorrowOutHeroControl.getInstance().scene.showScene())

export const openBorrowing = (): void =>
  withBorrowing(({ UnionBorrowHeroControl }) => UnionBorrowHeroControl.getInstance().scene.showScene())
