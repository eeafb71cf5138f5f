import { sceneTable } from '../../../tools/tables/scenes'

/** Every feature declares its scenes itself. */
export default sceneTable(import.meta.glob('../../../src/modules/**/scenes.ts', { eager: true }))
