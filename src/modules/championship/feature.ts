/*
 * Routes the championship's server messages into its one store, and lets other features read the
 * player's type through `game`.
 */
import { RecieveChampionShip } from '@/modules/protocol/championship'
import { game } from '@/modules/utils/game'
import { LogUtils } from '@/utils/LogUtils'
import { VOChampionShipControl } from './vos/VOChampionShipControl'

export function plugIn(): void {
  const store = VOChampionShipControl.getInstance()
  game.championshipType = () => store.playerType
  RecieveChampionShip.handle({
    __sc__p_role_getchampionshipdata: reply => store.receiveData(reply),
    __sc__p_role_championshipstate: message => store.receiveDataState(message),
    // A pushed ranking that carries an error is logged and dropped, so the store keeps what it
    // had.
    __sc__p_role_synchampionshipdata(message) {
      if (message.error) LogUtils.error(`P_Role_SynChampionshipData 2000076 errorcode = ${message.error}`)
      else store.receiveData(message)
    },
  })
}
