import { diamondsToSpeedUp, isSpedUpByVideo, mayShareToSpeedUp } from '@/modules/game_farm/speedUpRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { FOR_EVER, farm } from '@/modules/protocol/farm'
import { Refusal } from '@/modules/protocol/Refusal'
import { ItemTableData } from '@/staticdata/items'
import { FarmCropTableData, FarmLandTableData } from '@/staticdata/minigames'
import { DAY_SECONDS } from '@/utils/localDay'
import { crops, leases } from '../../content/patrol'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import { times } from '../drops'
import type { Feature } from '../features'
import { kept, keptDaily, owesNothing } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'

interface Land {
  /** UTC seconds, or `FOR_EVER`. */
  leasedUntil: number
  /**
   * `since` is when the prize that grows now began to. `ahead` are seconds that the next prize has already: what had grown
   * when the lease ended, and what a video has won while nothing could grow.
   */
  crop?: { id: number; since: number; stored: number; ahead?: number }
}

const lands = kept('farm', (): Record<number, Land> => ({}))
const videos = keptDaily('farmVideos', (): Record<number, number> => ({}), owesNothing)

const qualityOf = (crop: number): number => rowOf(ItemTableData, crop)?.quality ?? 0
const isLeased = ({ leasedUntil }: Land): boolean => leasedUntil === FOR_EVER || leasedUntil > now()

/** A land with all that has grown on it by now. Nothing grows in a full store, or after a lease's end. */
function landOf(role: Role, id: number) {
  const row = rowOf(FarmLandTableData, id)
  if (!row) return undefined
  lands(role)[id] ??= { leasedUntil: 0 }
  const land = lands(role)[id]
  const isOpen =
    attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= row.conditionMaxScore && (!row.isLock || isLeased(land))
  const { crop } = land
  const rule = crop && rowOf(FarmCropTableData, crop.id)
  if (!crop || !rule) return { row, land, isOpen }
  if (isOpen && crop.ahead && crop.stored < rule.prizeNum) {
    crop.since -= crop.ahead
    crop.ahead = 0
  }
  const until = row.isLock && !isLeased(land) ? land.leasedUntil : now()
  const grown = Math.max(0, Math.floor((until - crop.since) / rule.prizeTime))
  crop.stored = Math.min(rule.prizeNum, crop.stored + grown)
  const isGrowing = isOpen && crop.stored < rule.prizeNum
  if (!isOpen && crop.stored < rule.prizeNum)
    crop.ahead = (crop.ahead ?? 0) + Math.max(0, until - crop.since - grown * rule.prizeTime)
  crop.since = isGrowing ? crop.since + grown * rule.prizeTime : now()
  const secondsLeft = isGrowing ? crop.since + rule.prizeTime - now() : undefined
  return { row, land, isOpen, planted: { crop, rule, secondsLeft } }
}

function farmOf(role: Role) {
  const farmland = rowsOf(FarmLandTableData).map(({ id }) => {
    const { land, planted } = landOf(role, id)!
    return {
      farmlandID: id,
      expireCD: land.leasedUntil === FOR_EVER ? FOR_EVER : Math.max(0, land.leasedUntil - now()),
      isRechargeLock: isLeased(land),
      dayADNum: videos(role)[id],
      ...(planted && {
        isHaveCrops: true,
        itemID: planted.crop.id,
        nextPrizeCD: planted.secondsLeft ?? -1,
        prizeNum: planted.crop.stored,
        prizeMaxNum: planted.rule.prizeNum,
        prize: planted.crop.stored ? times(planted.rule.prize, planted.crop.stored) : [],
      }),
    }
  })
  return { farmland }
}

const tellFarm = (role: Role): void => tell(role, farm.Role_GetFarmData, farmOf(role))

function done(role: Role) {
  tellFarm(role)
  return DONE
}

const messages = answering(farm, {
  __cs__p_role_getfarmdata: (_, { role }) => farmOf(role),
  __cs__p_role_farmplant({ farmlandID, itemID }, { role }) {
    const found = landOf(role, farmlandID)
    const fits = rowOf(FarmCropTableData, itemID) && found?.row.cropQuality.includes(qualityOf(itemID))
    if (!found?.isOpen || found.planted || !fits) return INVALID
    if (!take(role, [item(itemID)])) return { errorcode: Refusal.lacking }
    found.land.crop = { id: itemID, since: now(), stored: 0 }
    return done(role)
  },
  __cs__p_role_farmharvest({ farmlandID, isExtra }, { role }) {
    const { crop, rule } = landOf(role, farmlandID)?.planted ?? {}
    if (!rule || !crop?.stored || (isExtra && !rule.prizeExtraMultiple)) return INVALID
    give(role, times(rule.prize, crop.stored * (isExtra ? 2 : 1)))
    crop.stored = 0
    return { ...done(role), isExtra }
  },
  __cs__p_role_farmrootout({ farmlandID }, { role }) {
    const found = landOf(role, farmlandID)
    if (!found?.planted || found.planted.crop.stored) return INVALID
    found.land.crop = undefined
    return { ...done(role), farmlandID }
  },
  __cs__p_role_farmfastprize({ farmlandID, isFree }, { role }) {
    const { crop, rule, secondsLeft } = landOf(role, farmlandID)?.planted ?? {}
    if (!crop || !secondsLeft || rule?.notFast) return INVALID
    if (
      isFree &&
      !mayShareToSpeedUp(qualityOf(crop.id), secondsLeft, settings.farm_fast_prize_free_time.value)
    )
      return INVALID
    const price = diamondsToSpeedUp(secondsLeft, settings.farm_fast_prize_unit_time.value)
    if (!isFree && !take(role, [item(ItemId.diamond, price)])) return { errorcode: Refusal.lacking }
    crop.since -= secondsLeft
    return done(role)
  },
  __cs__p_role_farmfastbyad({ farmlandID }, { role }) {
    const { crop, rule, secondsLeft } = landOf(role, farmlandID)?.planted ?? {}
    const used = videos(role)[farmlandID] ?? 0
    if (!crop || !rule || !isSpedUpByVideo(rule) || used >= settings.farm_fast_ad_maxnum.value) return INVALID
    videos(role)[farmlandID] = used + 1
    const saved = Math.min(rule.fastTime, secondsLeft ?? 0)
    crop.since -= saved
    // What is ripe now goes into the store first: it may have filled it.
    landOf(role, farmlandID)
    crop.ahead = (crop.ahead ?? 0) + rule.fastTime - saved
    return { ...done(role), farmlandID }
  },
})

const leaseOf = (id: number) => leases.find(lease => lease.id === id)

export const feature: Feature = {
  messages,
  welcome: tellFarm,
  newDay: tellFarm,
  deed(role, deed) {
    const lease = deed.name === 'recharged' && leaseOf(deed.recharge)
    if (!lease) return
    const { land } = landOf(role, lease.land)!
    land.leasedUntil = lease.days ? Math.max(now(), land.leasedUntil) + lease.days * DAY_SECONDS : FOR_EVER
    tellFarm(role)
  },
  veteran: role =>
    give(
      role,
      crops.map(({ id }) => item(id, 2)),
    ),
  refusesRecharge(role, { id }, count) {
    const lease = leaseOf(id)
    return !!lease && (count > 1 || landOf(role, lease.land)?.land.leasedUntil === FOR_EVER)
  },
}
