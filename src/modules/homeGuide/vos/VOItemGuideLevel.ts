import { slotOf } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import type { CSVGuideLevelTableData } from '@/staticdata/guide'

/** Behind a level's id: the keys of the client's numbers that tell whether its two animations were shown. */
export const ShowKey = { open: 1, finish: 2 } as const

export class VOItemGuideLevel {
  /** One of `LevelState`. */
  state: number
  state_openShow: number
  state_finishShow: number

  constructor(readonly tableData: CSVGuideLevelTableData) {
    this.state = game.clientData(slotOf(tableData.id))
    this.state_openShow = game.clientData(slotOf(tableData.id + ShowKey.open))
    this.state_finishShow = game.clientData(slotOf(tableData.id + ShowKey.finish))
  }
}
