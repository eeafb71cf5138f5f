import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const roleScenes = {
  info: { id: 24001, ...panel },
  head: { id: 24002, ...panel },
  rename: { id: 24003, ...dialog },
  check: { id: 24004, ...dialog },
  gone: { id: 24005, ...dialog },
  headInfo: { id: 1212, ...dialog },
  levelChange: { id: 1211, ...dialog },
} satisfies Scenes
