/*
 * Gives the market page its id and the shared page settings.
 */
import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const convertScenes = { main: { id: 12010, ...activityPage } } satisfies Scenes
