import { single } from '@/utils/single'
import { structureOf } from './struct'

/** Makes structures by their numbers. Each is a new one: whoever gets it may keep it and send it again. */
export class StructPool {
  static readonly getInstance = single(() => new StructPool())

  getObject(id: number): any {
    const structure = structureOf(id)
    if (!structure) throw new Error(`No structure has the number ${id}`)
    return new structure()
  }
}
