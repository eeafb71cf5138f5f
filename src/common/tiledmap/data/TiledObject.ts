import { childrenOf, integerOf, isVisible, type MapElement, textOf } from './element'
import { TiledProperties } from './TiledProperties'

/** From the object's own place. */
export interface ShapePoint {
  readonly x: number
  readonly y: number
}

/** A thing on the map: a tile of any size, or a shape. */
export class TiledObject {
  static readonly RECTANGLE = 0
  static readonly ELLIPSE = 1
  static readonly POLYGON = 2
  static readonly POLYLINE = 3

  readonly name: string | undefined
  readonly type: string | undefined
  /** Its tile's number in the map; 0: it is no tile. */
  readonly gid: number
  readonly x: number
  /** A tile's lower edge, a shape's upper one. */
  readonly y: number
  readonly width: number
  readonly height: number
  readonly visible: boolean
  readonly properties: TiledProperties
  readonly shape: number
  /** Corners of a polygon or polyline. */
  readonly points: readonly ShapePoint[] | undefined

  constructor(element: MapElement) {
    this.name = textOf(element, 'name')
    this.type = textOf(element, 'type')
    this.gid = integerOf(element, 'gid')
    this.x = integerOf(element, 'x')
    this.y = integerOf(element, 'y')
    this.width = integerOf(element, 'width')
    this.height = integerOf(element, 'height')
    this.visible = isVisible(element)
    this.properties = new TiledProperties(element)
    const kinds = ['', 'ellipse', 'polygon', 'polyline']
    this.shape = Math.max(
      TiledObject.RECTANGLE,
      kinds.findIndex(kind => childrenOf(element, kind).length),
    )
    const line = this.shape >= TiledObject.POLYGON ? childrenOf(element, kinds[this.shape])[0] : undefined
    this.points = line && pointsOf(line)
  }
}

/** Pairs of numbers; what is no pair is left out. */
const pointsOf = (line: MapElement): ShapePoint[] =>
  (textOf(line, 'points') ?? '')
    .split(' ')
    .map(pair => pair.split(','))
    .filter(pair => pair.length === 2)
    .map(([x, y]) => ({ x: Number(x), y: Number(y) }))
