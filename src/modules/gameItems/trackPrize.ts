import type { WordKey } from '@/globals/words'
import type { UI_ItemTrackPrize } from '@/guicode/viewuicode/game_items'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { showItem } from '@/modules/panels/drops'
import { game } from '@/modules/utils/game'

interface TrackPrize {
  readonly prize: Drop | undefined
  readonly isReached: boolean
  readonly isTaken: boolean | undefined
  readonly needsPass: boolean
  /** What the player reads then: "its pass" means that of the track. */
  readonly passNeeded?: WordKey | undefined
  take(): void
}

/** Which lines of a track show: the paid one only to its owners where it isn't sold. */
export const shownTracks = (hasPaidOne: boolean): 'both' | 'free only' =>
  hasPaidOne || game.mayRecharge() ? 'both' : 'free only'

/** A tap takes the prize if it can be had, and otherwise tells of it. */
export function showTrackPrize(
  cell: UI_ItemTrackPrize,
  { prize, isReached, isTaken, needsPass, passNeeded = 'themebox_open_vip', take }: TrackPrize,
): void {
  const canTake = isReached && !isTaken && !needsPass
  const item = prize && VODropItemControl.getInstance().getVoItemByDropItem(prize)
  const goods = showItem(cell, prize, false)
  cell.visible = !!prize && shownTracks(!needsPass) === 'both'
  cell.c_state.page = isTaken ? 'claimed' : canTake ? 'can be claimed' : 'not reached'
  cell.c_pass.pageIf('locked', needsPass && !isTaken)
  cell.setClick(cell, () => {
    if (isTaken) return
    if (needsPass) hint(passNeeded)
    if (canTake) take()
    else if (item) goods?.__on_item_click_handler(item)
  })
}
