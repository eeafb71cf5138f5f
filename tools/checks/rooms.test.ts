import { expect, test } from 'vitest'
import { faultsOf } from './rooms'

test.each([
  [
    'src/common/net/SocketClient.ts',
    "import { Socket } from '@/engine/Socket'\nexport class SocketClient {}",
    0,
  ],
  ['src/engine/Socket.ts', "import {\n  a,\n  b,\n} from '../utils/HashMap'\nexport class Socket {}", 1],
  [
    'src/common/scene/SceneManager.ts',
    "export class SceneManager { a = () => import('@/modules/home/Home') }",
    1,
  ],
  ['src/modules/home/Home.ts', "import type { Mall } from '@/modules/mall/Mall'\nexport class Home {}", 0],
  [
    'src/modules/battle/base/tower/Tower.ts',
    "import { Sprite } from '@/engine/Sprite'\nexport class Tower {}",
    1,
  ],
  [
    'src/modules/battle/base/render/TowerRender.ts',
    "import { Sprite } from '@/engine/Sprite'\nexport class TowerRender {}",
    0,
  ],
  ['src/utils/HashMap.ts', 'export class Hashmap {}', 1],
  ['src/utils/index.ts', "export * from './HashMap'", 1],
  ['src/main.ts', "import { GameEntry } from './GameEntry'", 0],
  ['content/tasks.ts', "import type { Role } from '../server/roles'", 1],
])('%s: %s', (file, text, faults) => {
  expect(faultsOf(file, text)).toHaveLength(faults)
})
