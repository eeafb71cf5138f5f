import type { DropItem } from '@/staticdata/cells'
import { game } from './game'

type Drop = Readonly<Pick<DropItem, 'dropID' | 'dropType' | 'dropNum'>>

/** How much the player has of what a price or a prize names. */
export const ownedOf = ({ dropID, dropType }: Omit<Drop, 'dropNum'>): number =>
  game.ownCount(dropID, dropType)

/** They have as much as it names. */
export const holds = (drop: Drop): boolean => ownedOf(drop) >= drop.dropNum
