import { guarded } from '@/engine/report'

type Handler = (content: any) => void

/** Keeps what the server says while a script with more handlers is on its way, and tells it to these. */
export class Backlog {
  static current: Backlog | undefined

  /** Each message with the list of its handlers, which grows when the script plugs itself in. */
  private heard: { name: string; handlers: readonly Handler[]; content: unknown }[] = []

  static begin(): Backlog {
    Backlog.current = new Backlog()
    return Backlog.current
  }

  keep(name: string, handlers: readonly Handler[], content: unknown): void {
    this.heard.push({ name, handlers, content })
  }

  forget(): void {
    this.heard = []
  }

  /** The handlers that `plugIn` adds hear what they have missed, in its order. */
  end(plugIn: () => void): void {
    Backlog.current = undefined
    const known = this.heard.map(({ handlers }) => handlers.length)
    plugIn()
    for (const [at, { name, handlers, content }] of this.heard.entries())
      for (const handler of handlers.slice(known[at])) guarded(name, handler, undefined, [content])
  }
}
