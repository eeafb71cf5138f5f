import { childrenOf, type MapElement, textOf } from './element'

/** What the map's author noted of a thing: texts by name. Readers turn them into what they need. */
export class TiledProperties {
  private readonly values = new Map<string, string>()

  /** Reads those that stand in an element. */
  constructor(owner?: MapElement) {
    for (const property of childrenOf(childrenOf(owner, 'properties')[0], 'property'))
      this.set(textOf(property, 'name') ?? '', textOf(property, 'value') ?? '')
  }

  get(name: string): string | undefined {
    return this.values.get(name)
  }

  set(name: string, value: string): void {
    this.values.set(name, value)
  }

  toString(): string {
    return `(${[...this.values].map(([name, value]) => `${name}=${value}`).join(', ')})`
  }
}
