import { TestTime } from '../../src/engine/node/TestTime'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { TweenControl } from '../../src/uikit/uikit_extension_core/tween/TweenControl'
import type { Figure } from '../bench'

const OBJECTS = 2000
const TICKS = 2000

/** One frame tick with many objects that do next to nothing: what the tick itself costs, and leaves to clear away. */
export async function bench(): Promise<Figure[]> {
  const time = new TestTime()
  const ticks = TweenControl.getInstance()
  // The first tick brings all the time since somebody else's last one.
  time.pass(TICK_MS, TICK_MS)
  let passed = 0
  for (let i = 0; i < OBJECTS; i++) {
    ticks.addTween({
      refresh(delta) {
        passed += delta
      },
    })
  }
  const run = (): void => time.pass(TICKS * TICK_MS, TICK_MS)
  run()
  const heap = process.memoryUsage().heapUsed
  const start = performance.now()
  run()
  const took = performance.now() - start
  const left = process.memoryUsage().heapUsed - heap
  if (passed !== 2 * TICKS * TICK_MS * OBJECTS) throw new Error(`Some objects were not ticked: ${passed}`)
  return [
    { name: `tick of ${OBJECTS} objects`, value: took / TICKS, unit: 'ms' },
    { name: `tick of ${OBJECTS} objects, allocated`, value: Math.max(0, left) / TICKS, unit: 'bytes' },
  ]
}
