import type { Picture } from '#views'

/** The words in which maps are written. Lengths are points; places are upper left corners. */

type Properties = Readonly<Record<string, string | number>>

/** A picture by the name under which the game loads it. */
export interface MapPicture {
  readonly file: string
  readonly width: number
  readonly height: number
  /** Pixels for each point. Tiles of a grid and pictures of a layer have 1, which is how the game draws them. */
  readonly density: 1 | 2
  /** Loads what it draws with only when called: the game's tables are built without it. */
  readonly draw: () => Promise<Picture>
}

/** What objects and grids show. */
export interface Tile {
  readonly image: MapPicture | { readonly width: number; readonly height: number }
  readonly properties: Properties
}

export interface MapObject {
  readonly name?: string
  readonly x: number
  readonly y: number
  readonly width?: number
  readonly height?: number
  readonly tile?: Tile
  /** Through points x0, y0, x1, y1, ... from the object's place on. */
  readonly line?: readonly number[]
  readonly properties?: Properties
}

export type MapLayer = { readonly name: string; readonly properties?: Properties } & (
  | { readonly objects: readonly MapObject[] }
  /** One letter for each cell; letters that stand for no tile leave it empty. */
  | { readonly grid: readonly string[]; readonly tiles: Readonly<Record<string, Tile>> }
  | { readonly image: MapPicture }
)

export interface MapSource {
  readonly columns: number
  readonly rows: number
  readonly tileWidth: number
  readonly tileHeight: number
  readonly layers: readonly MapLayer[]
  /** Pictures that the game shows with the map although no layer does. */
  readonly pictures?: readonly MapPicture[]
}

/** A tile with a picture. */
export const tile = (image: MapPicture, properties: Properties = {}): Tile => ({ image, properties })

/** A tile without a picture: whoever registered for its key makes what stands there. */
export const marker = (createKey: string, width: number, height = width): Tile => ({
  image: { width, height },
  properties: { createKey },
})
