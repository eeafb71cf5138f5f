import { word } from '@/globals/word'
import { UI_ItemMallPack } from '@/guicode/viewuicode/game_mall'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { gearsOf } from '@/modules/activitys/gears'
import { packOf } from '@/modules/activitys/kit/gearShelf'
import { type Pack, showPack } from '@/modules/activitys/kit/packRow'
import { OFFER_REFRESH_CD, offerCD, RechargeControl } from '@/modules/recharge/RechargeControl'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { all } from '@/modules/utils/shapes'
import { RandRechargeGroupTableData } from '@/staticdata/funds'
import { RechargeTableData } from '@/staticdata/shop'
import { pictureOf } from '../drawings'
import { MALL_GIFTS } from '../redPoints'
import { runningActivity, runningOfType } from '../runningActivities'
import { ServiceMallControl } from '../vo/ServiceMallControl'
import { VoFirstRechargeResetControl } from '../vo/VoFirstRechargeResetControl'
import { VoMallScoreRechargeControl } from '../vo/VoMallScoreRechargeControl'
import { heading, type Line, line, type Shelf, serviceLine } from './lines'

const packLine = (pack: Pack, isDue = false): Line => ({
  key: String(pack.id),
  isDue,
  ...line(UI_ItemMallPack, view => showPack(view, pack)),
})

function packLines(rechargeID: number, left: number, most: number): Line[] {
  const product = RechargeTableData.getData(rechargeID)
  if (!product) return []
  const { id, name, prize } = product
  const take = (): void => void RechargeControl.getInstance().buy(id)
  const note = word('common_limit_buy', left, most)
  return [packLine({ id, title: word(name), note, state: left ? 'for money' : 'gone', prize, product, take })]
}

export const scoreGifts: Shelf = () => {
  const store = VoMallScoreRechargeControl.getInstance()
  return store.vecScoreRechargeGroup.flatMap(({ m_refreshTime, m_vecRechargeID }) => [
    heading({ picture: 'limited', title: 'entrance_timeLimitShop', ends: m_refreshTime }),
    ...m_vecRechargeID.flatMap(id => packLines(id, store.getScoreRechargeUnit(id) ? 0 : 1, 1)),
  ])
}

/** What today's videos have brought in place of the special offers. */
export function offerRenewals(): { watched: number; most: number } {
  const { groupID = 0, dayHandRefreshNum: watched = 0 } = RechargeControl.getInstance().randRecharge ?? {}
  const usual = all(RandRechargeGroupTableData).find(({ id }) => id === groupID)?.dayHandRefreshNum ?? 0
  const more =
    VoNewMonthCardControl.getInstance().privilegesOf(CardType.luxury)?.randRechargeAddRefreshNum ?? 0
  return { watched, most: usual + more }
}

export const specialOffers: Shelf = () => {
  const store = RechargeControl.getInstance()
  const offers = store.randRecharge
  if (!offers?.vecUnits.length) return []
  const { groupID, vecUnits } = offers
  const { watched, most } = offerRenewals()
  const send = (): void => ServiceMallControl.getInstance().requestC_Role_RandRechargeRefresh(groupID)
  const refresh = {
    left: Math.max(0, most - watched),
    most,
    wait: OFFER_REFRESH_CD,
    advertID: VideoPlace.specialOffers,
    send,
  }
  return [
    heading({
      picture: 'offer',
      title: 'mall_row_3',
      renews: offerCD(vecUnits[0].rechargeID, groupID),
      refresh,
    }),
    ...vecUnits.flatMap(({ rechargeID, buyNum }) => {
      const limit = store.offerLimit(rechargeID, groupID)
      return packLines(
        rechargeID,
        store.isTimedSpecialsOver(rechargeID, groupID, buyNum) ? 0 : limit - buyNum,
        limit,
      )
    }),
  ]
}

/** The packs of the shop's own events. One that is gone leaves the shelf. */
export const activityGifts: Shelf = () =>
  runningOfType(MALL_GIFTS).flatMap(({ row, endTime }) => {
    const gears = gearsOf(MALL_GIFTS).filter(gear => gear.m_activityID === row.id && gear.leftNum)
    return gears.length
      ? [
          heading({ picture: 'gift', title: 'mall_row_2', ends: endTime }),
          ...gears.map(gear => packLine(packOf(gear), gear.isFree)),
        ]
      : []
  })

export const firstBonusReset: Shelf = ({ activityID }) => {
  const store = VoFirstRechargeResetControl.getInstance()
  const tap = (): void => ServiceMallControl.getInstance().requestFirstRechargeResetData(activityID)
  if (store.resetsLeft(activityID) <= 0) return []
  return [
    heading({
      picture: 'limited',
      title: 'entrance_timeLimitShop',
      renews: runningActivity(activityID)?.endTime,
    }),
    serviceLine({
      key: 'reset',
      icon: pictureOf('reset'),
      title: word('mall_reset'),
      info: word('mall_reset_info'),
      button: word('mall_reset_button'),
      tap,
      isEarly: store.hasBonusLeft(activityID),
    }),
  ]
}
