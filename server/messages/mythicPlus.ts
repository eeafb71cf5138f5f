import {
  CardPrize,
  KEY_TEAM_SIZE,
  PASS_SCORE,
  rankScore,
  runOfScore,
  Treasure,
  TreasureState,
} from '@/modules/game_mythic_plus/mythicRules'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { MysticRealmExchangeTableData, MysticRealmKeyTableData } from '@/staticdata/pve'
import { DAY_SECONDS } from '@/utils/localDay'
import { KEY_SHARD, MYTHIC_COIN } from '../../content/mythicPlus'
import { item } from '../../content/rows'
import { answering } from '../answering'
import { give, take } from '../bag'
import { did } from '../deeds'
import { roll, times } from '../drops'
import type { Feature } from '../features'
import { trophiesFor } from '../functions'
import { wornGem } from '../legendGems'
import { lineUpOf } from '../lineUps'
import { openMatchOf } from '../matches/Match'
import { giveGem, isOwnTeam } from '../modeTeams'
import {
  bestLevelOf,
  cardToday,
  dailyCardPrize,
  drawKey,
  formerBest,
  isResting,
  keyArray,
  keyIds,
  keyTeams,
  lockTeam,
  mythicDataOf,
  mythicSeason,
  newWeekAfter,
  passPrizes,
  seasonData,
  teamIn,
  tellMythic,
  treasures,
  weekData,
  weeklyCardPrize,
} from '../mythicPlus'
import { paid, paidAll } from '../prizes'
import { ofRoles, pairOfResidents, type Standing } from '../ranks'
import { isResident, type Role } from '../roles'
import { seasonBegin, seasonNumber } from '../seasons'
import { lifeCard, lifeCardPrivileges, stopStaminaClock } from '../stamina'
import { rowOf, rowsOf } from '../tables'
import { allows, counted, current } from '../tally'
import { now } from '../time'
import type { World } from '../world'

/** A treasure has three kinds of prizes: among so many, one that is new can hardly be missing. */
const ROLLS = 30
const BEST_RESIDENT = rankScore(8, 150)

const refused = (errCode: number) => ({ errCode })

/** The player has their new data before the reply. */
function done(role: Role, rewards: readonly Drop[] = []) {
  give(role, rewards)
  tellMythic(role)
  return { errCode: 0, rewards: [...rewards] }
}

function treasureOf(role: Role, type: number) {
  const { max, min } = weekData(role)
  const treasure = { [Treasure.max]: max, [Treasure.min]: min }[type]
  return treasure?.state === TreasureState.claimable ? treasure : undefined
}

/** Nobody spends a reroll on a prize that is there already. */
function anotherOf({ drop, prize, extra }: NonNullable<ReturnType<typeof treasureOf>>): Drop[] {
  const seen = [prize, extra].map(one => JSON.stringify(one))
  const rolled = Array.from({ length: ROLLS }, () => roll(drop))
  return rolled.find(one => !seen.includes(JSON.stringify(one))) ?? rolled[0]
}

const messages = answering(roleMessages, {
  __cs__p_role_mysticrealmsync: (_, { role }) => mythicDataOf(role),

  /** Whole teams are locked for the week. */
  __cs__p_role_mysticrealmuphero({ heros }, { role }) {
    const teams = keyTeams(role)
    const chosen = heros.filter(Boolean)
    const isKept = (key: number) => String(teamIn(heros, key)) === String(teamIn(teams.heroes, key))
    if (heros.length !== teams.heroes.length || !isOwnTeam(role, chosen, chosen.length))
      return refused(Refusal.invalid)
    if (!weekData(role).locked.every(isKept)) return refused(Refusal.locked)
    teams.heroes = [...heros]
    for (const key of keyIds()) if (teamIn(heros, key).every(Boolean)) lockTeam(role, key)
    return done(role)
  },

  /** No gem serves two keys. */
  __cs__p_role_mysticrealmupgem({ key, gemID }, { role }) {
    if (!keyIds().includes(key)) return refused(Refusal.invalid)
    const wearer = keyIds().find(each => each !== key && wornGem(role, keyArray(each))?.stack.id === gemID)
    if (weekData(role).locked.some(each => each === key || each === wearer)) return refused(Refusal.locked)
    if (!giveGem(role, keyArray(key), gemID)) return refused(Refusal.invalid)
    if (wearer) giveGem(role, keyArray(wearer), 0)
    return done(role)
  },

  __cs__p_role_mysticrealmunlockteam({ key }, { role }) {
    const { locked } = weekData(role)
    if (!locked.includes(key)) return refused(Refusal.invalid)
    if (!take(role, mythicSeason().unlockCost)) return refused(Refusal.lacking)
    locked.splice(locked.indexOf(key), 1)
    return done(role)
  },

  /** Key 0 asks for any other one, the own key for a lower level. */
  __cs__p_role_mysticrealmkeytrans({ key, level }, { role }) {
    const own = seasonData(role)
    const { randCost, wishCost, keyInitLevel } = mythicSeason()
    if (openMatchOf(role)) return refused(Refusal.busy)
    if (isResting(role)) return refused(Refusal.closed)
    if (key === own.key) {
      if (level < keyInitLevel || level >= own.level) return refused(Refusal.invalid)
      own.level = level
      return done(role)
    }
    if (key && !keyIds().includes(key)) return refused(Refusal.invalid)
    if (!take(role, key ? wishCost : randCost)) return refused(Refusal.lacking)
    own.key = key || drawKey(own.key)
    return done(role)
  },

  __cs__p_role_mysticrealmreceivepassprize({ type, passLevelID, isAll }, { role }) {
    const { prizes, taken } = passPrizes(role, seasonData(role))
    const asked = isAll ? prizes : prizes.filter(({ key }) => key === `${passLevelID} ${type}`)
    return paidAll(role, [{ prizes: asked, taken }], () => tellMythic(role))
  },

  __cs__p_role_mysticrealmrefreshlastweekprize({ type }, { role }) {
    const week = weekData(role)
    const treasure = treasureOf(role, type)
    if (!treasure) return refused(Refusal.invalid)
    if (week.rerolls >= (lifeCardPrivileges(role)?.mysticRealmWeeklyRefreshNum ?? 0))
      return refused(Refusal.limit)
    week.rerolls++
    treasure.extra = anotherOf(treasure)
    return done(role)
  },

  __cs__p_role_mysticrealmconfirmlastweekprize(context, { role }) {
    const treasure = treasureOf(role, context.type)
    if (!treasure || (context.isExtra && !treasure.extra.length)) return refused(Refusal.invalid)
    if (context.isExtra) treasure.prize = treasure.extra
    treasure.extra = []
    return { ...paid(role, treasures(weekData(role)), context.type, () => tellMythic(role)), context }
  },

  __cs__p_role_mysticrealmreceivelifecardprize({ type }, { role }) {
    if (!lifeCard(role).isOwned) return refused(Refusal.locked)
    const list =
      type === CardPrize.daily ? dailyCardPrize(role, cardToday(role)) : weeklyCardPrize(role, weekData(role))
    return paid(role, list, 1, () => tellMythic(role))
  },

  __cs__p_role_mysticrealmexchange({ exchangeID, exchangeNum: count }, { role }) {
    const row = rowOf(MysticRealmExchangeTableData, exchangeID)
    const { exchanged } = seasonData(role)
    if (!row || count < 1) return refused(Refusal.invalid)
    if (bestLevelOf(role) < row.condLevel) return refused(Refusal.notReached)
    const limits = { day: row.condDayNum, week: row.condWeekNum, total: row.condSeasonNum }
    if (!allows(current(exchanged[exchangeID]), count, limits)) return refused(Refusal.limit)
    if (!take(role, times(row.cost, count))) return refused(Refusal.lacking)
    exchanged[exchangeID] = counted(exchanged[exchangeID], count)
    did(role, 'bought', { exchange: 0, count })
    return done(role, times(row.prize, count))
  },
})

function switchOn(role: Role, recharge: number): void {
  const { recharge1, recharge2, vipRechargeID, allAwardItemUp } = mythicSeason()
  const track = [recharge1, recharge2].indexOf(recharge) + 1
  if (recharge === vipRechargeID) {
    stopStaminaClock(role)
    lifeCard(role).isOwned = true
    done(role)
  } else if (track) {
    const { tracks } = seasonData(role)
    tracks.push(track)
    done(role, tracks.length === 2 ? allAwardItemUp : [])
  }
}

/**
 * Residents run in pairs, and need the season's first week for their best levels. Two players whose best run is the same one
 * share a place.
 */
function pairsOf(world: World, key: number): Standing[] {
  const season = seasonNumber(world)
  const weeks = (now() - seasonBegin(world)) / (7 * DAY_SECONDS)
  const bestOf = (role: Role) => seasonData.of(role, season)?.best[key]
  const singles = ofRoles(world, role => bestOf(role)?.score ?? 0, {
    best: BEST_RESIDENT,
    seed: `mythic ${key} ${season}`,
    trophies: trophiesFor(FunctionId.mythicPlus),
  })
  return singles.flatMap(({ roles: [role], score }) => {
    if (isResident(role)) {
      const pair = pairOfResidents(singles, role)
      const { keyLevel, battleTime } = runOfScore(score)
      const level = Math.ceil(keyLevel * Math.min(1, weeks))
      if (!pair.length || !level) return []
      return { roles: pair, score: rankScore(level, 150 + (battleTime % 90)) }
    }
    const partner = score ? world.find(bestOf(role)!.partner) : undefined
    const isShared = partner && bestOf(partner)?.partner === role.id && bestOf(partner)?.score === score
    const pair = partner ? [role, partner] : [role]
    return isShared && partner.id < role.id ? [] : { roles: pair, score, teams: bestOf(role)?.teams }
  })
}

export const feature: Feature = {
  messages,
  welcome: tellMythic,
  newDay: tellMythic,
  deed(role, deed) {
    if (deed.name === 'recharged') switchOn(role, deed.recharge)
  },
  /** Nobody who has ordered the last season's tracks has asked for this one's. */
  refusesRecharge(role, { id }, _, ordered) {
    const { recharge1, recharge2 } = mythicSeason()
    return [recharge1, recharge2].includes(id) && ordered < seasonBegin(role)
  },
  standings(world, { rankType }) {
    const key = rowsOf(MysticRealmKeyTableData).find(({ ranklist }) => ranklist === rankType)
    return key && pairsOf(world, key.id)
  },
  veteran(role) {
    give(role, [item(PASS_SCORE, 250), item(MYTHIC_COIN, 200), item(KEY_SHARD, 20)])
    keyTeams(role).heroes.splice(0, KEY_TEAM_SIZE, ...lineUpOf(role, 1))
    const lastLevels = { 1: 4, 2: 2, 3: 3, 4: 1, 5: 2 }
    formerBest(role).level = Math.max(...Object.values(lastLevels))
    Object.assign(weekData(role), newWeekAfter(lastLevels))
  },
}
