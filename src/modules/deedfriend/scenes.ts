/*
 * Gives the friends' list its panel scene and the three smaller screens dialog scenes.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const deedFriendScenes = {
  main: { id: 24040, ...panel },
  tasks: { id: 24041, ...dialog },
  box: { id: 24042, ...dialog },
  daily: { id: 24043, ...dialog },
} satisfies Scenes
