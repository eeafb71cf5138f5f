import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { ActivityRechargeRondomChooseTableData } from '../../src/staticdata/activityRecharges'
import { SONG_OF_SUN } from '../events/songOfSun'
import { stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'

export const product = products([{ id: SONG_OF_SUN, money: 600, name: 'event_10080' }])

export const prizes = rows(ActivityRechargeRondomChooseTableData, [
  {
    id: SONG_OF_SUN,
    rechargeID: SONG_OF_SUN,
    limitTime: 600,
    prize: [
      item(ItemId.diamond, 680),
      item(ItemId.rainbow, 40),
      item(ItemId.diamond, 120),
      item(ItemId.gold, 8000),
      stones(80),
      item(25, 10),
      item(ItemId.doubleMedalCard),
      item(1003),
    ].map(prize => ({ ...prize, weight: 1 })),
  },
])
