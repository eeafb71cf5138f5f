import { sheet } from '../../tools/effects/effect'

const still = [1, 1] as const
const flickering = [4, 0.05] as const
const turning = [8, 0.035] as const

export default sheet(56, 56, async () => (await import('../art/shots')).default, {
  fireball: flickering,
  star: [3, 0.03],
  arrow: still,
  blood: flickering,
  sword: still,
  love: flickering,
  glove: still,
  boomerang: turning,
  rock: [8, 0.06],
  axe: turning,
  water: still,
  rocket: flickering,
  breath: flickering,
  icicle: still,
  energy: still,
  revenge: still,
  menace: still,
  ray: still,
})
