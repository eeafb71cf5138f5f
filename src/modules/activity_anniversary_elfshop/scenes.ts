import { dialog, homePage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const elfShopScenes = {
  main: { id: 56_030, ...panel },
  inner: { id: 56_031, ...homePage },
  help: { id: 56_032, ...dialog },
} satisfies Scenes
