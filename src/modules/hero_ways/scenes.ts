/*
 * Defines the hero way's single scene, a panel with its id.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const heroWayScenes = { main: { id: 25041, ...panel } } satisfies Scenes
