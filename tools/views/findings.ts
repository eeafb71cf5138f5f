import { relative } from 'node:path'
import { type Item, nameOf } from './tree'

/** What is wrong with the views of a package, and what may be. */
export class Findings {
  readonly errors: string[] = []
  readonly warnings: string[] = []
  /** The source that is being compiled. */
  file = ''

  error(text: string, item?: Item): void {
    this.errors.push(this.place(item) + text)
  }

  warn(text: string, item?: Item): void {
    this.warnings.push(this.place(item) + text)
  }

  /** Something broke off on account of the source. */
  failed(error: unknown): undefined {
    this.error(error instanceof Error ? error.message : String(error))
  }

  guard<T>(work: () => T): T | undefined {
    try {
      return work()
    } catch (error) {
      return this.failed(error)
    }
  }

  /** The view's source, and the element; with its line, which may be in a composition that the view uses. */
  private place(item?: Item): string {
    if (!item) return `${this.file}: `
    const at = item.at ? relative('.', item.at) : ''
    if (!at) return `${this.file}: ${nameOf(item)}: `
    return at.startsWith(`${this.file}:`)
      ? `${at}: ${nameOf(item)}: `
      : `${this.file}: ${nameOf(item)} (${at}): `
  }
}
