import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const totalDayScenes = {
  main: { id: 51_050, ...activityPage },
  chooser: { id: 51_051, ...dialog },
} satisfies Scenes
