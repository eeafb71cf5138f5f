import { SceneBuffDetailTableData, SceneBuffInfoTableData } from '../../src/staticdata/skills'
import { Attribute, heroId } from '../heroes'
import { attributeIcon } from '../heroGrowth'
import { fixed } from '../roster/phrases'
import { rows } from '../rows'
import { seasonBuff, seasons } from '../seasons'

const GIVES_ATTRIBUTES = 1

export const buffs = rows(
  SceneBuffDetailTableData,
  seasons.map(({ id, hero }) => ({
    id: seasonBuff(id),
    type: GIVES_ATTRIBUTES,
    heroid: heroId(hero),
    attributeVec: [fixed(30, Attribute.attackPercent)],
    isShow: true,
  })),
)

export const buffInfos = rows(
  SceneBuffInfoTableData,
  seasons.map(({ id }) => ({
    id: seasonBuff(id),
    icon: attributeIcon(Attribute.attack),
    name_word: 'hero_attribute_1' as const,
    info_word: 'season_buff_hero_info' as const,
  })),
)
