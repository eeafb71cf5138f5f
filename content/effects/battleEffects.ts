import { sheet } from '../../tools/effects/effect'

export default sheet(96, 96, async () => (await import('../art/bursts')).default, {
  // The genie hits only as long as it lasts, and needs half a second.
  whirlwind: [10, 0.06],
  blast: [10, 0.05],
  quake: [10, 0.06],
  // These land after a third of their time.
  meteor: [12, 0.05],
  pears: [12, 0.05],
  // Together with the hammer that brings it.
  boulder: [16, 0.07],
})
