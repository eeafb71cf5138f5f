import { expect, test } from 'vitest'
import { isHostPicture } from './isHostPicture'

test.each([
  ['https://thirdwx.qlogo.cn/mmopen/a/132', true],
  ['https://game.example/a.png', false],
  ['https://game.example/a.qlogo.cn/a.png', false],
  ['https://qlogo.cn.game.example/a.png', false],
  ['https://a.qlogo.cn@game.example/a.png', false],
  ['//a.qlogo.cn/a.png', false],
])('others see the picture at %s: %s', (address, isShown) => {
  expect(isHostPicture(address)).toBe(isShown)
})
