import { BattleMixTableDataUtils } from '@/modules/utils/towers'
import { CAMPS, Camp, TowerState } from '../kinds'
import { Units } from '../Units'
import type { VOTower } from '../vos/VOTower'
import type { BOTower } from './BOTower'
import { squaresAround } from './grid'

const NONE: readonly BOTower[] = []

/**
 * Which towers stand where, in both camps. Lists are in the order in which the towers were built, which seeded draws
 * rely on, and don't change once they are handed out.
 */
export class Board {
  private readonly all = new Units<BOTower>()
  private readonly byCamp = new Map<number, Units<BOTower>>(CAMPS.map(camp => [camp, new Units()]))

  protected add(tower: BOTower): void {
    const { gid, campId } = tower.voRole
    this.all.add(gid, tower)
    this.byCamp.get(campId)?.add(gid, tower)
  }

  protected remove({ gid, campId }: VOTower): void {
    this.all.remove(gid)
    this.byCamp.get(campId)?.remove(gid)
  }

  getTowerDic(): Pick<Units<BOTower>, 'list' | 'get' | 'size'> {
    return this.all
  }

  getTowerByGid(gid: number): BOTower | undefined {
    return this.all.get(gid)
  }

  getTowerByPositionAndCamp(camp: number, square: number): BOTower | undefined {
    const towers = this.getTowerArrayByCamp(camp)
    for (let i = 0; i < towers.length; i++)
      if (towers[i].voRole.m_voTowerPosition.index === square) return towers[i]
    return undefined
  }

  getVOTowerByPositionAndCamp(camp: number, square: number): VOTower | undefined {
    return this.getTowerByPositionAndCamp(camp, square)?.voRole
  }

  getVOTowerByPosition(square: number): VOTower | undefined {
    return this.getVOTowerByPositionAndCamp(Camp.own, square)
  }

  getTowerArrayByCamp(camp: number): readonly BOTower[] {
    return this.byCamp.get(camp)?.list ?? NONE
  }

  getTowerArrayByCampNoLock(camp: number): BOTower[] {
    return this.getTowerArrayByCamp(camp).filter(tower => tower.stateType !== TowerState.locked)
  }

  getTowerArrayByCampNoMaxLv(camp: number): BOTower[] {
    return this.getTowerArrayByCamp(camp).filter(tower => !isAtHighestLevel(tower.voRole))
  }

  getTowerArrayByIDAndCamp(camp: number, heroId: number): BOTower[] {
    return this.getTowerArrayByCamp(camp).filter(tower => tower.voRole.heroID === heroId)
  }

  getTowerIsOnBattleByIDAndCamp(camp: number, heroId: number): boolean {
    return this.getTowerArrayByCamp(camp).some(tower => tower.voRole.heroID === heroId)
  }

  getTowersIsHasAura(tower: VOTower): boolean {
    return tower.skillRows().some(skill => skill.aurasInitSkillStart.length)
  }

  getTowersHasAura(camp: number): BOTower[] {
    return this.getTowerArrayByCamp(camp).filter(tower => this.getTowersIsHasAura(tower.voRole))
  }

  /** The towers in one of the shapes of `AuraType` around a tower, in the shape's order. */
  getTowersByAuraType(auraType: number, tower: VOTower, includeSelf?: boolean): BOTower[]
  getTowersByAuraType(auraType: number, tower?: VOTower, includeSelf?: boolean): BOTower[] | undefined
  getTowersByAuraType(auraType: number, tower?: VOTower, includeSelf = false): BOTower[] | undefined {
    if (!tower) return undefined
    const own = tower.m_voTowerPosition.index
    const found: BOTower[] = []
    for (const square of squaresAround(auraType, own)) {
      const neighbour =
        (includeSelf || square !== own) && this.getTowerByPositionAndCamp(tower.campId, square)
      if (neighbour) found.push(neighbour)
    }
    return found
  }
}

export const isAtHighestLevel = (tower: VOTower): boolean =>
  tower.mixData.level >= BattleMixTableDataUtils.getMaxLevelByID(tower.heroID)
