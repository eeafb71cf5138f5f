import { fits } from '@/modules/battle/base/utils/fits'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { listBy } from '@/modules/utils/shapes'
import { ItemEquipSuitAttrTableData } from '@/staticdata/equipment'
import { CSVStrengthLimitTableData } from '@/staticdata/skills'
import { attackShare, type HeroAttribute } from '../growth'
import { besideInBattle } from '../vos/heroLists'
import { reaches } from './equipRules'

const rowsOfSuit = listBy(ItemEquipSuitAttrTableData, 'suitId')

/** All that a suit can do, with what each effect takes. `info` is a word's key. */
export const effectsOfSuit = (suitId: number) =>
  rowsOfSuit(suitId).flatMap(({ effectNum: pieces, pveFuncVec, pveFuncVecInfo, pveFuncVecLevelInfo }) =>
    pveFuncVec.map(({ id }, at) => ({
      id,
      info: pveFuncVecInfo[at],
      needs: { pieces, resonance: pveFuncVecLevelInfo[at] ?? 0 },
    })),
  )

/** What a hero's pieces and its own suits do in a battle, besides their attributes. */
function effectsOn(hero: VOItemHero): number[] {
  const ofSuits = (hero.m_equipSuitIDVec ?? []).flatMap(suit => {
    const pieces = hero.getContainEquipSuitID(suit)?.length ?? 0
    const state = { pieces, resonance: hero.getEquipSuitResonanceLevel(suit.id) }
    return effectsOfSuit(suit.id).flatMap(({ id, needs }) => (reaches(state, needs) ? id : []))
  })
  return [...hero.wornPieces().flatMap(piece => piece.levelData?.pveFunctions ?? []), ...ofSuits]
}

/** What these effects add to a hero's attack. Those of its whole team reach it, and each counts once. */
export const attackByEffects = (hero: VOItemHero): HeroAttribute[] =>
  [...new Set([hero, ...besideInBattle(hero)].flatMap(effectsOn))].flatMap(id => {
    const row = CSVStrengthLimitTableData.getData(id)
    const reachesIt = row && fits(row.heroLimit, hero.id) && fits(row.jobLimit, hero.heroData?.heroJob)
    return reachesIt ? attackShare(row.attr) : []
  })
