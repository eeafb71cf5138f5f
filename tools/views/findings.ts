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

  /** Something broke off on account of the source: a picture that is not there, a mistake in the code. */
  failed(error: unknown): undefined {
    const { message, stack } = error instanceof Error ? error : new Error(String(error))
    this.errors.push(this.at(stack?.match(/[^\s()]+\.tsx:\d+/)?.[0]) + message)
  }

  guard<T>(work: () => T): T | undefined {
    try {
      return work()
    } catch (error) {
      return this.failed(error)
    }
  }

  /** The view's source, and the element. */
  private place(item?: Item): string {
    return item ? `${this.at(item.at)}${nameOf(item)}: ` : this.at()
  }

  /** The view's source with its line, which may be in a composition that the view uses. */
  private at(line?: string): string {
    const place = line && relative('.', line)
    if (!place) return `${this.file}: `
    return place.startsWith(`${this.file}:`) ? `${place}: ` : `${this.file} (${place}): `
  }
}
