import { perRole } from '@/modules/gamestate/perRole'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { game } from '@/modules/utils/game'
import { CSVGuideOpenConditionTableData } from '@/staticdata/guide'
import type { ForEach } from '@/utils/ForEach'
import { single } from '@/utils/single'
import { ConditionType } from '../guideKinds'

const heroOf = (id: number) => VOItemControl.getInstance().getItemByStaticId(id)?.serverData

type Condition = (row: CSVGuideOpenConditionTableData) => boolean

const CONDITIONS: ForEach<typeof ConditionType, Condition | undefined> = {
  [ConditionType.slotOpened]({ param1 }) {
    const chests = VOTimeLockBoxControl.getInstance()
    const box = chests.boxAt(param1)
    return !box?.endTime || chests.secondsLeft(box) > 0
  },
  [ConditionType.heroLevel]: ({ param1, param2 }) => (heroOf(param1)?.level ?? param2) >= param2,
  [ConditionType.heroLinedUp]: ({ param1 }) => heroOf(param1)?.fightPos !== 0,
}

/** What all guides share. */
export class VOGuideStateControl {
  static readonly getInstance = single(() => new VOGuideStateControl())

  /** The scene that opened last. */
  m_openedPanelId = 0
  /** The role has risen a level since a step last asked. */
  m_islevelup = false
  readonly role = perRole(() => ({ doneStates: new Map<number, boolean>() }))

  get m_allGuideEndBol(): boolean {
    return game.guide.allDone
  }

  set m_allGuideEndBol(isOver: boolean) {
    game.guide.allDone = isOver
  }

  get m_endGuideId(): number {
    return game.guide.endGuideId
  }

  /** The guide to go on with: the condition's own while it holds, else the one that teaches what is lacking. */
  getConnectId(id: number): number {
    const row = CSVGuideOpenConditionTableData.getData(id)
    if (!row) return id
    return this.checkCondition(row) ? row.guideid : row.breakGuideid
  }

  /** What a side trip teaches. */
  isLearnt(guideId: number): boolean {
    const row = CSVGuideOpenConditionTableData.getData(guideId)
    return !!row && this.checkCondition(row)
  }

  /** A lesson is offered once, so that one that gave way doesn't come round again. */
  checkCondition(row: CSVGuideOpenConditionTableData): boolean {
    return !!this.role.doneStates.get(row.breakGuideid) || (CONDITIONS[row.type]?.(row) ?? true)
  }
}
