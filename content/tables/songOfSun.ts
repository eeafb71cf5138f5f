import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { ActivityRechargeRondomChooseTableData } from '../../src/staticdata/activityRecharges'
import { SONG_OF_SUN } from '../events/songOfSun'
import { coopCards, diamonds, gold, rainbows, scrolls, stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'

export const product = products([{ id: SONG_OF_SUN, money: 600, name: 'event_10080' }])

export const prizes = rows(ActivityRechargeRondomChooseTableData, [
  {
    id: SONG_OF_SUN,
    rechargeID: SONG_OF_SUN,
    limitTime: 600,
    prize: [
      diamonds(680),
      rainbows(40),
      diamonds(120),
      gold(8000),
      stones(80),
      coopCards(30),
      item(ItemId.doubleMedalCard),
      scrolls(15),
    ].map(prize => ({ ...prize, weight: 1 })),
  },
])
