import type { UI_CheckBoxCommon } from '@/guicode/viewuicode/basic_component'
import { MeControl } from '@/modules/me_data/MeControl'
import type { ClientSlot } from '@/modules/utils/ClientSlot'

/** For `updateOnShow`: the box that skips a show is as the player has left it, also after a new login. */
export function keepSkip(box: UI_CheckBoxCommon, slot: ClientSlot): void {
  box.selected = skipsShow(slot)
  box.onClick(box, save, [box, slot])
}

export const skipsShow = (slot: ClientSlot): boolean => MeControl.getInstance().getClintDataByType(slot) === 1

const save = (box: UI_CheckBoxCommon, slot: ClientSlot): void =>
  MeControl.getInstance().setClintData(slot, Number(box.selected))
