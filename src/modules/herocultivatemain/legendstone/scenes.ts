import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const gemScenes = {
  upgrade: { id: 25021, ...panel },
  result: { id: 25022, ...dialog },
  trade: { id: 25023, ...dialog },
} satisfies Scenes
