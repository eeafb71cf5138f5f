import { untilMidnight } from '@/common/time/serverClock'
import { UI_ViewActivityNoviceToPup } from '@/guicode/viewuicode/activity_novice_topup'
import { EventType } from '@/modules/activitys/EventType'
import { type Gear, gearsOf, sellsOn } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { standBelow } from '@/modules/panels/standBelow'
import { ActivityCardGroupInfoTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { ActivityNoviceToPupInfoControl } from './panel_info/ActivityNoviceToPupInfoControl'
import { noviceScenes } from './scenes'

/** The groups that also show when their packs are there again. */
const DAY_TIMES: Readonly<Record<number, 'package group A' | 'package group B'>> = {
  [EventType.rookiePacks]: 'package group A',
  [EventType.dailyPacks]: 'package group B',
}

/** One group of gift packs. */
export class ActivityNoviceToPupControl extends EventPage<UI_ViewActivityNoviceToPup> {
  static readonly getInstance = single(
    () => new ActivityNoviceToPupControl(UI_ViewActivityNoviceToPup, noviceScenes.main),
  )

  protected override readonly timeText = 'txt_time_num'

  protected override draw(): void {
    const { view } = this
    const { clientType, isLastDay } = this.activity
    const packs = gearsOf(clientType)
    view.c_group.selectedPage = clientType
    view.c_isOver.pageIf('packs', packs.length)
    view.c_needTime.page = (!isLastDay && DAY_TIMES[clientType]) || 'no daily time'
    view.m_txt_title.text = this.activity.title
    view.m_txt_line.visible = sellsOn(packs.filter(({ isFree }) => !isFree))
    showGears(view.m_list_gift, packs, { info: infoOf })
    standBelow(view.m_host, view.m_list_gift)
    this.countdown(view.m_txt_day_time, untilMidnight, {
      word: 'event_renews_in',
    })
  }
}

/** Of a paid pack's deck. */
function infoOf({ product }: Gear): (() => void) | undefined {
  const deck = product && ActivityCardGroupInfoTableData.parseAllData()[product.id]
  return deck && (() => ActivityNoviceToPupInfoControl.getInstance().openScene(deck))
}
