import { dialog, homePage, panel, popView, type Scenes } from '@/common/scene/sceneKinds'

export const heroScenes = {
  page: { id: 18001, ...homePage },
  info: { id: 18002, ...panel },
  levelUp: { id: 18003, coexist: 1, celebrates: 1 },
  upgrade: { id: 18004, ...dialog },
  steps: { id: 18005, ...dialog },
  teamIdeas: { id: 18006, ...dialog },
  slotMenu: { id: 18007, ...popView, mask: 0 },
  fightValue: { id: 18008, ...popView, mask: 0 },
  skin: { id: 18009, ...dialog },
  skinResolve: { id: 18010, ...dialog },
  profession: { id: 43001, ...popView, mask: 0 },
} satisfies Scenes
