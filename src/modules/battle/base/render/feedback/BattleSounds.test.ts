import { beforeEach, expect, test, vi } from 'vitest'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { TestTime } from '@/engine/node/TestTime'
import { BattleSounds, Music } from './BattleSounds'

const FALL = 1024
const time = new TestTime()
const sounds = new BattleSounds()
const heard = vi.spyOn(SoundControl.getInstance(), 'playSoundById').mockReturnValue()
const music = vi.spyOn(SoundControl.getInstance(), 'playMusic').mockReturnValue()
const semitones = () => heard.mock.calls.map(([, , tone]) => Math.round(12 * Math.log2(tone!.rate!)))

beforeEach(() => {
  time.pass(5000)
  vi.clearAllMocks()
})

test('monsters that fall in a row climb the five tones and come down again, and begin anew after a pause', () => {
  for (const pause of [200, 200, 200, 200, 200, 200, 700, 200, 0]) {
    sounds.play(FALL, { climbs: true })
    time.pass(pause)
  }
  expect(semitones()).toEqual([0, 3, 5, 7, 10, 12, 10, 0, 3])
})

test('special skills are heard however many shots fly, and shots make way for them', () => {
  const [SHOT, OTHER, SPECIAL] = [SoundId.thud, SoundId.slash, SoundId.rumble]
  const ids = () => heard.mock.calls.splice(0).map(([id]) => id)
  sounds.playAttack(SHOT)
  sounds.playAttack(OTHER)
  sounds.playAttack(SPECIAL, true)
  expect(ids()).toEqual([SHOT, SPECIAL])
  time.pass(200)
  sounds.playAttack(OTHER)
  expect(ids(), 'the special skill can be heard out').toEqual([])
  sounds.playAttack(SHOT, true)
  sounds.playAttack(SHOT, true)
  expect(ids(), 'one that sounds like a shot is heard too, and a whole row of them once').toEqual([SHOT])
  time.pass(400)
  sounds.playAttack(OTHER)
  expect(ids()).toEqual([OTHER])
})

test('an alarm sounds once, though its banner and its phase both call for it', () => {
  for (const id of [SoundId.bossAlarm, SoundId.newWave, SoundId.bossAlarm]) sounds.play(id)
  time.pass(1000)
  sounds.play(SoundId.newWave)
  expect(heard.mock.calls.map(([id]) => id)).toEqual([SoundId.bossAlarm, SoundId.newWave])
  time.pass(2000)
  sounds.play(SoundId.newWave)
  expect(heard).toHaveBeenCalledTimes(3)
})

test("home's music begins after the verdict's fanfare, unless the next battle has begun", () => {
  sounds.end()
  time.pass(2900)
  expect(music).not.toHaveBeenCalled()
  time.pass(200)
  expect(music.mock.calls).toEqual([[Music.home]])
  sounds.end()
  sounds.enter()
  time.pass(4000)
  expect(music).toHaveBeenCalledTimes(2)
})
