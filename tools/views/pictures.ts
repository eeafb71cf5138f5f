import { address, pictureId } from './ids'
import type { Picture } from './vocabulary'

/** The pictures that a package uses, by item id. What the common package has is taken from there. */
export class Pictures {
  readonly own = new Map<string, Picture>()
  readonly borrowed = new Set<string>()

  constructor(
    private readonly packageName: string,
    private readonly common: { packageName: string; ids: ReadonlySet<string> },
  ) {}

  address(picture: Picture): string {
    const id = pictureId(picture.key)
    const known = this.own.get(id)
    if (known && known.svg !== picture.svg)
      throw new Error(`Two different pictures have the key "${picture.key}"`)
    if (!known && this.common.ids.has(id)) {
      this.borrowed.add(id)
      return address(this.common.packageName, id)
    }
    this.own.set(id, picture)
    return address(this.packageName, id)
  }

  /** The address of a picture, if a package has it already. */
  find({ key }: Picture): string | undefined {
    const id = pictureId(key)
    if (this.own.has(id)) return address(this.packageName, id)
    return this.common.ids.has(id) ? address(this.common.packageName, id) : undefined
  }
}
