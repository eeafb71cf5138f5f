import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const channelScenes = {
  gameClub: { id: 10050, ...dialog },
  community: { id: 10051, ...dialog },
  desktop: { id: 10052, ...dialog },
  rating: { id: 10053, ...dialog },
} satisfies Scenes
