import {
  CHAOS_STONE,
  RELIC_LEVEL_VALUE,
  stonesFor,
} from '@/modules/herocultivatemain/itemheroequip/equipRules'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { ItemHeroAttrLevelUpExchangeTableData } from '@/staticdata/equipment'
import { sumOf } from '@/utils/sumOf'
import { RELIC_LEVELS, RELIC_SHARD, relics } from '../../content/equipment'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { change, countOf, give, type Stack, stackOf, take } from '../bag'
import type { Feature } from '../features'
import { relicAttributes, relicGear, relicRow, totalOf, totals } from '../relics'
import type { Role } from '../roles'
import { rowOf } from '../tables'
import { mapOf, mapOfOne } from '../wire'

function levelUp(role: Role, hero: Stack | undefined, itemID: number, level: number, useStones: boolean) {
  const row = hero && relicRow(hero.id, totalOf(role, hero.id))
  if (!row || row.itemID !== itemID || row.itemLevel !== level) return Refusal.invalid
  if (!row.cost.length) return Refusal.limit
  if (attribute(role, Attr.ROLE_ATTR_MAX_SCORE) < settings.itemhero_attrlevelup_score.value)
    return Refusal.locked
  if (hero.level < row.UpgradeDemand[0].itemLevel) return Refusal.notReached
  const [{ dropID, dropNum }] = row.cost
  const { num } = rowOf(ItemHeroAttrLevelUpExchangeTableData, dropID)!
  const stones = useStones ? stonesFor(dropNum - countOf(role, dropID), num) : 0
  const ownPart = dropNum - stones * num
  if (!take(role, [item(dropID, Math.max(0, ownPart)), item(CHAOS_STONE, stones)])) return Refusal.lacking
  // The last stone may stand for more shards than are missing: the rest is the player's.
  if (ownPart < 0) give(role, [item(dropID, -ownPart)])
  totals(role)[hero.id] = row.totalItemLevel + 1
  change(role, [hero])
  return 0
}

const messages = answering(roleMessages, {
  __cs__p_role_heroitemattrlevelup: ({ heroID, itemID, level, isUseExtra }, { role }) => ({
    error: levelUp(role, stackOf(role, heroID), itemID, level, isUseExtra),
    itemID,
  }),
})

const itemRecord: Feature['itemRecord'] = (role, { id }) => {
  const level = totalOf(role, id)
  if (!level) return {}
  const opened = relics.find(({ heroId }) => heroId === id)!.items.slice(0, Math.ceil(level / RELIC_LEVELS))
  const itemHeroAttrLevelUpInfo = mapOf(
    opened.map((relic, slot) => [relic.id, { level: Math.min(RELIC_LEVELS, level - RELIC_LEVELS * slot) }]),
  )
  const groups = { itemHeroAttrLevelUp: mapOf([[id, { level, itemHeroAttrLevelUpInfo }]]) }
  return { itemInfoData: { itemHeroAttrLevelUpData: mapOfOne(groups) } }
}

export const feature: Feature = {
  messages,
  itemRecord,
  heroAttributes: (role, heroId) => relicAttributes(heroId, totalOf(role, heroId)),
  fightValue: (role, heroIds) => sumOf(heroIds, id => RELIC_LEVEL_VALUE * totalOf(role, id)),
  battleGear: role => relicGear(totals(role)),
  veteran: role => give(role, [item(RELIC_SHARD, 20), item(CHAOS_STONE, 200)]),
}
