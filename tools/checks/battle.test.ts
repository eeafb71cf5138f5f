import { expect, it } from 'vitest'
import { unsureIn } from './battle'

const SIMULATION = 'src/modules/battle/base/tower/BOTower.ts'

it.each([
  [SIMULATION, 'const now = Date.now()', 1],
  [SIMULATION, 'if (Math.random() < rate) hit()', 1],
  [SIMULATION, 'hp *= 2 ** wave', 1],
  [SIMULATION, 'x += Math.cos(angle)\ny += Math.sin(angle)', 2],
  [SIMULATION, 'if (Math.atan2(dy, dx) > 1) miss()', 1],
  [SIMULATION, 'bullet.rotation = Math.atan2(dy, dx)', 0],
  [SIMULATION, '/** Not\n * Math.pow. */ const far = Math.sqrt(x) // nor Date', 0],
  [SIMULATION, "find('!**/*.test.ts')\nhp **= 2\nhp **= 3 /* twice */", 2],
  ['src/utils/PointCheat.ts', 'Math.hypot(dx, dy)', 1],
  ['src/modules/battle/base/render/RoleTower.ts', 'Math.random()', 0],
])('%s: %s', (file, text, faults) => {
  expect(unsureIn(file, text)).toHaveLength(faults)
})
