import { expect, test } from 'vitest'
import { RATE, render } from './render'
import { line, pitch, type Sound } from './sound'

const bell: Sound = {
  seconds: 1,
  volume: 0.5,
  echo: 0.3,
  tracks: [
    {
      instrument: { tones: [1, 0.5], attack: 0.01, fade: 0.3 },
      volume: 1,
      notes: line(0.5, '. A3+E4'),
    },
  ],
}

test('a loop closes without a leap: what rings on at its end sounds at its beginning', () => {
  const samples = render({ ...bell, loops: true })
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)
  expect(peak).toBeCloseTo(0.5, 5)
  expect(Math.abs(samples[RATE - 1] - samples[0])).toBeLessThan(0.05)
  expect(samples.subarray(0, RATE / 2).some(sample => Math.abs(sample) > 0.05)).toBe(true)
  expect(samples.subarray(RATE)).toEqual(samples.subarray(0, samples.length - RATE))
  expect(() => render({ ...bell, seconds: 1.5, loops: true })).toThrow()
})

test('a sound that does not loop begins in silence and ends with its time', () => {
  const samples = render(bell)
  expect(samples).toHaveLength(RATE)
  expect(samples.subarray(0, RATE / 2).every(sample => sample === 0)).toBe(true)
  expect(samples.slice(-20).every(sample => Math.abs(sample) < 0.01)).toBe(true)
})

test('notes have their pitches', () => {
  expect(pitch('A4')).toBe(440)
  expect(pitch('C4')).toBeCloseTo(261.63, 2)
  expect(pitch('Bb3')).toBeCloseTo(pitch('A#3'), 9)
  expect(() => pitch('H4')).toThrow()
})
