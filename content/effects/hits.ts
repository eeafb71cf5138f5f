import { sheet } from '../../tools/effects/effect'

const quick = [6, 0.035] as const
const slower = [8, 0.04] as const

export default sheet(64, 64, async () => (await import('../art/hits')).default, {
  cross: quick,
  leaves: slower,
  gore: slower,
  hearts: slower,
  punch: quick,
  rings: quick,
  chips: slower,
  claws: slower,
  splash: quick,
  glitter: slower,
  frost: slower,
})
