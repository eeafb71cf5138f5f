import { word } from '@/globals/word'
import { UI_ViewSingleRecharge } from '@/guicode/viewuicode/activity_single_recharge'
import { shownEvent } from '@/modules/activitys/events'
import { type Gear, gearsOf } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear, claimGear } from '@/modules/activitys/kit/gearShelf'
import { type Pack, showPack } from '@/modules/activitys/kit/packRow'
import { single } from '@/utils/single'
import { singleRechargeScenes } from './scenes'

/** Each gear is bought once, and then has a reward to claim. It closes when all are claimed. */
export class SingleRechargeControl extends EventPage<UI_ViewSingleRecharge> {
  static readonly getInstance = single(
    () => new SingleRechargeControl(UI_ViewSingleRecharge, singleRechargeScenes.main),
  )

  protected override draw(): void {
    const { clientType } = this.activity
    if (!shownEvent(clientType)) return void this.hideScene()
    const gears = gearsOf(clientType).toSorted((a, b) => placeOf(a) - placeOf(b))
    this.view.m_txt_line.visible = gears.some(({ m_rechargeNum }) => !m_rechargeNum)
    this.view.m_recharge_list.fill(gears, (row, gear) => {
      showPack(row, packOf(gear))
      row.m_btn_free.title = word('gift_claim')
    })
  }
}

/** What waits to be claimed comes first, what is claimed last. */
const placeOf = ({ m_rechargeNum, m_isReceive }: Gear): number => (m_isReceive ? 2 : m_rechargeNum ? 0 : 1)

function packOf(gear: Gear): Pack {
  const { m_gearID: id, m_tabledata: row, product } = gear
  const pack = { id, title: word(row.txt_recharge_name), product }
  if (!gear.m_rechargeNum)
    return { ...pack, state: 'for money', prize: [...gear.prize, ...row.prize], take: () => buyGear(gear) }
  return {
    ...pack,
    state: gear.m_isReceive ? 'gone' : 'free',
    prize: row.prize,
    take: () => claimGear(gear),
  }
}
