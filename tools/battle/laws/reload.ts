import type { BattleSetup } from '../../../src/modules/battle/base/BattleSetup'
import { chance } from '../../../src/modules/battle/base/chance'
import { PveReconnectControl } from '../../../src/modules/battle/base/net/PveReconnectControl'
import { PveControl } from '../../../src/modules/battle/base/PveControl'
import { PTCL_T_SceneInfo } from '../../../src/modules/protocol/fight'

/** The running battle as the server keeps it. */
export const keepScene = (): Uint8Array =>
  PTCL_T_SceneInfo.encode(PveReconnectControl.getInstance().collectSceneInfo())

/** What a new page makes of a kept scene. Only the draws of chance go on as on the old one, so that both can be compared. */
export function reloadFrom(scene: Uint8Array, setup: BattleSetup): void {
  const { state } = chance
  PveControl.getInstance().destroy()
  PveControl.getInstance().enterGame({ ...setup, isReconnect: true })
  PveControl.getInstance().begin()
  PveReconnectControl.getInstance().recieveSceneInfo(PTCL_T_SceneInfo.decode(scene))
  chance.reset(state)
}
