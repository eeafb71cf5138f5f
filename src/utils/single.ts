/** The `getInstance` of a class that has one object, made when it is first asked for. */
export function single<T extends object>(make: () => T): () => T {
  let instance: T | undefined
  return () => {
    instance ??= make()
    return instance
  }
}
