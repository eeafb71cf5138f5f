import { type Drop, DropType } from './itemKinds'
import { VOItemControl } from './VOItemControl'

/** Of some things a player can have only one. */
export const hasNoRoomFor = ({ dropType, dropID }: Drop): boolean =>
  dropType === DropType.item && VOItemControl.getInstance().getLeftAddCountByStaticId(dropID) === 0

/** What a cell with room for one shows of a prize: the first thing in it that the player doesn't have already. */
export const firstNewIn = (prize: readonly Drop[]): Drop | undefined =>
  prize.find(drop => !hasNoRoomFor(drop)) ?? prize[0]
