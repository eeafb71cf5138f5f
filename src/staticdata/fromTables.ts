import { source } from './table'

/**
 * Something worked out from whole tables when it is first asked for, and kept as long as these tables are
 * the ones that are read. What is asked before there are any is made of nothing and not kept.
 */
export function fromTables<T>(build: () => T): () => T {
  let built: T
  let from: object | undefined
  return () => {
    const { tables } = source.from
    if (!tables || tables !== from) {
      built = build()
      from = tables
    }
    return built
  }
}
