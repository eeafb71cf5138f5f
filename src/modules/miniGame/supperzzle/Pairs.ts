import type { MiniGameSupperzzle } from '@/staticdata/minigames'
import { RandomUtils } from '@/utils/RandomUtils'

export interface Card {
  readonly m_heroID: number
  readonly m_heroUrl: string
  m_showState: 'face down' | 'face up' | 'paired'
}

/** The rules of the card pairs: two cards at a time, within a budget of steps. */
export class Pairs {
  readonly cards: readonly Card[]
  private m_reversalNum = 0

  constructor(private readonly level: MiniGameSupperzzle) {
    const deck = level.cardID.flatMap((m_heroID, kind) =>
      Array.from(
        { length: level.cardNum[kind] },
        (): Card => ({ m_heroID, m_heroUrl: level.heroUrl[kind], m_showState: 'face down' }),
      ),
    )
    this.cards = deck.map((_, at) => {
      const drawn = RandomUtils.randomMinMaxInt(at, deck.length - 1)
      ;[deck[at], deck[drawn]] = [deck[drawn], deck[at]]
      return deck[at]
    })
  }

  /** Those that lie face up without a partner. Two of them are unlike, and go back before the next is turned. */
  get open(): Card[] {
    return this.cards.filter(card => card.m_showState === 'face up')
  }

  get stepsLeft(): number {
    return Math.max(0, this.level.levelTime - Math.floor(this.m_reversalNum / 2))
  }

  get isWon(): boolean {
    return this.cards.every(card => card.m_showState === 'paired')
  }

  /** Tells whether the card could be turned. */
  turn(card: Card): boolean {
    if (card.m_showState !== 'face down' || !this.stepsLeft) return false
    if (this.open.length > 1) this.turnBack()
    const [other] = this.open
    this.m_reversalNum++
    card.m_showState = 'face up'
    if (other?.m_heroID === card.m_heroID) other.m_showState = card.m_showState = 'paired'
    return true
  }

  turnBack(): void {
    for (const card of this.open) card.m_showState = 'face down'
  }
}
