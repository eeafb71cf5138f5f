import type { PTCL_T_SceneInfo } from '@/modules/protocol/fight'

/** Something of a battle that has its own fields in a scene. */
export interface ScenePart {
  collect(scene: PTCL_T_SceneInfo): void
  /** In place of all that it has now. Towers, monsters and players are back by then. */
  restore(scene: PTCL_T_SceneInfo): void
}

/** What only some battles have to keep in their scenes. Each puts itself here. */
export const reconnectHooks = {
  duelMatch: undefined as ScenePart | undefined,
  mythicPlus: undefined as ScenePart | undefined,
  /** The panels of a mode draw themselves anew. In co-op `sceneTime` is how long the battle has taken. */
  restored: [] as ((scene: PTCL_T_SceneInfo) => void)[],
}
