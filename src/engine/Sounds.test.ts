import { beforeEach, expect, test, vi } from 'vitest'
import { loader } from './Loader'
import { TestTime } from './node/TestTime'
import { Sounds } from './Sounds'

const RATE = 10
const time = new TestTime()
let heard: string[]
let sounds: Sounds
let arrive: Record<string, () => void>

beforeEach(() => {
  heard = []
  arrive = {}
  const loaded = new Set<string>()
  vi.spyOn(loader, 'load').mockImplementation((url, done) => {
    arrive[url as string] = () => {
      loaded.add(url as string)
      ;(done as (sound: unknown) => void)(url)
    }
  })
  vi.spyOn(loader, 'getRes').mockImplementation(url => (loaded.has(url) ? (url as any) : undefined))
  sounds = new Sounds()
  sounds.output = {
    play(sound, loops, from) {
      heard.push(`${loops ? 'music' : 'sound'} ${sound} ${from}`)
      return {
        duration: RATE * 1000,
        stop() {
          heard.push(`stop ${sound}`)
          return from + RATE
        },
      }
    },
  }
})

test('the same music plays on, other music replaces it as soon as it is there', () => {
  sounds.playMusic('a')
  arrive.a()
  sounds.playMusic('a')
  sounds.playMusic('b')
  expect(heard).toEqual(['music a 0'])
  arrive.b()
  sounds.stopMusic()
  expect(heard).toEqual(['music a 0', 'stop a', 'music b 0', 'stop b'])
})

test('music overtaken while it loads never starts, and none starts twice', () => {
  sounds.playMusic('a')
  const firstA = arrive.a
  sounds.playMusic('b')
  sounds.playMusic('a')
  arrive.b()
  firstA()
  arrive.a()
  expect(heard).toEqual(['music a 0'])
})

test('muting keeps the place, also for music that arrives meanwhile', () => {
  sounds.musicMuted = true
  sounds.playMusic('a')
  arrive.a()
  expect(heard).toEqual([])
  sounds.musicMuted = false
  sounds.musicMuted = true
  sounds.musicMuted = false
  expect(heard).toEqual(['music a 0', 'stop a', 'music a 10'])
})

test('short sounds are heard only while they are on, and not long after their moment', () => {
  sounds.playSound('click')
  arrive.click()
  sounds.playSound('late')
  time.pass(2000)
  arrive.late()
  sounds.playSound('unwanted')
  sounds.soundMuted = true
  arrive.unwanted()
  sounds.playSound('never')
  expect(heard).toEqual(['sound click 0'])
  expect(arrive.never).toBeUndefined()
})
