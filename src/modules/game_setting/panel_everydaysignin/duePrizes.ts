import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { openSignIn } from './openSignIn'
import { VoEveryDaySignInControl } from './vo/VoEveryDaySignInControl'

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes() {
      const store = VoEveryDaySignInControl.getInstance()
      const { signinDay, m_vecTableDataByIndex: week } = store.voTotalSignInData ?? {}
      return store.isEveryDaySignInRedPoint() ? prizesOf(week!.filter(({ day }) => day === signinDay)) : []
    },
    open: openSignIn,
  })
