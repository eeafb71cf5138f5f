import { Dispatcher } from '@/engine/Dispatcher'
import { VersionInit } from '@/globals/VersionInit'
import { FIRST_LEVEL, LevelState } from '@/modules/guide/guideKinds'
import { slotOf } from '@/modules/utils/ClientSlot'
import { CSVGuideLevelTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { ShowKey, VOItemGuideLevel } from './VOItemGuideLevel'

/** The scripted battles that come before the real home, and how far the role is in them. */
export class VOGuideLevelControl extends Dispatcher<'LEVELS_CHANGE'> {
  static readonly getInstance = single(() => new VOGuideLevelControl())

  m_voItemGuideLevelList: VOItemGuideLevel[] = []
  m_currentVoGuideLevel: VOItemGuideLevel | undefined

  updateGuideLevelData(): void {
    const levels = CSVGuideLevelTableDataUtils.getAllData().map(row => new VOItemGuideLevel(row))
    for (const [at, level] of levels.entries()) {
      if (!at) level.state_openShow = 1
      if (level.state === LevelState.locked && (!at || levels[at - 1].state === LevelState.won))
        level.state = LevelState.current
    }
    this.m_voItemGuideLevelList = levels
    this.m_currentVoGuideLevel = levels.findLast(({ state }) => state === LevelState.current)
    this.event('LEVELS_CHANGE')
  }

  updateVOGuideLevelState(id: number, state: number): void {
    game.setClientData(slotOf(id), state)
  }

  winCurrentLevel(): void {
    const level = this.getCurrentVoGuideLevel()
    if (level) this.updateVOGuideLevelState(level.tableData.id, LevelState.won)
  }

  /** For whoever tries out a later level. */
  applyDebugStates(): void {
    if (VersionInit.isVersionRelease) return
    for (const { id, debugState } of CSVGuideLevelTableDataUtils.getAllData())
      if (debugState !== -1) this.updateVOGuideLevelState(id, debugState)
  }

  /** After the tutorial, other features use some of these keys. */
  forgetShows(): void {
    for (const { tableData } of this.m_voItemGuideLevelList)
      for (const key of Object.values(ShowKey))
        if (game.clientData(slotOf(tableData.id + key)) === 1)
          game.setClientData(slotOf(tableData.id + key), 0)
  }

  getCurrentVoGuideLevel(): VOItemGuideLevel | undefined {
    return game.guide.allDone ? undefined : this.m_currentVoGuideLevel
  }

  isGuideLevelFinish(): boolean {
    return game.guide.allDone || this.m_voItemGuideLevelList.every(({ state }) => state === LevelState.won)
  }

  isFirstGuideLevel(): boolean {
    return this.getCurrentVoGuideLevel()?.tableData.id === FIRST_LEVEL
  }
}
