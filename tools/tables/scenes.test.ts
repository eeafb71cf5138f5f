import { expect, test } from 'vitest'
import { sceneTable } from './scenes'

test('the scene table has the rows of all features, each id once', () => {
  const files = {
    'task/scenes.ts': { taskScenes: { main: { id: 5, center: 1 } } },
    'mall/scenes.ts': {},
  } as const
  expect(sceneTable(files)).toEqual({ 5: { center: 1 } })
  const again = { ...files, 'mall/scenes.ts': { mallScenes: { shop: { id: 5 } } } }
  expect(() => sceneTable(again)).toThrow(
    'id 5: main in task/scenes.ts and shop in mall/scenes.ts. 6 is free.',
  )
})
