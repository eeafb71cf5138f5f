import { sheet } from '../../tools/effects/effect'

/** Those of the first heroes: a beginner's battle needs no others, and they load in a third of the time. */
export default sheet(96, 96, async () => (await import('../art/bursts')).default, {
  explosion: [10, 0.04],
  lightning: [10, 0.04],
  flames: [10, 0.045],
})
