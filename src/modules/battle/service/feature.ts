import { RecieveFight } from '@/modules/protocol/fight'
import { isBalanceLate, takeLateBalance } from './lateBalance'

export function plugIn(): void {
  RecieveFight.handle({
    __sc__p_role_fightbalance(balance) {
      if (isBalanceLate()) takeLateBalance(balance)
    },
  })
}
