import type { Int64 } from '@/utils/Int64'
import type { RealItem } from './VOItemBase'

const NONE: readonly never[] = Object.freeze([])

/** Held items by their unique ids and by their kinds, in the order in which they came. */
export class ItemStore {
  private readonly byUuid = new Map<string, RealItem>()
  private readonly byStaticId = new Map<number, readonly RealItem[]>()

  get size(): number {
    return this.byUuid.size
  }

  all(): RealItem[] {
    return [...this.byUuid.values()]
  }

  get(uuid: Int64): RealItem | undefined {
    return this.byUuid.get(uuid.toStringKey())
  }

  stacksOf(id: number): readonly RealItem[] {
    return this.byStaticId.get(id) ?? NONE
  }

  add(item: RealItem): void {
    this.byUuid.set(item.serverData.uuid.toStringKey(), item)
    this.byStaticId.set(item.id, [...this.stacksOf(item.id), item])
  }

  remove(item: RealItem): void {
    this.byUuid.delete(item.serverData.uuid.toStringKey())
    const others = this.stacksOf(item.id).filter(stack => stack !== item)
    this.byStaticId.set(item.id, others)
  }
}
