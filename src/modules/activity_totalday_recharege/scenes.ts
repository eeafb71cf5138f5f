import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const totalDayScenes = {
  main: { id: 51050, ...activityPage },
  chooser: { id: 51051, ...dialog },
} satisfies Scenes
