import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const matchScenes = {
  matching: { id: 1401, ...panel },
  confirm: { id: 1402, ...dialog },
  select: { id: 21005, ...dialog },
  cooperation: { id: 21006, ...dialog },
  mopUp: { id: 21007, ...dialog },
  mopUpReward: { id: 21008, ...panel },
  coopRecharge: { id: 21009, ...dialog },
  roomMenu: { id: 21010, ...dialog },
  createRoom: { id: 21011, ...dialog },
  joinRoom: { id: 21012, ...dialog },
} satisfies Scenes
