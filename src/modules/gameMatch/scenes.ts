import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const matchScenes = {
  matching: { id: 1401, ...panel },
  confirm: { id: 1402, ...dialog },
  roomMenu: { id: 21010, ...dialog },
  createRoom: { id: 21011, ...dialog },
  joinRoom: { id: 21012, ...dialog },
} satisfies Scenes
