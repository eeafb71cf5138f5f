import type { TextureSource } from 'pixi.js'
import type { Texture } from '../Texture'
import { PictureSource } from './PictureSource'

/** Where the graphics chip finds a texture: on which picture, and its edges in shares of that picture. */
export interface Drawable {
  readonly source: TextureSource
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
}

/** The renderer's form of a texture. */
export function drawableOf(texture: Texture): Drawable {
  if (texture.drawable) return texture.drawable as Drawable
  const { whole, part } = texture
  whole.uploaded ??= new PictureSource(whole)
  const { pixelWidth, pixelHeight } = whole
  const drawable: Drawable = {
    source: whole.uploaded as PictureSource,
    left: part ? part.x / pixelWidth : 0,
    top: part ? part.y / pixelHeight : 0,
    right: part ? (part.x + part.width) / pixelWidth : 1,
    bottom: part ? (part.y + part.height) / pixelHeight : 1,
  }
  texture.drawable = drawable
  return drawable
}
