import { expect, test } from 'vitest'
import { filesOf } from '@/common/scene/filesOf'
import { UI_ViewAlert } from '@/guicode/viewuicode/basic_component'
import { UI_ViewGameServeChoose } from '@/guicode/viewuicode/game_servechoose'
import { titleFiles } from './firstConfig'

test('what the views of the title need is fetched beside the game script, and no other package', () => {
  const needed = [UI_ViewAlert, UI_ViewGameServeChoose].flatMap(filesOf)
  const names = needed.map(({ assetName }) => assetName).filter(name => /\.(fui|png)$/.test(name))
  expect(
    titleFiles()
      .filter(name => name.startsWith('gui/'))
      .sort(),
  ).toEqual([...new Set(names)].sort())
})
