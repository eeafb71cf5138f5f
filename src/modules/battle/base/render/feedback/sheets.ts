import { AssetControl } from '@/common/assets/AssetControl'
import { XMLControl } from '@/common/configs/XMLControl'
import { TextureAtlas } from '@/common/textures/TextureAtlas'
import type { ImageSprite } from '@/engine/ImageSprite'
import type { Texture } from '@/engine/Texture'

/** The sheets of `content/effects/` whose frames are shown as single pictures. The largest loads first. */
export const SHEETS = ['shots', 'numbers', 'words', 'bars'] as const
type Sheet = (typeof SHEETS)[number]

export const sheetFile = (sheet: Sheet): string => `effect/${sheet}.png`

/** Sheets have two pixels for each point. */
export const SHEET_SCALE = 0.5

const NONE: readonly Texture[] = []
const files = Object.fromEntries(SHEETS.map(sheet => [sheet, sheetFile(sheet)]))
const known = new Map<Sheet, { picture: Texture; atlas: TextureAtlas; films: Map<string, Texture[]> }>()

/** The frames of a film; none while its sheet is lacking. */
export function framesOf(sheet: Sheet, film: string): readonly Texture[] {
  if (!known.has(sheet)) {
    const picture = AssetControl.getInstance().getTexture(files[sheet])
    if (!picture) return NONE
    const atlas = new TextureAtlas(picture, XMLControl.getInstance().getResXMLObj(`${sheet}.plist`))
    known.set(sheet, { picture, atlas, films: new Map() })
  }
  const { atlas, films } = known.get(sheet)!
  if (!films.has(film)) films.set(film, atlas.getTextures(`${film}_`))
  return films.get(film)!
}

/** Between battles a sheet's picture may have been replaced. One that stays is not cut again: it keeps all its frames. */
export function forgetReplacedSheets(): void {
  for (const [sheet, { picture }] of known)
    if (picture !== AssetControl.getInstance().getTexture(files[sheet])) known.delete(sheet)
}

/** Shows a frame around the sprite's place, at its size in points. */
export function showFrame(sprite: ImageSprite, frame: Texture | undefined): ImageSprite {
  sprite.texture = frame
  return sprite.pivot(sprite.width / 2, sprite.height / 2).scale(SHEET_SCALE)
}
