import { generateTextureBatchBitGl } from 'pixi.js'

/**
 * Looks that the batch's shader gives to single pictures. They travel in the vertex field in which the
 * renderer asks for whole pixels, so that grey and coloured pictures share a batch.
 */
export const LOOK_SHARP = 1
export const LOOK_GRAYED = 2

/** Teaches the shader the looks. To be called before the renderer makes its first batch. */
export function addLooks(maxTextures: number): void {
  const { vertex, fragment } = generateTextureBatchBitGl(maxTextures)
  vertex!.header += 'out float vGrayed;\n'
  vertex!.main += 'vGrayed = step(1.5, aTextureIdAndRound.x);\n'
  vertex!.end = `
    if (mod(aTextureIdAndRound.x, 2.) == 1.) gl_Position.xy = roundPixels(gl_Position.xy, uResolution);
  `
  fragment!.header += 'in float vGrayed;\n'
  fragment!.end =
    'finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(.3, .59, .11))), vGrayed);\n'
}
