import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { hud } from '../seams/hud'
import { ANY } from '../utils/fits'
import type { VOTower } from '../vos/VOTower'
import { allUnits, battle } from './families'

// Attributes that heroes gather for many pieces at once.

/** Rivals gather for themselves, partners for both. */
const sideServedBy = (tower: VOTower): number => (battle().isCooperationMod() ? ANY : tower.homeaway)

export const gathered = (source: number, side: number, targetId = ANY, heroId = ANY): number =>
  VOPveExtAttributeControl.getInstance().getTotalBySource(source, side, ANY, targetId, ANY, heroId)

/** Books it under the source as the tower's doing, for the pieces that stand and those to come. */
export function gather(
  source: number,
  tower: VOTower,
  attribute: CSVSkillEffectTableData['structTower'],
  targetId = ANY,
): void {
  const attributes = VOPveExtAttributeControl.getInstance()
  const item = attributes.addExtAttribute(source, attribute, targetId, sideServedBy(tower))
  item.sourceHomeaway = tower.homeaway
  item.sourceHeroID = tower.heroID
  for (const piece of allUnits()) {
    attributes.towerAddExtAttribute(piece.voRole, item)
    piece.resetSkillCD()
  }
  hud.updataSuperExtAttribute()
}
