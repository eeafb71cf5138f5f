import { dialog, guildTabPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const warScenes = {
  tab: { id: 57000, ...guildTabPage },
  bosses: { id: 57001, ...panel },
  boss: { id: 57002, ...panel },
  squads: { id: 57003, ...panel },
  damageRank: { id: 57004, ...dialog },
  beatRewards: { id: 57005, ...dialog },
  fights: { id: 57006, ...dialog },
  gradeRank: { id: 57007, ...dialog },
  gradePrizes: { id: 57008, ...dialog },
  prize: { id: 57009, ...dialog },
  cheats: { id: 57010, ...dialog },
} satisfies Scenes
