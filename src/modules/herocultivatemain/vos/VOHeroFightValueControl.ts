import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { VORuneStoneControl } from '@/modules/game_rune_stone/vos/VORuneStoneControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { ownFightValue } from '../growth'
import type { Team } from '../heroHooks'
import { RELIC_LEVEL_VALUE } from '../itemheroequip/equipRules'
import { VoItemHeroEquipControl } from '../itemheroequip/vos/VoItemHeroEquipControl'
import { VOItemLegendGemData } from '../legendstone/vos/VOItemLegendGemData'
import { equippedSkills } from './VOSuperSkillData'

/** Who stands in each slot of an array; nothing for an empty one. */
export function slotsOf(arrayID: number): (VOItemHero | undefined)[] {
  const bag = VOItemControl.getInstance()
  const entries = bag.getHerosOnTheBattlefieldOfBtnIndex(arrayID - 1)?.m_vecT_Role_BattleArrayIndexData
  return Array.from({ length: TEAM_SIZE }, (_, at) => {
    const entry = entries?.find(({ m_heroIndex }) => m_heroIndex === at + 1)
    const item = entry && bag.getItemByUUID(entry.m_heroUUID)
    return item instanceof VOItemHero ? item : undefined
  })
}

/** The team of one of the bag's arrays. */
export function teamOf(arrayID: number, fightType = 0): Team {
  const bag = VOItemControl.getInstance()
  const uuid = bag.voHeroBattleArrayIDData.m_vecT_Role_LegendGemIndexData[arrayID]?.[0]
  const heroes = slotsOf(arrayID).flatMap(hero => hero ?? [])
  return { heroes, arrayID, fightType, gem: uuid && bag.getItemByUUID(uuid) }
}

const equipmentValue = (hero: VOItemHero): number =>
  VoItemHeroEquipControl.getInstance().getHeroEquipFightValueByHero(hero) +
  RELIC_LEVEL_VALUE * hero.m_equipmentTotalLev

export class VOHeroFightValueControl {
  static readonly getInstance = single(() => new VOHeroFightValueControl())

  /** With all that it wears. */
  getSingleHeroAllFightValue(hero: VOItemHero): number {
    const skillLevels = equippedSkills(hero).map(({ m_skillLevTab }) => m_skillLevTab.skillLevel)
    return ownFightValue(hero.levelData, skillLevels) + (hero.isMe ? equipmentValue(hero) : 0)
  }

  /** Gem and runes help nobody while there is no hero. */
  getTeamFightValue(team: Team): { heroes: number; gem: number; runes: number; total: number } {
    const hasHeroes = team.heroes.length > 0
    const heroes = sumOf(team.heroes, hero => this.getSingleHeroAllFightValue(hero))
    const gem = hasHeroes && team.gem ? new VOItemLegendGemData(team.gem).baseFightValue : 0
    const runes =
      hasHeroes && team.arrayID
        ? VORuneStoneControl.getInstance().caculateBattleArrayRuneFightValue(team.arrayID)
        : 0
    return { heroes, gem, runes, total: heroes + gem + runes }
  }
}
