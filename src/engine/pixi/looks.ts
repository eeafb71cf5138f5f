import { generateTextureBatchBitGl, type WebGLRenderer } from 'pixi.js'

/**
 * Looks that the batch's shader gives to single pictures. They travel in the vertex field in which the
 * renderer asks for whole pixels, so that grey and coloured pictures share a batch.
 */
export const LOOK_SHARP = 1
export const LOOK_GRAYED = 2

/** Teaches the shader the looks. To be called before the renderer makes its first batch. */
export function addLooks({ limits, context }: WebGLRenderer): void {
  const { vertex, fragment } = generateTextureBatchBitGl(limits.maxBatchableTextures)
  vertex!.header += 'out float vGrayed;\n'
  vertex!.main += 'vGrayed = step(1.5, aTextureIdAndRound.x);\n'
  vertex!.end = `
    if (mod(aTextureIdAndRound.x, 2.) == 1.) gl_Position.xy = roundPixels(gl_Position.xy, uResolution);
  `
  fragment!.header += 'in float vGrayed;\n'
  fragment!.end =
    'finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(.3, .59, .11))), vGrayed);\n'
  if (context.webGLVersion === 2) stayInside(vertex!, fragment!)
}

type Part = NonNullable<ReturnType<typeof generateTextureBatchBitGl>['vertex']>

/**
 * A pixel that a picture covers only in part may have its middle outside, where a picture drawn much smaller would
 * show its neighbour on the atlas. `centroid` reads within the covered part. Old devices don't know it.
 * Without `highp`, many phones know places on a large atlas only to the pixel, and pictures get jagged.
 */
function stayInside(vertex: Part, fragment: Part): void {
  vertex.header += 'centroid out vec2 vInside;\n'
  vertex.end += 'vInside = uv;\n'
  // The renderer writes for old devices unless it finds a version.
  fragment.header += '// #version 300 es\ncentroid in highp vec2 vInside;\n'
  fragment.main = fragment.main!.replaceAll('vUV', 'vInside')
}
