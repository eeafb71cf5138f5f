import { FightType } from '@/modules/battle/base/fightTypes'
import { Refusal } from '@/modules/protocol/Refusal'
import { themebox } from '@/modules/protocol/themebox'
import { PrizeKind, VERSUS_WITH_MEDALS } from '@/modules/themebox/vos/themeRules'
import { CoopRationRoundTableData, CooprationActivityRoundTableData } from '@/staticdata/matches'
import { ThemeBoxBuyExtraTableData, ThemeBoxLevelTableData } from '@/staticdata/shop'
import { DAY_SECONDS } from '@/utils/localDay'
import { allActivities } from '../../content/allEvents'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { give, take } from '../bag'
import type { Outcome } from '../battleEnd'
import type { Feature } from '../features'
import { paid } from '../prizes'
import type { Role } from '../roles'
import { seasonBegin, seasonEnd, seasonNumber } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import {
  addMedals,
  drawMedals,
  tellThemeBox,
  themeBoxData,
  themeBoxOf,
  themeLevel,
  themeOf,
  themePrizes,
  withCard,
} from '../themeBox'
import { now } from '../time'
import { int64Of } from '../wire'

const PASS = settings.themeboxbuyvip_rechargeID.value
const BOTH_PASSES = settings.themeboxbuymax_rechargeID.value
const SUPER_PASS = settings.themeboxbuysupervip_rechargeID.value
const PASSES = [PASS, BOTH_PASSES, SUPER_PASS]

const isOpen = (role: Role, row: ThemeBoxLevelTableData): boolean =>
  themeBoxOf(role).isRecharge || seasonBegin(role) + row.prizeBeginTime <= now()

const messages = answering(themebox, {
  __cs__p_role_themeboxlevelcostup({ level }, { role }) {
    const box = themeBoxOf(role)
    const row = themeLevel(role, level)
    if (!row || level !== box.boxLevel + 1) return INVALID
    if (!isOpen(role, row)) return { errorcode: Refusal.closed }
    if (!take(role, row.upCost)) return { errorcode: Refusal.lacking }
    box.boxLevel = level
    tellThemeBox(role)
    return DONE
  },
  __cs__p_role_themeboxreceiveprize({ prizeLevel, prizeLevelType }, { role }) {
    const box = themeBoxOf(role)
    const row = themeLevel(role, prizeLevel)
    const isFree = prizeLevelType === PrizeKind.free
    if (!row || !(isFree ? row.prize : row.rechargePrize).length) return INVALID
    if (prizeLevel > box.boxLevel || !isOpen(role, row)) return { errorcode: Refusal.notReached }
    if (!isFree && !(row.prize.length ? box.isRecharge : box.isExtraRecharge))
      return { errorcode: Refusal.locked }
    const list = themePrizes(isFree ? 'isPrize' : 'isRechargePrize')(role, box, seasonNumber(role))
    return paid(role, list, prizeLevel, () => tellThemeBox(role))
  },
})

function medalsFor(role: Role, { fightType, isWon, hasFought, report }: Outcome): number {
  if (VERSUS_WITH_MEDALS.includes(fightType)) {
    if (isWon) return settings.theme_medal_battle_win.value
    return hasFought ? settings.theme_medal_battle_fail.value : 0
  }
  // Rounds that were held count, also for whoever then gives up.
  const round = report?.fightRoleInfo.getObj(int64Of(role.id))?.round ?? 0
  return roundRowOf(fightType, round)?.dropThemeMedal ?? 0
}

function roundRowOf(fightType: number, round: number): { dropThemeMedal: number } | undefined {
  if (fightType === FightType.cooperation) return rowOf(CoopRationRoundTableData, round)
  if (fightType !== FightType.cooperationActivity) return undefined
  // The event itself may have ended during the battle.
  const event = allActivities.find(({ kind }) => kind === 'COOPERATION')
  return rowsOf(CooprationActivityRoundTableData).findLast(
    row => row.activityid === event?.id && row.num <= round,
  )
}

const hasSuperLevels = (role: Role): boolean =>
  rowsOf(ThemeBoxLevelTableData).some(row => row.boxID === themeOf(role) && !row.prize.length)

function grantPass(role: Role, product: number): void {
  const box = themeBoxOf(role)
  const isLate = seasonEnd(role) - now() < settings.theme_box_vip_left_time.value * DAY_SECONDS
  box.isRecharge = true
  box.isExtraRecharge ||= product !== PASS
  if (isLate) give(role, rowOf(ThemeBoxBuyExtraTableData, themeOf(role))!.prize)
  tellThemeBox(role)
}

export const feature: Feature = {
  messages,
  roleData: role => ({ themebox: themeBoxData(role) }),
  deed(role, deed) {
    if (deed.name === 'gainedMedals') addMedals(role, deed.count)
    if (deed.name === 'recharged' && PASSES.includes(deed.recharge)) grantPass(role, deed.recharge)
  },
  // Medals are no prize of the bag: the end screen reads them from the box's record.
  battlePrizes(role, outcome) {
    const leadsOn = themeLevel(role, themeBoxOf(role).boxLevel + 1)
    const medals = leadsOn ? withCard(role, drawMedals(role, medalsFor(role, outcome))) : 0
    themeBoxOf(role).lastMedals = medals
    addMedals(role, medals)
    return []
  },
  veteran: role => void Object.assign(themeBoxOf(role), { boxLevel: 6, boxExp: 12 }),
  newSeason: tellThemeBox,
  refusesRecharge(role, { id }, count, ordered) {
    const { isRecharge, isExtraRecharge } = themeBoxOf(role)
    if (!PASSES.includes(id)) return false
    // Nobody has asked for this season's.
    if (ordered < seasonBegin(role)) return true
    if (id !== PASS && !hasSuperLevels(role)) return true
    return count > 1 || isExtraRecharge || isRecharge !== (id === SUPER_PASS)
  },
}
