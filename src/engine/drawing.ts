import type { Container } from 'pixi.js'

/**
 * The seam to the renderer. In a browser the renderer puts its makers here before the first sprite
 * is made; without one (tests, the battle runner) sprites have no node and everything but drawing works.
 * Only `src/engine/pixi/` imports the renderer's code; elsewhere its types may be named, never its values.
 */
export const drawing: { createNode?: () => Container } = {}
