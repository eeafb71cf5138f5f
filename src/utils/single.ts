/** The `getInstance` of a class that has one object, made when it is first asked for. */
export function single<T extends object>(make: () => T): () => T {
  let instance: T | undefined
  return () => {
    instance ??= make()
    return instance
  }
}

/** The same with one object for each key, which is forgotten with that. */
export function singleFor<Key extends object, T extends object>(make: (key: Key) => T): (key: Key) => T {
  const all = new WeakMap<Key, T>()
  return key => {
    const one = all.get(key) ?? make(key)
    all.set(key, one)
    return one
  }
}
