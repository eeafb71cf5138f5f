/*
 * Runs the control against a fake output that writes each play into `heard`, with a table of one
 * sound. Mute flags live in the shared `sounds`, and choices in storage, so a second control
 * stands for a restart.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { loader } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import { sounds } from '@/engine/Sounds'
import { SoundConfig } from '@/staticdata/player'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { SoundControl } from './SoundControl'

const time = new TestTime()
const IMPACT = 2001
let heard: string[]

beforeEach(() => {
  heard = []
  useTables(rows(SoundConfig, [{ id: IMPACT, url: 'sound/impact.mp3' }]))
  // Answers at once with the url as the sound, so that `heard` can name what was played.
  vi.spyOn(loader, 'load').mockImplementation((url, done) => (done as (sound: unknown) => void)(url))
  vi.spyOn(loader, 'getRes').mockImplementation(url => url as any)
  sounds.output = {
    play(sound, loops) {
      heard.push(`${loops ? 'music' : 'sound'} ${sound}`)
      return { duration: 300, stop: () => 0 }
    },
  }
})

test('sounds play by their number; many effects at once are thinned out', () => {
  const control = new SoundControl()
  // The table has no row 7, so nothing is played.
  control.playSoundById(7)
  control.playSoundById(IMPACT)
  expect(heard.splice(0)).toEqual(['sound resource/sound/impact.mp3'])
  // Only effects count towards the limit of 8; the plain play before took no place.
  for (let i = 0; i < 50; i++) control.playSoundById(IMPACT, true)
  expect(heard.splice(0).length).toBe(8)
  // Longer than the 300 of a sound, so the effects have given their places back.
  time.pass(400)
  control.playSoundById(IMPACT, true)
  expect(heard.length).toBe(1)
})

test("the device remembers the player's choice, but not what is muted for the moment", () => {
  const control = new SoundControl()
  control.chooseSound(false)
  // Set directly, this never reaches storage, unlike `chooseSound`.
  control.musicMuted = true
  const restarted = new SoundControl()
  expect([restarted.soundMuted, restarted.musicMuted]).toEqual([true, false])
  restarted.chooseSound(true)
  restarted.playMusic('sound/main.mp3')
  restarted.playSoundById(IMPACT)
  expect(heard).toEqual(['music resource/sound/main.mp3', 'sound resource/sound/impact.mp3'])
})

test('a host that hushes the music, hides the game and ends its quiet meanwhile finds the music on again', () => {
  const control = new SoundControl()
  control.hush(true)
  control.sleep()
  // During sleep this changes only the state kept for waking, so the music is still muted on the
  // next line.
  control.hush(false)
  expect(control.musicMuted).toBe(true)
  control.wake()
  expect([control.musicMuted, control.soundMuted]).toEqual([false, false])
})

test('a host without sound stays silent whatever is chosen', () => {
  const control = new SoundControl()
  control.isSound = false
  // Stores the choice, but the setter keeps the sound muted while `isSound` is false.
  control.chooseSound(true)
  control.playSoundById(IMPACT)
  expect([heard, control.soundMuted]).toEqual([[], true])
})
