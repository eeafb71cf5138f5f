import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const settingScenes = {
  menu: { id: 23010, ...dialog },
  setting: { id: 23011, ...dialog },
  exchange: { id: 23012, ...dialog },
  official: { id: 23013, ...dialog },
  updateLog: { id: 23014, ...dialog },
  deletion: { id: 23015, ...dialog },
  howToWin: { id: 23016, ...dialog },
  fightGuide: { id: 23017, ...dialog },
  stuck: { id: 23018, ...dialog },
} satisfies Scenes
