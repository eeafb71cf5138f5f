import { NetMod } from '@/modules/battle/base/kinds'
import { PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { now } from '../time'
import type { World } from '../world'
import { type Match, nameOf } from './Match'

/** As its bytes: written out, it would fill the data file. */
export function keepScene({ scenes }: World, match: Match, scene: PTCL_T_SceneInfo): void {
  scenes[nameOf(match)] = Buffer.from(PTCL_T_SceneInfo.encode(scene)).toString('base64')
  match.hasScene = true
  match.seen = now()
}

/** An empty one if none has come yet: the battle then begins anew. */
export function keptScene({ scenes }: World, match: Match): PTCL_T_SceneInfo {
  const text = match.hasScene && scenes[nameOf(match)]
  return text ? PTCL_T_SceneInfo.decode(Buffer.from(text, 'base64')) : new PTCL_T_SceneInfo()
}

/**
 * No client has got beyond its loading screen: the first scene comes as soon as one does. Who fights online alone sends
 * none.
 */
export const isUnseen = ({ netMod, seats, hasScene, rounds }: Match): boolean =>
  (netMod === NetMod.robot || seats.length > 1) && !hasScene && !rounds?.fought.length
