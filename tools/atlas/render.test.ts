import { expect, test } from 'vitest'
import { place } from '../../content/art/icons'
import { picture } from '../../content/art/svg'
import { render } from './render'

test('a drawing whose shadow is a whole number of pixels wide can be drawn at every place', async () => {
  const { width } = await render(picture('', 100, 100, place('person-dark', 6.5, 12.5, 62)))
  expect(width).toBe(200)
})
