import { dialog, homePage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const guildScenes = {
  main: { id: 31000, ...homePage },
  details: { id: 31001, ...panel },
  create: { id: 31002, ...dialog },
  flags: { id: 31003, ...dialog },
  info: { id: 31004, ...dialog },
  find: { id: 31005, ...dialog },
  invitations: { id: 31006, ...dialog },
  applications: { id: 31007, ...dialog },
  management: { id: 31008, ...dialog },
  donation: { id: 31009, ...dialog },
  joined: { id: 31010, ...dialog },
  jobs: { id: 31011, ...dialog },
} satisfies Scenes
