import type { SceneBuffDetailTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { actsFor } from '../actions/acting'
import { SpKind, SpReason } from '../kinds'
import { ANY, fits } from '../utils/fits'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOSceneBuffItem } from './VOSceneBuffItem'

const Rule = { monsterEnergy: 4, startEnergy: 5, summonedHero: 6 } as const

/** Rules that a season, an activity or a week lays over a whole battle. */
export class VOPveSceneBuffControl {
  static readonly getInstance = single(() => new VOPveSceneBuffControl())

  private readonly m_sceneBuffVector: VOSceneBuffItem[] = []
  private readonly shownIds = new Set<number>()
  /** The factor on monsters' energy, by side. */
  private readonly m_typeCacheMap = new Map<number, number>()

  addSceneBuff(source: number, tableData: SceneBuffDetailTableData, campId: number, homeaway = ANY): void {
    this.m_sceneBuffVector.push({ source, tableData, campId, homeaway })
  }

  /** A row of `SceneBuffInfoTableData`, which tells the player of what is in force. */
  addSkillSceneBuff(infoId: number): void {
    this.shownIds.add(infoId)
  }

  getSkillSceneBuff(): number[] {
    return [...this.shownIds]
  }

  /** 1 where no rule says otherwise. The first answer for a side holds for the whole battle. */
  getMoreMonsterSPParam(homeaway: number): number {
    let factor = this.m_typeCacheMap.get(homeaway)
    if (factor === undefined) {
      const items = this.ofRule(Rule.monsterEnergy).filter(item => fits(item.homeaway, homeaway))
      factor = items.reduce((sum, item) => sum + (item.tableData.p2 || 0), 0) || 1
      this.m_typeCacheMap.set(homeaway, factor)
    }
    return factor
  }

  checkGameStartAddSp(): void {
    const battle = VOPveControl.getInstance()
    for (const { campId, tableData } of this.ofRule(Rule.startEnergy)) {
      const player = battle.getPlayerInfoByCamp(campId)
      player.startSp += tableData.p1
      if (actsFor(campId)) battle.addPlayerSP(tableData.p1, campId, SpReason.start, SpKind.sceneBuff)
      else player.setSP(player.sp + tableData.p1)
    }
  }

  /** The hero that the summon button brings. */
  checkGameStartBuildTower(defaultHeroId: number): number {
    return this.ofRule(Rule.summonedHero).at(-1)?.tableData.p1 ?? defaultHeroId
  }

  destroy(): void {
    this.m_sceneBuffVector.length = 0
    this.shownIds.clear()
    this.m_typeCacheMap.clear()
  }

  private ofRule(rule: number): VOSceneBuffItem[] {
    return this.m_sceneBuffVector.filter(item => item.tableData.type === rule)
  }
}
