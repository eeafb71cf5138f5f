/**
 * Looks of single pictures. They travel with each vertex, so that grey and coloured pictures share a batch.
 * Sharp: set on the device's whole pixels.
 */
export const LOOK_SHARP = 1
export const LOOK_GRAYED = 2

/**
 * What the shader knows of each vertex: name, how many numbers, of which kind, and whether they are shares of the largest
 * one. The painter writes them in this order.
 */
export const VERTEX_FIELDS = [
  ['place', 2, 'FLOAT', false],
  ['onPicture', 2, 'UNSIGNED_SHORT', false],
  ['inside', 4, 'UNSIGNED_SHORT', false],
  ['color', 4, 'UNSIGNED_BYTE', true],
] as const

/** The right or lower edge of a texture, as `onPicture` counts. Each pixel of a sheet begins at a whole number. */
export const FAR_EDGE = 0x8000
/**
 * The same for `inside`. The three lowest bits of its numbers are free for what else a vertex must tell: `markUnit`, and the
 * looks.
 */
export const FAR_INSIDE = 0x10000
export const MARKS = 7

/** The number of a unit, in the free bits of the first two of `inside`. */
export const markUnit = (unit: number): number => (unit & MARKS) | ((unit >> 3) << 16)

/**
 * Both are written as WebGL 1 wants them, which WebGL 2 understands too. What is to stand sharply may well lie in the middle
 * between two pixels: not quite a half sees to it that it doesn't go now to the one, now to the other.
 */
const VERTEX_SHADER = `
uniform vec2 pixels;
uniform float resolution, up;
uniform vec4 fading[2];
attribute vec2 place, onPicture;
attribute vec4 inside, color;
varying vec2 at;
varying vec4 within, tint;
varying float unit, grayed;
varying vec4 opaque;
void main() {
  vec4 marks = mod(inside, ${MARKS + 1}.);
  float looks = marks.z;
  vec2 pixel = place * resolution;
  if (mod(looks, 2.) == 1.) pixel = floor(pixel + vec2(.51, .49));
  gl_Position = vec4((pixel / pixels * 2. - 1.) * vec2(1., up), 0., 1.);
  opaque = vec4(fading[0].xz + pixel.y * fading[0].yw, fading[1].xz + pixel.x * fading[1].yw);
  at = onPicture / ${FAR_EDGE}.;
  within = (inside - marks) / ${FAR_INSIDE}.;
  tint = vec4(color.rgb * color.a, color.a);
  unit = marks.x + marks.y * ${MARKS + 1}.;
  grayed = step(1.5, looks);
}`

/**
 * A pixel that a picture covers only in part may have its middle outside, where the picture's neighbour on the texture would
 * be read: what is read stays within the picture. Shapes have no picture, and are white. Where there are smaller copies of a
 * picture, the next larger one is read (-1): that is as sharp as can be without teeth. Without `highp`, many phones know
 * places on a large texture only to the pixel, and pictures get jagged. Some old ones lack it.
 */
const fragmentShader = (pictures: number): string => `
#ifdef GL_FRAGMENT_PRECISION_HIGH
#define EXACT highp
#else
#define EXACT mediump
#endif
precision mediump float;
uniform sampler2D pictures[${pictures}];
varying EXACT vec2 at;
varying EXACT vec4 within;
varying vec4 tint;
varying float unit, grayed;
varying EXACT vec4 opaque;
void main() {
  EXACT vec2 read = clamp(at, within.xy, within.zw);
  vec4 result = vec4(1.);
  ${Array.from({ length: pictures }, (_, unit) => `if (unit < ${unit}.5) result = texture2D(pictures[${unit}], read, -1.);`).join('\n  else ')}
  EXACT vec2 least = min(opaque.xy, opaque.zw);
  result *= tint * clamp(min(least.x, least.y), 0., 1.);
  gl_FragColor = vec4(mix(result.rgb, vec3(dot(result.rgb, vec3(.3, .59, .11))), grayed), result.a);
}`

/** Makes the program that draws everything. `pictures`: how many a batch can have. */
export function makeProgram(gl: WebGLRenderingContext, pictures: number): WebGLProgram {
  const program = gl.createProgram()
  for (const [type, text] of [
    [gl.VERTEX_SHADER, VERTEX_SHADER],
    [gl.FRAGMENT_SHADER, fragmentShader(pictures)],
  ] as const) {
    const shader = gl.createShader(type)!
    gl.shaderSource(shader, text)
    gl.compileShader(shader)
    gl.attachShader(program, shader)
  }
  for (const [at, [name]] of VERTEX_FIELDS.entries()) gl.bindAttribLocation(program, at, name)
  gl.linkProgram(program)
  if (!gl.getProgramParameter(program, gl.LINK_STATUS) && !gl.isContextLost())
    throw new Error(`shader: ${gl.getProgramInfoLog(program)}`)
  return program
}
