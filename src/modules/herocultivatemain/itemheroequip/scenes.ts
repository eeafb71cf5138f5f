import { dialog, popView, type Scenes } from '@/common/scene/sceneKinds'

export const equipScenes = {
  info: { id: 22001, ...dialog },
  wear: { id: 22002, ...dialog },
  change: { id: 22003, ...dialog },
  bag: { id: 22004, ...dialog },
  strengthen: { id: 22005, ...dialog },
  forge: { id: 22006, ...dialog },
  forgeList: { id: 22007, ...dialog },
  suit: { id: 22008, ...popView },
  success: { id: 22009, ...dialog },
  relics: { id: 22010, ...dialog },
  stones: { id: 22011, ...dialog },
} satisfies Scenes
