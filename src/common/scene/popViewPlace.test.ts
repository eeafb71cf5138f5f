/*
 * Each row gives a place number, an anchor and the expected corner.
 */
import { expect, test } from 'vitest'
import { popViewPlace } from './popViewPlace'

const screen = { width: 640, height: 1136 }
const view = { width: 200, height: 100 }
const middle = { x: 300, y: 500, width: 60, height: 40 }

// Place 1 stands after the anchor across and before it down: x = 300 + 60 = 360, y = 500 - 100 =
// 400.
test.each([
  [0, middle, [220, 518]],
  [1, middle, [360, 400]],
  [2, middle, [100, 400]],
  [3, middle, [100, 540]],
  [4, middle, [360, 540]],
  [5, middle, [230, 400]],
  [6, middle, [230, 540]],
  [7, middle, [100, 470]],
  [8, middle, [360, 470]],
  // Kept on the screen.
  [1, { ...middle, x: 580, y: 50 }, [440, 0]],
  [3, { ...middle, x: 100, y: 1100 }, [0, 1036]],
  [6, { ...middle, x: 10 }, [0, 540]],
])('place %i beside %o', (place, anchor, corner) => {
  expect(popViewPlace(place, anchor, view, screen)).toEqual(corner)
})
