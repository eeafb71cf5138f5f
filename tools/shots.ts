import { rm } from 'node:fs/promises'
import { theme } from '../content/theme'
import { ladderOf } from '../server/ladder'
import { Duelist } from '../tests/play/Duelist'
import { PICTURES, startPage } from '../tests/play/startPage'
import { buildContent } from './content'
import { prepareMachine } from './machine'

/** Long enough for a screen's pictures to come and its movements to end. */
const SETTLE_MS = 900
const BATTLE_PICTURE_MS = 20_000
/** The battle's waiting is skipped, its banners are not: they must leave before a picture. */
const BANNER_MS = 2500
/** The end screen counts its numbers up. */
const END_MS = 2500
const WINDOWS = [
  ['tall', 640, 1386],
  ['wide', 1280, 720],
] as const

/** Plays the main road through the game and keeps a picture of each station in `pictures/shots/`. */
prepareMachine()
await buildContent()
// Battles differ in length: pictures of an earlier one must not stay among the new.
await rm(PICTURES, { recursive: true, force: true })
const game = await startPage()
const duelist = new Duelist(game)

async function station(name: string, thing?: string): Promise<void> {
  if (thing) await game.see(thing)
  await game.wait(SETTLE_MS)
  await game.picture(name)
}

/** A whole battle against the robot that the server picks, played by pointer. */
async function battle(): Promise<void> {
  await game.tap('pvpModerl')
  await station('8-matching', 'ViewMatching')
  await game.see('item_other')
  await game.wait(1400)
  await game.picture('8-opponent')
  await game.see('playerInfo')
  await game.picture('8-players-loading')
  await station('9-battle-000s', 'random_dice_me')
  for (let ms = BATTLE_PICTURE_MS; await duelist.play(ms); ms += BATTLE_PICTURE_MS) {
    await game.wait(BANNER_MS)
    await game.picture(`9-battle-${String(ms / 1000).padStart(3, '0')}s`)
  }
  await game.see('ViewPvpEnd')
  // The pictures of a victory are wanted in any case.
  if (!ladderOf(game.onServer.role).tally.winNum) {
    await duelist.goHome()
    duelist.disarmNextRobot()
    await duelist.findBattle()
    await duelist.play()
  }
  await game.wait(END_MS)
  await game.picture('10-victory')
  await game.tap('btn_ensure')
  await game.wait(END_MS)
  await game.picture('10-rewards')
  await duelist.goHome()
  await station('11-home-after-battle')
}

async function battlesLeft(): Promise<void> {
  await duelist.findBattle()
  await duelist.giveUp()
  await game.wait(END_MS)
  await game.picture('12-given-up')
  await duelist.goHome()
  await duelist.findBattle()
  await game.open()
  await station('13-reload-in-battle', 'ViewAlert')
}

try {
  await game.see('txt_percent')
  await game.picture('1-loading')
  await station('2-server-choice', 'btn_begin')
  await game.tap('btn_select')
  await station('3-server-list', 'list_all')
  await game.tap('btn_close')
  await game.seeNo('list_all')
  await game.tap('btn_begin')
  await station('4-create-role', 'btn_create')
  await game.tap('btn_create')
  await game.reachHome()
  await station('5-home')
  for (const [name, width, height] of WINDOWS) {
    await game.page.setViewportSize({ width, height })
    await station(`5-home-${name}`)
  }
  await game.page.setViewportSize(theme.stage)
  await game.open()
  await game.see('opening')
  await game.reachHome()
  await station('6-home-after-reload')
  await game.tap('entrance_mail')
  await station('7-mail', 'list_email')
  await game.tap('btn_close')
  await game.seeNo('list_email')
  await battle()
  await battlesLeft()
} finally {
  await game.stop()
}
console.log('The pictures are in pictures/shots/.')
