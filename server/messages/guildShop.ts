import { GuildRefusal } from '@/modules/game_union/guildKinds'
import { type Drop, HeroQuality } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { SociatyShopBoxTableData } from '@/staticdata/guild'
import { ItemChooseBoxTableData, ItemTableData } from '@/staticdata/items'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import type { Feature } from '../features'
import { ownableHeroes } from '../fighters'
import { type Guild, guildOf, keptByGuild, membersOf } from '../guilds/guilds'
import { addFirst } from '../history'
import { isOfGrade } from '../legends'
import { mailOwed } from '../owed'
import { cardOf } from '../people'
import { isResident, type Role } from '../roles'
import { rowOf } from '../tables'

const LUCK = Attr.ROLE_ATTR_SOCIATYSHOPLUCK
const MOST_LUCK = settings.sociaty_shop_max_Luck.value
const LUCK_IS_FULL = 7
const MOST_LOGS = 20

const isLegend = (id: number): boolean => rowOf(ItemTableData, id)?.quality === HeroQuality.legend

/** One of those that pass by on the role's strip; any, while there are none. */
function anyLegend(role: Role): Drop {
  const legends = ownableHeroes().filter(({ id }) => isLegend(id))
  const shown = legends.filter(({ id }) => isOfGrade(role, id))
  return item(dice.anyOf(shown.length ? shown : legends).id)
}

const winOf = (role: Role, prize: Drop) => ({ nickName: role.name, sex: cardOf(role).sex, prizes: [prize] })

/** The legends that members have won, the latest first. */
const wins = keptByGuild('shopWins', guild =>
  membersOf(guild)
    .filter(isResident)
    .slice(0, 3)
    .map(role => winOf(role, anyLegend(role))),
)

function pay(guild: Guild, role: Role, prize: Drop, luck: number) {
  setAttribute(role, LUCK, luck)
  give(role, [prize])
  if (isLegend(prize.dropID)) addFirst(wins(guild), winOf(role, prize), MOST_LOGS)
  return { ...DONE, prize: [prize] }
}

const messages = answering(sociaty, {
  __cs__p_sociaty_rolegetshopopenboxlog(_, { role }) {
    const guild = guildOf(role)
    return guild ? { ...DONE, logs: wins(guild) } : { errorcode: GuildRefusal.noGuild }
  },

  __cs__p_role_sociatyshop_openbox({ boxID, num }, { role }) {
    const guild = guildOf(role)
    const box = rowOf(SociatyShopBoxTableData, boxID)
    if (!guild || !box || num !== 1) return INVALID
    if (attribute(role, LUCK) >= MOST_LUCK) return { errorcode: LUCK_IS_FULL }
    if (!take(role, box.cost)) return { errorcode: Refusal.lacking }
    const chances = rowOf(ItemChooseBoxTableData, boxID)!.boxInfo.map(each => ({
      ...each,
      weight: each.dropWeight,
    }))
    const { dropID, dropNum } = dice.byWeight(chances)
    did(role, 'openedChest', { item: boxID })
    did(role, 'bought', { exchange: 0 })
    return pay(guild, role, item(dropID, dropNum), attribute(role, LUCK) + box.luckyValue)
  },

  __cs__p_role_sociatyshop_receiveluckyprize(_, { role }) {
    const guild = guildOf(role)
    if (!guild || attribute(role, LUCK) < MOST_LUCK) return { errorcode: Refusal.notReached }
    // What the last box brought beyond full luck counts for the next legend.
    return pay(guild, role, anyLegend(role), attribute(role, LUCK) - MOST_LUCK)
  },
})

export const feature: Feature = {
  messages,
  sharedReplies: [{ message: sociaty.Sociaty_RoleGetShopOpenBoxLog }],
  /** A legend that waits for them would wait until they have a guild again. */
  leavesGuild(role) {
    if (attribute(role, LUCK) < MOST_LUCK) return
    setAttribute(role, LUCK, attribute(role, LUCK) - MOST_LUCK)
    mailOwed(role, 'union_shop', [anyLegend(role)])
  },
}
