/*
 * Handles server replies about the role and about fights: some update MeControl, the others end in
 * a hint or a display of rewards. An error code of 0 means success throughout. Other codes are
 * looked up in the tables and lists at the top, and what happens to a code without an entry
 * differs from reply to reply.
 */
import { isOverseas } from '@/globals/PageGlobals'
import { WAR_WORDS } from '@/modules/game_union/union_battle/warKinds'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { isRefused } from '@/modules/panels/replies'
import type { Handlers } from '@/modules/protocol/data/messages'
import type { match } from '@/modules/protocol/match'
import { Refusal } from '@/modules/protocol/Refusal'
import type { role } from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { LogUtils } from '@/utils/LogUtils'
import { reportRisenScore } from './hostReports'
import { MeControl } from './MeControl'

// What the player is told of the role's general replies. The screens that asked add handlers of their own, to close
// or to redraw themselves.

type Words = Readonly<Record<number, string>>

const RENAME_REFUSALS: Words = { 1: 'roleinfo_rename_same', 2: 'roleinfo_rename_fail' }
/**
 * WAR_WORDS is spread last, so an entry of its own for 3 or 4 would replace the one above it.
 */
const FIGHT_REFUSALS: Words = {
  3: 'match_fight_not_over',
  4: 'match_fight_fail',
  ...WAR_WORDS,
}
const FIGHT_FAILED = 4
const FIGHT_CANCELLED = -99
const TOO_FEW_HEROES = -2307
const FIRST_WIN_HINTS: Words = {
  [ItemId.gold]: 'common_prompt_gold_add',
  [ItemId.diamond]: 'common_prompt_diamond_add',
}

/** The refusals of gift codes that have a word; those of the host's own gifts, and the one for all others. */
const GIFT_CODES = [-6, -5, -4, -3, -2, -1, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 14]
const HOST_GIFT_CODES = [...GIFT_CODES, 28001003, 28001005, 28001006, 28001007, 28001008, 28006040]
const HOST_GIFT_FAILED = 28006041

export const roleReplies: Handlers<typeof role> = {
  __sc__p_role_synroleattrvalue({ index, value }) {
    const me = MeControl.getInstance()
    // Read before the update overwrites it. Only a rise is reported: 500 to 520 is, while 500 to
    // 480, or a change of another attribute that leaves the score alone, is not.
    const before = me.voRole.score
    me.updateRoleAttrValue(index, value)
    if (me.voRole.score > before) reportRisenScore()
  },

  __sc__p_role_syninformationdata({ information }) {
    MeControl.getInstance().voRole.information = information
    MeControl.getInstance().event('INFORMATION_CHANGE')
  },

  __sc__p_role_modifyrolename({ errorcode }) {
    if (!errorcode) return
    hint(
      RENAME_REFUSALS[errorcode] ?? (isOverseas() ? 'hint_text_4' : `role_modifyrolename error=${errorcode}`),
    )
  },

  __sc__p_role_getcdkreward({ errorcode, prize }) {
    // A code outside the list, such as 12, shows nothing here.
    if (!errorcode) showRewards(prize)
    else if (GIFT_CODES.includes(errorcode)) hint(`GiftChange_code_${errorcode}`)
  },

  __sc__p_role_douyingiftreceive({ errCode, prize, context }) {
    // The game asked by itself, and the gift comes by mail.
    if (context.useMail) return
    // Here an unlisted code still gets a word: 5000 becomes GiftChange_code_28006041.
    if (!errCode) showRewards(prize)
    else hint(`GiftChange_code_${HOST_GIFT_CODES.includes(errCode) ? errCode : HOST_GIFT_FAILED}`)
  },

  __sc__p_role_receivedayfirstfightwin({ errorcode, prize }) {
    if (errorcode || !prize.length) return
    // The hint's item and count come from the configured drop; of the prize in the reply it only
    // matters that it isn't empty. An item other than gold or diamond gives no hint.
    const drop = setting('dayfirst_fightwin_prize')
    const item = VODropItemControl.getInstance().getFirstOneVOItemBaseListByDropId(drop)
    if (item && FIRST_WIN_HINTS[item.id]) hint(FIRST_WIN_HINTS[item.id], item.count)
  },
}

export const fightReplies: Handlers<typeof match> = {
  __sc__p_match_fight({ errorcode }) {
    if (!errorcode || errorcode === FIGHT_CANCELLED) return
    // Codes from invalid to busy, both included, are left to isRefused and end here, before the
    // fight's own words are looked up.
    if (errorcode >= Refusal.invalid && errorcode <= Refusal.busy) return void isRefused({ errorcode })
    const told = `match_fight error=${errorcode}`
    const other = errorcode === TOO_FEW_HEROES ? 'union_forever_war_match_team_heros_not_enough' : told
    // A word for the code comes first. Without one, overseas players get a general hint, and
    // others the text for too few heroes or the bare code.
    hint(FIGHT_REFUSALS[errorcode] ?? (isOverseas() ? 'hint_text_6' : other))
    if (errorcode === FIGHT_FAILED) LogUtils.error(told)
  },
}
