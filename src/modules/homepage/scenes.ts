/*
 * Gives the home module's scenes their IDs and kinds; `satisfies` checks the shape but keeps the
 * exact keys.
 */
import { dialog, homePage, SceneId, type Scenes } from '@/common/scene/sceneKinds'

export const homeScenes = {
  page: { id: SceneId.homePage, ...homePage },
  gifts: { id: 328, ...dialog },
  sideBar: { id: 1061, ...dialog },
  timeLockBox: { id: 13010, ...dialog },
  trophyRoad: { id: 13011, ...dialog },
} satisfies Scenes
