import { expect, it } from 'vitest'
import { InputSprite } from './InputSprite'

it('fires for what the player writes, and lets a handler shorten it', () => {
  const input = new InputSprite()
  const heard: string[] = []
  input.on('input', input, () => {
    heard.push(input.text)
    input.text = input.text.slice(0, 3)
  })
  input.text = 'code'
  input.type('codes')
  expect([heard, input.text]).toEqual([['codes'], 'cod'])
})

it('takes the focus only while it is enabled', () => {
  const input = new InputSprite()
  input.enabled = false
  input.offAll('click')
  input.event('click')
  expect(input.focused).toBe(false)
  input.enabled = true
  input.event('click')
  expect(input.focused).toBe(true)
})

it('leaves out what nobody can see in a pasted text', () => {
  const input = new InputSprite()
  input.type('\u202d1001\u202c\t7\n👨‍👩‍👧')
  expect(input.text).toBe('1001 7\n👨‍👩‍👧')
})
