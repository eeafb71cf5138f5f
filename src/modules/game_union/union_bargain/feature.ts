import { panelOnDemand } from '@/common/subloading/onDemand'
import { Aging } from '@/common/time/Aging'
import { TimeDoClockControl } from '@/common/time/TimeDoClockControl'
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveSociaty } from '@/modules/protocol/sociaty'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { guildHooks } from '../guildHooks'
import { UnionTabControl } from '../UnionTabControl'
import { bargainHours, judgeIsOpen, VOUnionBargainControl } from '../vo/VOUnionBargainControl'

const openPage = panelOnDemand(() => import('./UnionBargainControl'), 'UnionBargainControl')

export function plugIn(): void {
  const store = VOUnionBargainControl.getInstance()
  UnionTabControl.getInstance().add('bargain', {
    open: openPage,
    whyShut: () => (judgeIsOpen() ? undefined : word('union_bargain_tips', `${bargainHours()[0]}:00`)),
    redPoint: () => store.bargainRedPoint(),
    changes: [[store, 'BARGAIN_CHANGE']],
  })
  guildHooks.pageShown.push(() => openPage.whenIdle())
  ZeroTimeRefreshControl.getInstance().on('ZERO_TIME_REFRESH', store, () => {
    store.m_bargainData = undefined
  })
  // Its red point comes and goes with its hours, wherever the player is.
  const alarms = TimeDoClockControl.getInstance()
  for (const hour of bargainHours()) {
    alarms.addClockDo(hour % 24, 0, 0)
    alarms.on(alarms.getKey(hour % 24, 0, 0), store, () => store.event('BARGAIN_CHANGE'))
  }
  // The alarms make up for hours of sleep only in minutes, and the next one would be late.
  Aging.getInstance().on('OLD', store, () => {
    alarms.updateNowAndStart()
    store.event('BARGAIN_CHANGE')
  })
  RecieveSociaty.handle({
    __sc__p_sociaty_getbargainirgdata({ error, data }) {
      if (!error) store.m_bargainData = data
    },
    __sc__p_sociaty_bargainirg: confirmed(({ data }) => {
      store.m_bargainData = data
      hint('union_bargain_success_tips', store.getHagglePlayer()?.bargainirgValue ?? 0)
    }),
    __sc__p_sociaty_buybargainirggoods: rewarded({
      refusals: { 9: 'bargainirg_day_tips' },
      first({ data }) {
        store.m_bargainData = data
      },
    }),
  })
}
