/*
 * Gives the page of the packs its scene id.
 */
import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const rechargeGiftScenes = { main: { id: 53035, ...activityPage } } satisfies Scenes
