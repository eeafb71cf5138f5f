import { component } from '#views'

/** The mascot beside a step's target. */
export const ItemGuideQuimbo = component({ width: 160, height: 160 }, <loader name="loader_img" fill />)
