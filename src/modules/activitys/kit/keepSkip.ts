import type { UI_CheckBoxCommon } from '@/guicode/viewuicode/basic_component'
import type { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'

/** For `updateOnShow`: the box that skips a show is as the player has left it, also after a new login. */
export function keepSkip(box: UI_CheckBoxCommon, slot: ClientSlot): void {
  box.selected = skipsShow(slot)
  box.onClick(box, save, [box, slot])
}

export const skipsShow = (slot: ClientSlot): boolean => game.clientData(slot) === 1

const save = (box: UI_CheckBoxCommon, slot: ClientSlot): void =>
  game.setClientData(slot, Number(box.selected))
