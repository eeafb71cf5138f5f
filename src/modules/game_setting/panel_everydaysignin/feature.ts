import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveEveryDaySignIn } from '@/modules/protocol/everydaysignin'
import { RecieveLogin } from '@/modules/protocol/login'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { openSignIn } from './openSignIn'
import { VoEveryDaySignInControl } from './vo/VoEveryDaySignInControl'

export function plugIn(): void {
  const store = VoEveryDaySignInControl.getInstance()
  AreaButtonsControl.getInstance().add(EntranceId.dailySignIn, {
    open: openSignIn,
    wanted: () => store.isOpen,
    prizes() {
      const { signinDay, m_vecTableDataByIndex: week } = store.voTotalSignInData ?? {}
      return store.isEveryDaySignInRedPoint() ? prizesOf(week!.filter(({ day }) => day === signinDay)) : []
    },
    changes: [[store, 'SIGN_IN_CHANGE']],
  })
  RecieveLogin.handle({
    __sc__p_role_synroledata: ({ totalsignin }) => store.recieveTotalSignInData(totalsignin),
  })
  RecieveEveryDaySignIn.handle({
    __sc__p_role_syntotalsignindata: ({ totalsignin }) => store.recieveTotalSignInData(totalsignin),
    __sc__p_role_totalsigninreceiveprize: rewarded({ refusals: 'everyday_signin_no_get' }),
  })
}
