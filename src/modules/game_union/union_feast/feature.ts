/*
 * Ties the feast to the rest of the guild: it adds the tab and routes the server's replies to the
 * store. Data flows one way, from reply to store to the events that the screens hear. Creating and
 * joining end in the same handler, since both replies carry a table or a refusal.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { type PTCL_S_Sociaty_Dinner_Table_Join, RecieveSociaty } from '@/modules/protocol/sociaty'
import { guildHooks } from '../guildHooks'
import { UnionTabControl } from '../UnionTabControl'
import { FeastRefusal } from './feastRules'
import { VoUnionFeastControl } from './vos/VoUnionFeastControl'

/**
 * The page's module is imported dynamically, so it isn't part of what loads with this one.
 */
const openPage = panelOnDemand(() => import('./UnionFeastMainControl'), 'UnionFeastMainControl')

/**
 * Maps refusal codes to the words for the player; the replies that seat or unseat somebody share
 * it.
 */
const REFUSALS = {
  [FeastRefusal.cannotOpen]: 'union_feast_word_errcode_13',
  [FeastRefusal.allTaken]: 'union_feast_word_errcode_15',
  [FeastRefusal.full]: 'union_feast_word_errcode_21',
  [FeastRefusal.mustStay]: 'union_feast_word_errcode_23',
  // The list may be a second late.
  [Refusal.closed]: 'union_feast_begun',
  [Refusal.limit]: 'union_feast_word_daily_reward_max_time',
} as const

export function plugIn(): void {
  const store = VoUnionFeastControl.getInstance()
  const me = MeControl.getInstance()
  UnionTabControl.getInstance().add('feast', {
    isScreen: true,
    // Asked through a function, so that a switch turned on or off later counts too;
    // `SWITCHES_CHANGE` is named below for that reason.
    wanted: () => me.gmOnOffMap.getObj(Enum_ONOFF_ID.ONOFF_ID_FUNC_SOCIATY_DINNER),
    open: openPage,
    changes: [[me, 'SWITCHES_CHANGE']],
  })
  guildHooks.pageShown.push(() => openPage.whenIdle())

  function seated(reply: PTCL_S_Sociaty_Dinner_Table_Join): void {
    if (isRefused(reply, REFUSALS)) {
      // Needed after a change of tables: the old seat was given up before the new one was refused.
      // The store forgets the old table before it sends the join, so a second refusal can't start
      // a loop.
      store.returnToSeat()
      store.requestSociatyDinnerTableList()
    } else {
      // The table must be in the store before the event goes out, so that whoever hears it finds
      // the new seat.
      store.sitAt(reply.table)
      store.event('FEAST_SEATED')
    }
  }

  RecieveSociaty.handle({
    __sc__p_sociaty_dinner_syncdata: confirmed(({ data }) => store.receiveSociatyDinnerSyncData(data)),
    __sc__p_sociaty_dinner_table_list: confirmed(({ tables }) => store.receiveSociatyDinnerTableList(tables)),
    __sc__p_sociaty_dinner_setbegintime: confirmed(() => store.event('FEAST_TIME_SET'), {
      [Refusal.closed]: 'union_feast_time_late',
    }),
    __sc__p_sociaty_dinner_table_create: seated,
    __sc__p_sociaty_dinner_table_join: seated,
    // A refused leave keeps the table as it is. A confirmed one clears it, and sends the join if
    // another table was waiting.
    __sc__p_sociaty_dinner_table_leave(reply) {
      if (isRefused(reply, REFUSALS)) store.event('FEAST_MUST_STAY')
      else store.receiveSociatyDinnerTableLeave()
    },
  })
}
