import { NetMod } from '@/modules/battle/base/kinds'
import { PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { now } from '../time'
import type { Match } from './Match'

/** No honest scene is as large, and the data file is written whole. */
const MOST_BYTES = 100_000

export function keepScene(match: Match, scene: PTCL_T_SceneInfo): void {
  const bytes = PTCL_T_SceneInfo.encode(scene)
  if (bytes.length > MOST_BYTES) return
  match.scene = Buffer.from(bytes).toString('base64')
  match.seen = now()
}

/** An empty one if none has come yet: the battle then begins anew. */
export const keptScene = ({ scene }: Match): PTCL_T_SceneInfo =>
  scene ? PTCL_T_SceneInfo.decode(Buffer.from(scene, 'base64')) : new PTCL_T_SceneInfo()

/**
 * No client has got beyond its loading screen: the first scene comes as soon as one does. Who fights online alone sends
 * none.
 */
export const isUnseen = ({ netMod, seats, scene, rounds }: Match): boolean =>
  (netMod === NetMod.robot || seats.length > 1) && !scene && !rounds?.fought.length
