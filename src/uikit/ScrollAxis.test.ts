import { beforeEach, expect, test } from 'vitest'
import { PullSpeed } from './PullSpeed'
import { ScrollAxis } from './ScrollAxis'

let axis: ScrollAxis
beforeEach(() => {
  axis = new ScrollAxis()
  axis.max = 1000
  axis.view = 500
})

/** Runs to rest in steps of 16 ms; all positions on the way. */
function run(from = 0): number[] {
  const way: number[] = []
  for (let now = from; axis.moving && now < 10000; now += 16) {
    axis.step(now)
    way.push(axis.position)
  }
  expect(axis.moving).toBe(false)
  return way
}

test('glides on without ever speeding up, and the same at any frame rate', () => {
  axis.release(0, 1)
  const way = run()
  const steps = way.slice(1).map((place, index) => place - way[index])
  for (let index = 1; index < steps.length; index++)
    expect(steps[index]).toBeLessThanOrEqual(steps[index - 1])
  expect(axis.position).toBeGreaterThan(450)

  const other = new ScrollAxis()
  other.max = 1000
  other.release(0, 1)
  other.step(160)
  expect(other.position).toBeCloseTo(way[10], 6)
})

test('runs over the edge softly, without a jump in speed, and comes back to rest on it', () => {
  axis.jump(900)
  axis.release(0, 3)
  const way = run()
  const top = Math.max(...way)
  expect(top).toBeGreaterThan(1020)
  expect(top).toBeLessThan(1150)
  const steps = way.slice(1).map((place, index) => place - way[index])
  for (let index = 1; index < steps.length; index++)
    expect(Math.abs(steps[index] - steps[index - 1])).toBeLessThan(20)
  expect(axis.position).toBe(1000)
  expect(Math.min(...way.slice(way.indexOf(top)))).toBe(1000)
})

test('without softness it stops at the edge', () => {
  axis.soft = false
  axis.jump(900)
  axis.release(0, 3)
  expect(Math.max(...run())).toBe(1000)
  axis.hold()
  axis.drag(50)
  axis.drag(-10)
  expect(axis.position).toBe(990)
})

test('beyond the edge the finger meets resistance, and a caught bounce does not jump', () => {
  axis.hold()
  axis.drag(-100)
  expect(axis.position).toBeLessThan(-30)
  expect(axis.position).toBeGreaterThan(-100)
  const caught = axis.position
  axis.release(0, 0)
  axis.hold()
  axis.drag(0)
  expect(axis.position).toBeCloseTo(caught, 6)
  axis.drag(100)
  expect(axis.position).toBeCloseTo(0, 6)
})

test('a pull reaches its goal exactly and never runs past it', () => {
  axis.pullTo(300, 0, 20)
  expect(Math.max(...run())).toBe(300)
})

test('a shift of the space leaves the movement as it is', () => {
  axis.pullTo(300, 0)
  axis.step(50)
  const before = axis.position
  axis.shift(40)
  axis.step(50)
  expect(axis.position).toBeCloseTo(before + 40, 6)
  run(50)
  expect(axis.position).toBe(340)
})

test('the speed of a finger is that of its last moments', () => {
  const speed = new PullSpeed()
  speed.start(0, 0)
  for (let now = 10; now <= 500; now += 10) speed.add(now, now < 400 ? 0 : (now - 400) * 2)
  expect(speed.at(500)).toBeCloseTo(2, 1)
  expect(speed.at(560)).toBeLessThan(1.5)
  expect(speed.at(700)).toBe(0)
  speed.start(0, 0)
  speed.add(150, 300)
  expect(speed.at(150)).toBe(2)
})
