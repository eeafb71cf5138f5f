/*
 * Gives the rules and the odds their ids, both as dialogs.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const eventInfoScenes = {
  rules: { id: 12030, ...dialog },
  odds: { id: 12031, ...dialog },
} satisfies Scenes
