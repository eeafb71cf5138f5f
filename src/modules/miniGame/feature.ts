import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { MeControl } from '@/modules/me_data/MeControl'
import { RecieveRole } from '@/modules/protocol/role'
import { VoMiniGameControl } from './vos/VoMiniGameControl'

const openHub = panelOnDemand(() => import('./main/MiniGameMainControl'), 'MiniGameMainControl')

export function plugIn(): void {
  const store = VoMiniGameControl.getInstance()
  const me = MeControl.getInstance()

  AreaButtonsControl.getInstance().add(EntranceId.miniGames, {
    open: openHub,
    wanted: () => store.offeredGames().length > 0,
    changes: [[me, 'PLEYER_MINIGAME_CHANGE']],
  })

  RecieveRole.handle({
    __sc__p_role_synminigamedata({ miniGameData }) {
      me.voRole.miniGameData = miniGameData
      me.event('PLEYER_MINIGAME_CHANGE')
    },
    __sc__p_role_recieveminigamereward({ error, prize }) {
      if (error) hint('recieveminigamereward error=', error)
      else store.event('REWARD', prize)
    },
  })
}
