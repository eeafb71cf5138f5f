import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const alipayScenes = {
  task: { id: 59_030, ...dialog },
  tip: { id: 59_031, ...dialog },
} satisfies Scenes
