import { ImageSprite } from '@/engine/ImageSprite'
import { loader } from '@/engine/Loader'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { Texture } from '@/engine/Texture'

/**
 * Bytes that unpacked pictures may take, at four a pixel. All of the game's would take 1.7 GB, and phones end a page that
 * grows.
 */
const MOST_BYTES = 200 * 2 ** 20

/** Icons take less: there are hundreds, and each would have to be fetched again. */
const WORTH_FREEING = 2 ** 19

const bytesOf = ({ pixelWidth, pixelHeight }: Texture): number => 4 * pixelWidth * pixelHeight

/**
 * Frees the pictures that were seen longest ago, as long as there are too many. They come back when they are shown, from the
 * browser's own store. What lies on the stage stays, though something may cover it; so does what nobody has seen yet.
 */
export function freeOldPictures(mostBytes = MOST_BYTES): void {
  const textures = [...loader.textures()].filter(({ destroyed }) => !destroyed)
  let bytes = textures.reduce((sum, texture) => sum + bytesOf(texture), 0)
  if (bytes <= mostBytes) return
  const onStage = new Set<Texture>()
  gather(stage, onStage)
  const seenAt = ({ uploaded }: Texture): number => uploaded!.drawnAt
  const mayGo = (one: Texture): boolean => !!one.uploaded && !!one.url && !one.lock && !onStage.has(one)
  const old = textures.filter(one => bytesOf(one) >= WORTH_FREEING && mayGo(one))
  for (const texture of old.sort((one, other) => seenAt(one) - seenAt(other))) {
    if (bytes <= mostBytes) return
    bytes -= bytesOf(texture)
    texture.destroy()
  }
}

function gather(sprite: Sprite, found: Set<Texture>): void {
  if (sprite instanceof ImageSprite && sprite.texture) found.add(sprite.texture.whole)
  for (const child of sprite.drawOrder) gather(child, found)
}
