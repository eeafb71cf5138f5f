import type { Look } from './lookAt'

/** Game time after which a player gives up waiting. */
const PATIENCE_MS = 15_000
const GLANCE_MS = 100

/** What a person does with the game. The same steps play it in Node and in a real page. */
export abstract class Player {
  /** Files that cannot be had, as long as they stand here: "resource/gui/basic_component.fui". */
  readonly lost: Set<string>

  constructor(lost: readonly string[] = []) {
    this.lost = new Set(lost)
  }

  /** Lets time pass; frames run as on a device. */
  abstract wait(ms: number): Promise<void>
  abstract stop(): Promise<void>
  protected abstract look<K extends keyof Look>(
    question: K,
    ...about: Parameters<Look[K]>
  ): Promise<ReturnType<Look[K]>>
  protected abstract press(x: number, y: number): Promise<void>

  /** Waits for a thing and taps its middle. Whatever covers it gets the tap instead, as for a player. */
  async tap(name: string): Promise<void> {
    const [x, y] = await this.await(name, () => this.look('place', name))
    await this.press(x, y)
  }

  /** Waits for a thing, and for a text on it if one is given. Gives what is written on it. */
  see(name: string, text?: string): Promise<string> {
    return this.await(text === undefined ? name : `${name} with "${text}"`, async () => {
      const written = await this.look('text', name)
      return text === undefined || written?.includes(text) ? written : undefined
    })
  }

  /** The visible tree as indented text. */
  screen(): Promise<string> {
    return this.look('screen')
  }

  private async await<T>(what: string, ask: () => Promise<T | undefined>): Promise<T> {
    for (let waited = 0; waited <= PATIENCE_MS; waited += GLANCE_MS) {
      const answer = await ask()
      if (answer !== undefined) return answer
      await this.wait(GLANCE_MS)
    }
    throw new Error(`There is no ${what}. On the screen:\n${await this.screen()}`)
  }
}
