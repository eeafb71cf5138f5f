import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const alipayScenes = {
  task: { id: 59030, ...dialog },
  tip: { id: 59031, ...dialog },
} satisfies Scenes
