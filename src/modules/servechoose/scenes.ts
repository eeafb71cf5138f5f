import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const serveScenes = {
  choice: { id: 1022 },
  list: { id: 1023, ...dialog },
  notice: { id: 1024, ...dialog },
} satisfies Scenes
