import type { Texture, TexturePart } from '@/engine/Texture'

type Region = Pick<TexturePart, 'x' | 'y' | 'width' | 'height'>

/** A part of the atlas as its description has it: numbers as texts, in pixels. */
interface PartRecord {
  name: string
  x: string
  y: string
  width: string
  height: string
  frameX?: string
  frameY?: string
  frameWidth?: string
  frameHeight?: string
}

/** Textures by name, cut from one picture. */
export class TextureAtlas {
  private readonly parts = new Map<string, Texture>()
  private names: readonly string[] | undefined
  private readonly films = new Map<readonly string[], readonly (Texture | undefined)[]>()

  /** The description holds one record for each part; texts among them say nothing about parts. */
  constructor(
    readonly texture: Texture,
    description: Readonly<Record<string, unknown>> = {},
  ) {
    for (const record of Object.values(description))
      if (record && typeof record === 'object') this.addRecord(record as PartRecord)
  }

  /** An ending after the last "." of the name doesn't count. */
  getTexture(name: string): Texture | undefined {
    const dot = name.lastIndexOf('.')
    return this.parts.get(dot < 0 ? name : name.slice(0, dot))
  }

  /** The textures of a film's frames, looked up when it first plays. */
  getFilm(frames: readonly string[]): readonly (Texture | undefined)[] {
    const known = this.films.get(frames)
    if (known) return known
    const film = frames.map(name => this.getTexture(name))
    this.films.set(frames, film)
    return film
  }

  /** Adds the textures of all names with this beginning to a list, in order of the names. */
  getTextures(prefix = '', found: Texture[] = []): Texture[] {
    for (const name of this.getNames(prefix)) {
      const texture = this.parts.get(name)
      if (texture) found.push(texture)
    }
    return found
  }

  /** The names are those of the first call: an atlas is filled before it is asked. */
  getNames(prefix = '', found: string[] = []): string[] {
    this.names ??= [...this.parts.keys()].sort(ignoringCase)
    for (const name of this.names) if (name.startsWith(prefix)) found.push(name)
    return found
  }

  /** The frame is the untrimmed picture, and where the region stands in it. */
  addRegion(name: string, region: Region, frame?: TexturePart['frame'] | null): void {
    const { x, y, width, height } = region
    this.parts.set(name, this.texture.cut({ x, y, width, height, frame: frame ?? undefined }))
  }

  removeRegion(name: string): void {
    this.parts.delete(name)
  }

  getRegion(_name: string): undefined {}
  getFrame(_name: string): undefined {}
  getRotation(_name: string): boolean {
    return false
  }

  dispose(): void {
    this.parts.clear()
  }

  private addRecord(record: PartRecord): void {
    const [x, y, width, height] = [record.x, record.y, record.width, record.height].map(Number)
    const frame = {
      x: Math.abs(Number(record.frameX ?? 0)),
      y: Math.abs(Number(record.frameY ?? 0)),
      width: Number(record.frameWidth),
      height: Number(record.frameHeight),
    }
    this.addRegion(record.name, { x, y, width, height }, frame.width > 0 && frame.height > 0 ? frame : null)
  }
}

function ignoringCase(a: string, b: string): number {
  const [one, other] = [a.toLowerCase(), b.toLowerCase()]
  return one < other ? -1 : one > other ? 1 : 0
}
