import { integerOf, isVisible, type MapElement, textOf } from './element'
import { TiledProperties } from './TiledProperties'

/** What layers of every kind have. */
export class TiledLayer {
  readonly name: string
  readonly width: number
  readonly height: number
  readonly opacity: number
  readonly visible: boolean
  readonly properties: TiledProperties

  constructor(element: MapElement) {
    this.name = textOf(element, 'name') ?? ''
    this.width = integerOf(element, 'width')
    this.height = integerOf(element, 'height')
    this.opacity = Number(textOf(element, 'opacity') ?? 1)
    this.visible = isVisible(element)
    this.properties = new TiledProperties(element)
  }
}
