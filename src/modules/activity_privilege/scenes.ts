import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const privilegeScenes = {
  main: { id: 51080, ...panel },
  ambassador: { id: 51081, ...dialog },
} satisfies Scenes
