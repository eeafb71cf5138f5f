import { NetMod } from '@/modules/battle/base/kinds'
import { PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { now } from '../time'
import type { World } from '../world'
import { type Match, nameOf } from './Match'

/** An honest scene has up to 8000, and the data file is written whole. */
const MOST_BYTES = 24_000

/** As bytes: read, it takes a hundred times as much. One that is too long is not kept, and the one before serves. */
export function keepScene({ scenes }: World, match: Match, scene: PTCL_T_SceneInfo): void {
  const bytes = PTCL_T_SceneInfo.encode(scene)
  if (bytes.length > MOST_BYTES) return
  scenes[nameOf(match)] = Buffer.from(bytes).toString('base64')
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
