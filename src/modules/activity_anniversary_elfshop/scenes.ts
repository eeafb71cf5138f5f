import { dialog, homePage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const elfShopScenes = {
  main: { id: 56030, ...panel },
  inner: { id: 56031, ...homePage },
  help: { id: 56032, ...dialog },
} satisfies Scenes
