import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const agreementScenes = {
  agreement: { id: 1027, ...dialog },
  privacy: { id: 1028, ...dialog },
  agreementText: { id: 1029, ...dialog },
  privacyText: { id: 1030, ...dialog },
} satisfies Scenes
