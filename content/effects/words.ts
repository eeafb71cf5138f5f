import { sheet } from '../../tools/effects/effect'

const bothLanguages = [2, 1] as const

export default sheet(96, 40, async () => (await import('../art/numbers')).words, {
  critical: bothLanguages,
  job1: bothLanguages,
  job2: bothLanguages,
  job3: bothLanguages,
  job4: bothLanguages,
})
