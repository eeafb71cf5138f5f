import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const goldPigScenes = {
  page: { id: 52_080, ...activityPage },
  popUp: { id: 52_081, ...dialog },
} satisfies Scenes
