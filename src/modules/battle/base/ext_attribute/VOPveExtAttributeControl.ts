import type { PTCL_T_Scene_ExtAttribute } from '@/modules/protocol/fight'
import type { StructSkillParam } from '@/staticdata/cells'
import { single } from '@/utils/single'
import { ANY, fits } from '../utils/fits'
import type { VOTower } from '../vos/VOTower'
import { fromScene, toScene } from './sceneEntries'
import { VOExtAttributeItem } from './VOExtAttributeItem'

/** The features that add their entries whenever a battle is set up. Skill effects use other numbers. */
export const ExtSource = { activity: 1, awakening: 2, rune: 3, skin: 7 } as const
const FROM_SETUP: readonly number[] = Object.values(ExtSource)

/** The extra attributes of a battle. Towers share the entries; only this control puts them back. */
export class VOPveExtAttributeControl {
  static readonly getInstance = single(() => new VOPveExtAttributeControl())

  private items: VOExtAttributeItem[] = []

  /** For towers built from now on. The caller fills in whose effect it was. */
  addExtAttribute(
    sourceModule: number,
    attribute: Readonly<StructSkillParam>,
    targetID = ANY,
    homeaway = ANY,
    rate = 1,
  ): VOExtAttributeItem {
    const item = VOExtAttributeItem.pool.getObj()
    item.sourceModule = sourceModule
    item.arrtibuteStruct = attribute
    item.targetID = targetID
    item.homeaway = homeaway
    item.rate = rate
    this.items.push(item)
    return item
  }

  /** The absolute parts of a feature's entries, summed. -1 asks for any; an entry for everybody always counts. */
  getTotalBySource(
    sourceModule: number,
    sourceHomeaway: number,
    homeaway: number,
    targetID = ANY,
    attributeType = ANY,
    sourceHeroID = ANY,
  ): number {
    let total = 0
    for (const item of this.items) {
      const isFrom =
        item.sourceModule === sourceModule &&
        meet(sourceHomeaway, item.sourceHomeaway) &&
        fits(sourceHeroID, item.sourceHeroID)
      const isFor = meet(homeaway, item.homeaway) && meet(targetID, item.targetID)
      if (isFrom && isFor && fits(attributeType, item.arrtibuteStruct.paramAttribute))
        total += item.arrtibuteStruct.paramAbs || 0
    }
    return total
  }

  /** For a tower that stands already, if the entry is for it. */
  towerAddExtAttribute(tower: VOTower, item: VOExtAttributeItem): void {
    const isFor = fits(item.homeaway, tower.homeaway) && fits(item.targetID, tower.heroID)
    if (isFor && !tower.extData.includes(item)) tower.extData.push(item)
  }

  setExtAttribute(tower: VOTower): void {
    for (const item of this.items) this.towerAddExtAttribute(tower, item)
  }

  /** What has grown during the battle; the rest comes again with its set-up. */
  getReconnectExtData(): PTCL_T_Scene_ExtAttribute[] {
    return this.items.filter(item => !FROM_SETUP.includes(item.sourceModule)).map(toScene)
  }

  /** In place of what has grown so far. Towers that stand get it through `setExtAttribute`. */
  setReconnectExtData(entries: readonly PTCL_T_Scene_ExtAttribute[]): void {
    this.items = [
      ...this.items.filter(item => FROM_SETUP.includes(item.sourceModule)),
      ...entries.map(fromScene),
    ]
  }

  destroy(): void {
    for (const item of this.items) VOExtAttributeItem.pool.putObj(item)
    this.items = []
  }
}

const meet = (a: number, b: number): boolean => a === ANY || fits(b, a)
