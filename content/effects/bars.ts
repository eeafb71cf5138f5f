import { sheet } from '../../tools/effects/effect'

const still = [1, 1] as const

export default sheet(48, 12, async () => (await import('../art/numbers')).bars, {
  ground: still,
  lost: still,
  life: still,
  shield: still,
})
