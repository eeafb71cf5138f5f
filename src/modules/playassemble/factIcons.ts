import { withCommas } from '@/engine/text/withCommas'
import { livesLeft } from './lives'

/** What the small pictures on the modes' cards stand for. */
export const FACT_DRAWINGS = {
  wins: 'trophy',
  lives: 'red-heart',
  battles: 'crossed-swords',
  score: 'glowing-star',
  rank: 'sports-medal',
  help: 'handshake',
  stamina: 'high-voltage',
} as const

export const factIcon = (fact: keyof typeof FACT_DRAWINGS): string => `__dynamics/mode_fact_${fact}.png`

export const runFacts = ({ winNum, failNum }: { winNum: number; failNum: number }, lives?: number) => [
  fact('wins', winNum),
  fact('lives', livesLeft(failNum, lives)),
]

export const fact = (kind: keyof typeof FACT_DRAWINGS, text: string | number) => ({
  icon: factIcon(kind),
  text: typeof text === 'number' ? withCommas(text) : text,
})
