import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const goldPigScenes = {
  page: { id: 52080, ...activityPage },
  popUp: { id: 52081, ...dialog },
} satisfies Scenes
