import { expect, test } from 'vitest'
import { place } from '../../content/art/icons'
import { picture } from '../../content/art/svg'
import { render } from './render'

test.each([32, 62])('a shadow that is a whole number of pixels wide can be drawn: %i', async size => {
  const { width } = await render(picture('', 100, 100, place('person-dark', 6.5, 12.5, size)))
  expect(width).toBe(200)
})
