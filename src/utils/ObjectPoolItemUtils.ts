import type { IPoolObject } from '@/common/pool/IPoolObject'

/** A class whose objects are made by construction, or by its own factory as view classes are. */
type Pooled<T> = (new () => T) & { createInstance?: () => T }

/** The free objects of one class. Nobody may put an object back twice. */
export class ObjectPoolItemUtils<T extends object> {
  readonly classList: T[] = []

  constructor(readonly className: Pooled<T>) {}

  getObj(): T {
    return this.classList.pop() ?? this.className.createInstance?.() ?? new this.className()
  }

  putObj(object: T | null | undefined): void {
    if (!object) return
    ;(object as Partial<IPoolObject>).resetToPool?.()
    this.classList.push(object)
  }

  clear(): void {
    this.classList.length = 0
  }
}
