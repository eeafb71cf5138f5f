import { GemRight } from '@/modules/herocultivatemain/legendstone/gemRights'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { ItemLegendGemTableData } from '@/staticdata/gems'
import { BattleArrayTableData } from '@/staticdata/towers'
import type { Int64 } from '@/utils/Int64'
import { COMPOSE_NEED, DUSTS, legendGems, PLAIN_STARS, STAR_STONES } from '../../content/legendGems'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { change, countOf, give, stackOf, take } from '../bag'
import type { Feature } from '../features'
import { gemData, gemPrize, gemsOf, type HeldGem, heldGem, wearGem, wornGem } from '../legendGems'
import { tellLineUps } from '../lineUpRecords'
import { lineUps } from '../lineUps'
import type { Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { int64Of, mapOfOne } from '../wire'

/** Residents with so many trophies wear a gem. */
const RESIDENTS_FROM = 1500

/** Pays the cost of one of the gem's rows; the last row has none. Gives the error code. */
function improve(
  role: Role,
  uuid: Int64,
  row: 'levelRow' | 'starRow',
  raise: (gem: HeldGem) => void,
): number {
  const gem = heldGem(role, stackOf(role, uuid))
  if (!gem) return Refusal.invalid
  if (!gem[row].cost.length) return Refusal.limit
  if (!take(role, gem[row].cost)) return Refusal.lacking
  raise(gem)
  change(role, [gem.stack])
  return 0
}

function wear(role: Role, arrayId: number, gemId: number): number {
  const isArray = rowsOf(BattleArrayTableData).some(({ arrayID }) => arrayID === arrayId)
  if (!isArray || !wearGem(role, arrayId, gemId)) return Refusal.invalid
  tellLineUps(role)
  return 0
}

const messages = answering(roleMessages, {
  __cs__p_role_itemlegendgemlevelup: (context, { role }) => ({
    context,
    errCode: improve(role, context.gemUUID, 'levelRow', ({ stack }) => stack.level++),
  }),

  __cs__p_role_itemlegendgemstarup: (context, { role }) => ({
    context,
    errCode: improve(role, context.gemUUID, 'starRow', ({ stack, starRow }) => {
      gemData(role).stars[stack.id] = starRow.star + 1
    }),
  }),

  __cs__p_role_itemlegendgemcompose(context, { role }) {
    const row = rowOf(ItemLegendGemTableData, context.gemID)
    if (!row || countOf(role, row.id)) return { context, errCode: Refusal.invalid }
    if (!take(role, [item(row.fragmentId, row.composeNeed)])) return { context, errCode: Refusal.lacking }
    const rewards = [item(row.id)]
    give(role, rewards)
    return { context, errCode: 0, rewards }
  },

  __cs__p_role_battlelegendgemup(context, { role }) {
    const gem = stackOf(role, context.gemUUID)
    return { context, errCode: gem ? wear(role, context.arrayID, gem.id) : Refusal.invalid }
  },

  __cs__p_role_battlelegendgemdown: (context, { role }) => ({
    context,
    errCode: wear(role, context.arrayID, 0),
  }),
})

export const feature: Feature = {
  messages,
  itemRecord: (role, stack) => ({ itemStar: heldGem(role, stack)?.starRow.star }),
  lineUp(role, arrayId) {
    const gem = wornGem(role, arrayId)
    return gem ? { gemIndexData: mapOfOne({ gemUUID: int64Of(gem.stack.uuid) }) } : {}
  },
  heroAttributes: (role, _, arrayId) => [
    ...gemsOf(role).flatMap(({ levelRow, starRow }) => [...levelRow.attr, starRow.hurtValue]),
    ...(wornGem(role, arrayId)?.starRow.allAttr ?? []),
  ],
  fightValue(role, _, arrayId) {
    const gem = wornGem(role, arrayId)
    return gem ? gem.levelRow.fightValueAll + gem.starRow.fightValueAll : 0
  },
  battleGear: (role, _, arrayId) => ({ pveFunctions: wornGem(role, arrayId)?.starRow.activeSkills }),
  veteran(role) {
    const [rose, jade, tide, ember] = legendGems
    gemData(role).stars[rose.id] = PLAIN_STARS
    give(role, [
      item(rose.fragmentId, 15),
      ...[rose, tide, ember].map(({ id }) => item(id)),
      ...[jade, tide].map(({ fragmentId }) => item(fragmentId, 2 * COMPOSE_NEED)),
      item(DUSTS[0], 30),
      ...STAR_STONES.map(id => item(id, 10)),
    ])
  },
  resident(role, dice) {
    if (attribute(role, Attr.ROLE_ATTR_SCORE) < RESIDENTS_FROM) return
    const { id } = dice.anyOf(legendGems.filter(({ worn }) => worn))
    gemData(role).stars[id] = dice.between(1, 5)
    give(role, [item(id)])
    wearGem(role, lineUps(role).chosen, id)
  },
  monthCardBonus(role, dropID) {
    const right =
      dropID === settings.privilege_month_card_prizeid.value ? GemRight.monthCard : GemRight.luxuryCard
    return attribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD) ? gemPrize(role, right) : []
  },
}
