import { TypeMatching } from '@/consts/TypeMatching'
import { slotsOf } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { heroAt } from '@/modules/playassemble/kit/showTeam'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { BattleArrayGroupByFightTypeTableData } from '@/staticdata/towers'
import { type FightingHero, matchHooks } from '../matchHooks'
import { matchKind } from '../matchKinds'

export interface Search {
  readonly showType: number
  readonly banPick: number
  readonly arrayGroup: number
}

/** Modes in which nobody plays heroes of their own. */
const LENDING: readonly number[] = [TypeMatching.MATCH_TYPE_RANDOM_ARENA, TypeMatching.MATCH_TYPE_COPY_ARENA]

export const heroesOf = (fighting: readonly FightingHero[]): VOItemHero[] =>
  fighting.flatMap(hero => VOItemFactory.createHero(hero.heroID, hero.heroLevel, hero.heroSkinGroupID) ?? [])

/** With whom the player searches: of several teams with the first, and before a ban-pick with nobody yet. */
export function ownTeam({ showType, banPick, arrayGroup }: Search): VOItemHero[] {
  if (banPick) return []
  if (arrayGroup) return slotsOf(firstArrayOf(matchKind(showType).fightType)).flatMap(hero => hero ?? [])
  const ofMode = matchHooks.heroes[showType]?.()
  if (!ofMode) return VOItemControl.getInstance().getDefaultHeros()
  return LENDING.includes(showType) ? heroesOf(ofMode) : ofMode.flatMap(hero => heroAt(hero) ?? [])
}

function firstArrayOf(fightType: number): number {
  const group = BattleArrayGroupByFightTypeTableData.getData(fightType)?.battleArrayGroupID ?? 0
  return BattleArrayTableDataUtils.getBattleArrayListByGroup(group)[0]?.arrayID ?? 0
}
