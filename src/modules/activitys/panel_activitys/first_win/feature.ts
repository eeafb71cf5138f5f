import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { RecieveRole } from '@/modules/protocol/role'
import { VoFirstWinDoubleControl } from './VoFirstWinDoubleControl'

export function plugIn(): void {
  const store = VoFirstWinDoubleControl.getInstance()
  HomePageControl.getInstance().markVersus(
    button => button.c_double.pageIf('first wins pay double', store.remainNum > 0),
    [[store, 'DOUBLE_CHANGE']],
  )
  // The role's data tell of the day's beginning too, so this also asks at the login.
  MeControl.getInstance().on('SERVER_REFRESH_TIME', store, store.requestGetDailyWinData)
  RecieveRole.handle({ __sc__p_role_get_dailywindata: reply => store.receiveGetDailyWinData(reply) })
}
