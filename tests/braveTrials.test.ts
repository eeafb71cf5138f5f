/*
 * Plays battles against monsters, in trial chapters and in the gates of an expedition, and checks
 * what they cost, pay and unlock. `Survivor` drives the pages and the runs, the client's
 * singletons are used to read or set the equipment in a run, and the server's functions tell what
 * is stored. The tests run in order on one player: the first clears chapter 1 and leaves its page
 * open, and the following ones start from there with chapter 2. Only the last test brings a player
 * of its own.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { PveBuffControl } from '@/modules/battle/base/buff/PveBuffControl'
import { PveTowerControl } from '@/modules/battle/base/tower/PveTowerControl'
import { VOPvePoolControl } from '@/modules/battle/battle_pve/drop/pool/VOPvePoolControl'
import { EquipOffer } from '@/modules/battle/battle_pve/equip/EquipOffer'
import { VOPveEquipControl } from '@/modules/battle/battle_pve/equip/VOPveEquipControl'
import { VOFightShowInfoControl } from '@/modules/battle/battle_pve/figth_ui/VOFightShowInfoControl'
import { trialHud } from '@/modules/battle/battle_pve/vos/trialHud'
import { ChapterState } from '@/modules/game_breaktrough/trialRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { LiveControl } from '@/modules/live/LiveControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { artifacts, firstArtifact, trialEquips } from '../content/braveTrials'
import { plainPieces } from '../content/equipment'
import { GearBuff } from '../content/gear/buffs'
import { equipment } from '../content/gear/equipment'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, stacksOf } from '../server/bag'
import { trialOf, trialState } from '../server/braveTrials'
import { bonusesOf, gatedCampaigns, starsOf, tellChapters } from '../server/chapters'
import { setState } from '../server/equipment'
import { lineUpOf } from '../server/lineUps'
import { openMatchOf } from '../server/matches/Match'
import { staminaOf } from '../server/stamina'
import { now } from '../server/time'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { Survivor } from './play/Survivor'
import { veteran } from './play/startGame'
import { takeRewards, takeRewardsAndChest, tap } from './play/steps'

const game = await veteran()
afterAll(() => game.stop())
const { role } = game.onServer
const survivor = new Survivor(game)
/**
 * The stored number. `staminaOf` also counts what the clock has given back since, so the two can
 * differ.
 */
const held = () => attribute(role, Attr.ROLE_ATTR_GAMEPOWER)

const bag = () =>
  VOPveEquipControl.getInstance()
    .getEquipBagArray()
    .map(({ tableData }) => tableData.id)
const candidates = () =>
  VOPvePoolControl.getInstance()
    .getEquipVOPoolArray()
    .map(({ equipId }) => equipId)
/**
 * Throws if no piece has this name and level, so a misspelt name fails here and not in a later
 * comparison.
 */
const pieceOf = (name: string, level: number): number =>
  trialEquips.find(each => each.called[1] === name && each.level === level)!.id

test('a chapter is won with chosen equipment, pays, opens the next one, and leads back to its prizes', async () => {
  await survivor.openTrials(word('trial_name'))
  await game.tap('btn_next')
  await game.tap('btn_pk')
  await game.see(word('trial_locked'))
  // What starts is the chapter that a swipe brings into view, though its picture still moves.
  const [, middle] = await game.placeOf('btn_next')
  await game.drag([140, middle], [600, middle])
  await survivor.start()
  expect(held()).toBe(90)

  // The first choice holds the battle, and a reroll brings other pieces.
  await survivor.play()
  const first = await survivor.offered()
  const { ticks } = await survivor.glance()
  await game.see('offer_3')
  await game.wait(1000)
  await game.tap('button_refresh')
  // None of the three may have been on the first offer. The tick count was read before the wait,
  // so an equal one now shows that the battle stood still all that time.
  expect((await survivor.offered()).filter(id => !first.includes(id))).toHaveLength(3)
  expect((await survivor.glance()).ticks).toBe(ticks)
  // `choose` counts from 1 and the list from 0, so `choose(2)` takes the piece at index 1.
  const [, second] = await survivor.offered()
  await survivor.choose(2)
  expect(bag()).toEqual([second])

  // No monster walks on while the panel of a broken connection covers the board.
  game.isOffline = true
  // `isOffline` is set before the line is cut, so that no new connection can succeed and the panel
  // stays until it is set back.
  game.cutLine()
  await game.see('ViewOffNet')
  const covered = await survivor.glance()
  await game.wait(3000)
  // The empty list shows that no offer is open, so it is the panel alone that holds the ticks.
  expect([await survivor.offered(), (await survivor.glance()).ticks]).toEqual([[], covered.ticks])
  game.isOffline = false
  await game.seeNo('ViewOffNet')

  // Whoever reads what a piece does closes that with a tap anywhere, and has chosen nothing yet.
  await survivor.play()
  // The second tap falls on `offer_1` while the description is still open. It may only close that,
  // so the bag keeps its single piece.
  await game.taps('ViewPveSelectEquip > bag_1', 'offer_1')
  expect([await game.sees('ViewEquipInfo'), bag()]).toEqual([false, [second]])

  // A streamer's tasks count it like any other battle.
  const counted = vi.spyOn(LiveControl.getInstance(), 'countBattle')
  await survivor.survive()
  await game.see('ViewPveFightOver > txt_time', '03:00')
  // Compares the whole list of calls, so a battle that is counted twice fails as well.
  expect(counted.mock.calls).toEqual([[true, 3]])
  expect(bag().length).toBeGreaterThan(3)
  await survivor.leave()
  expect(trialState(role, 2)).toBe(ChapterState.open)
  await game.tap('stage_3')
  await takeRewards(game)
  expect(countOf(role, firstArtifact(1))).toBe(1)
  await game.tap('btn_award')
  await game.see('ViewRoguelikeChapterReward > btn_receive')
  await survivor.confirm('ViewRoguelikeChapterReward', 'btn_close')
})

test('an upgrade keeps its slot and raises the damage; only an artifact opens level 5; a run without heroes is lost', async () => {
  // Only the Banner gets the artifact that opens its level 5. The Purse is raised to level 4 below
  // without one, and its level 5 must therefore stay out of the pool.
  give(role, [item(artifacts.find(({ opens }) => opens?.id === pieceOf('Banner', 5))!.id)])
  await survivor.start()
  // Puts a hero on the board. Without one the list of towers is empty, and taking `voRole` from
  // its first entry would throw.
  await game.tap('random_dice_me')
  const equip = VOPveEquipControl.getInstance()
  const [{ voRole: tower }] = PveTowerControl.getInstance().getTowerArrayByCamp(1)
  for (const name of ['Trophy Bone', 'Banner', 'Purse']) equip.addEquip(1, pieceOf(name, 1))
  // Measured with the Banner at level 1 already in the bag, so the rise of more than 5% below
  // comes from level 2 alone.
  const before = tower.getCurrentAttributeByType(1)
  equip.addEquip(1, pieceOf('Banner', 2))
  // The Banner came second and stays second: a higher level takes the place of the lower one
  // instead of being added at the end.
  expect(bag()).toEqual([pieceOf('Trophy Bone', 1), pieceOf('Banner', 2), pieceOf('Purse', 1)])
  expect(tower.getCurrentAttributeByType(1)).toBeGreaterThan(1.05 * before)
  for (const level of [3, 4]) equip.addEquip(1, pieceOf('Banner', level))
  // The Banner has reached level 4 and is still at index 1. Its text has to hold a single line for
  // the attack, not one for each level it went through.
  const lines = VOFightShowInfoControl.getInstance().allLinesOf(equip.getEquipBagArray()[1].tableData)
  expect(lines.filter(line => line.includes('攻击 +'))).toEqual(['全体攻击 +60%'])
  for (const level of [2, 3, 4]) equip.addEquip(1, pieceOf('Purse', level))
  expect(candidates()).toContain(pieceOf('Banner', 5))
  for (const level of [1, 4, 5]) expect(candidates()).not.toContain(pieceOf('Purse', level))

  // Refused without the card, but the wish is remembered: the test at double speed further down
  // never taps this button and relies on this tap.
  await game.tap('button_speed')
  await game.see(word('pve_no_add_speed_tips'))
  await game.until('the end', async () => {
    // A level that comes with the last second is offered no more.
    if (await game.sees('offer_1')) await survivor.choose()
    else await survivor.skip(3000)
    return game.sees('ViewPveFightOver')
  })
  await survivor.leave()
  // The lost run leaves chapter 2 open, not cleared, but the time it lasted is still recorded.
  expect(trialState(role, 2)).toBe(ChapterState.open)
  expect(trialOf(role, 2).best).toBeGreaterThan(0)
})

test.each([
  ['Banner', 'merges', GearBuff.growth],
  ['Trophy Bone', 'kills', GearBuff.proud],
  ['Purse', 'saved energy', GearBuff.hoard],
])('the %s strengthens the heroes for %s', async (name, _, buff) => {
  const isBuffed = () =>
    PveTowerControl.getInstance()
      .getTowerArrayByCamp(1)
      .flatMap(tower => PveBuffControl.getInstance().getAllBuffByTarget(tower))
      .some(({ buffId }) => buffId === buff)
  // While the run goes on, the first piece on offer that is none of these is taken, so no second
  // one of them joins. The tested piece is in the bag at level 1 already, so at most two of the
  // three can come up, and `findIndex` finds another.
  const rivals = [pieceOf('Banner', 1), pieceOf('Trophy Bone', 1), pieceOf('Purse', 1)]
  await survivor.start()
  await game.tap('random_dice_me')
  expect(isBuffed()).toBe(false)
  VOPveEquipControl.getInstance().addEquip(1, pieceOf(name, 1))
  // Plays on in steps of 2000 and stops as soon as the buff is there. The upper limit ends the
  // loop for a piece that never works, and the expectation below it then fails.
  for (let until = 2000; until < 100_000 && !isBuffed(); until += 2000) {
    await survivor.play(until)
    const offered = await survivor.offered()
    if (offered.length) await survivor.choose(offered.findIndex(id => !rivals.includes(id)) + 1)
  }
  expect(isBuffed()).toBe(true)
  await survivor.giveUpRun()
  await survivor.leave()
})

test('a piece on offer promises no effect that the team wears already', async () => {
  const stackOf = (id: number) => stacksOf(role).find(stack => stack.id === id)!
  const coat = plainPieces.find(({ effect }) => effect === equipment.torch.id)!
  // Makes the first hero of line-up 1 the owner of the coat on the server, without the pages. It
  // has to be done before the run starts with that team.
  setState(role, stackOf(coat.id), { owner: stackOf(lineUpOf(role, 1)[0]).uuid })
  await game.tap('btn_before')
  await survivor.start()
  await survivor.play()
  await game.see('offer_1')
  // Chance would offer other pieces, so two known ones are put in their place, and `offerChanged`
  // makes the page show them.
  EquipOffer.getInstance().equipIds = [pieceOf('Candle', 1), pieceOf('War Drum', 1)]
  trialHud.offerChanged()
  const linesOf = async (card: string) => (await game.see(`${card} > txt_des`)).split('\n').length
  // The coat already gives the torch's effect, so the Candle keeps only one line. The War Drum
  // shares nothing with it and keeps both.
  expect([await linesOf('offer_1'), await linesOf('offer_2')]).toEqual([1, 2])
  await survivor.choose()
  await survivor.giveUpRun()
  await survivor.leave()
  // After a cleared chapter the page stands on that one: a second tap must not pay for another.
  await game.see('combo_box', word('trial_chapter_1' as WordKey))
  // Undoes the `btn_before` from above, so that the next tests start on chapter 2 again.
  await game.tap('btn_next')
})

test('once all that is left lies on the table, nothing can be drawn anew', async () => {
  await survivor.start()
  const equip = VOPveEquipControl.getInstance()
  // All eight have reached level 3, so eight fourth levels can still come, more than an offer
  // shows. Five of them are then taken, and only those of Purse, Trophy Bone and Lucky Coin are
  // left: 8 - 5 = 3, which all lie on the table at once.
  const names = 'Purse,Trophy Bone,Lucky Coin,Medal of Honour,War Drum,Candle,Thread,Staff'.split(',')
  for (const name of names) for (const level of [1, 2, 3]) equip.addEquip(1, pieceOf(name, level))
  const drawAnew = async () => {
    EquipOffer.getInstance().open()
    await game.see('offer_1')
    return game.sees('button_refresh')
  }
  expect(await drawAnew()).toBe(true)
  for (const name of names.slice(3)) equip.addEquip(1, pieceOf(name, 4))
  expect(await drawAnew()).toBe(false)
  await survivor.choose()
  await survivor.giveUpRun()
  await survivor.leave()
})

test('at double speed a run counts as long as its own clock says', async () => {
  setAttribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD, 1)
  // Earlier runs have left a time here. Without the reset a longer one could stand in the way of
  // this run's, which is compared below.
  trialOf(role, 2).best = 0
  await survivor.start()
  const began = game.date
  while (!(await game.sees('ViewPveFightOver'))) await game.wait(1000)
  const [minutes, seconds] = (await game.see('ViewPveFightOver > txt_time')).split(':').map(Number)
  // The game's date counts milliseconds. At double speed a second of the run takes 500 and at
  // single speed 1000, so 700 tells them apart with some room for the pages: a run of 01:00 has to
  // end within 42,000.
  expect(game.date - began, 'who tapped it before they had the card has it on').toBeLessThan(
    700 * (60 * minutes + seconds),
  )
  // The server's record and the time on the page may differ by rounding, but by less than two
  // seconds.
  expect(Math.abs(trialOf(role, 2).best - 60 * minutes - seconds)).toBeLessThan(2)
  await survivor.leave()
  setAttribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD, 0)
})

test('a gate of the expedition gives its stars and opens the next; one that is given up gives none', async () => {
  await game.tap('btn_chapters')
  await survivor.start('ViewChapterMain')
  await survivor.survive()
  await survivor.leave('ViewChapterMain')
  await survivor.start('ViewChapterMain')
  await survivor.giveUpRun()
  await game.see('ViewPveFightOver')
  await survivor.leave('ViewChapterMain')
  const [{ id }] = gatedCampaigns()
  // One entry for each passed gate. The second run was given up and has added none.
  expect(starsOf(role, id, false)).toEqual([3])

  // `starsOf` hands out the stored list itself, so a push passes a gate without a battle. The
  // client learns of it only through `tellChapters`, and then shows 3 + 1 = 4.
  starsOf(role, id, false).push(1)
  tellChapters(role)
  await game.see('txt_stars', '4')
  // For more stars. A second tap on the button must not pay for another gate.
  await game.tap('gate_2')
  // Two runs, as the page has to stay on the chosen gate after the first is given up. Gates count
  // from 0 in the request, so its 1 means `gate_2`.
  for (let run = 0; run < 2; run++) {
    await survivor.start('ViewChapterMain')
    expect(openMatchOf(role)?.seats[0].wish.params).toEqual([id, 1, 0])
    await survivor.giveUpRun()
    await survivor.leave('ViewChapterMain')
  }
  await game.tap('bonus_1')
  await takeRewards(game)
  expect(bonusesOf(role, gatedCampaigns()[0], false)).toEqual([1])

  // The page opens at a bonus among passed gates. Who would rather fight goes on from there, and pays for none of them.
  starsOf(role, id, false).push(3, 3)
  tellChapters(role)
  // The page is closed and opened again because it picks its place when it opens. The stars are
  // now 3 + 1 + 3 + 3 = 10.
  await game.taps('ViewChapterMain > btn_close', 'btn_chapters')
  await game.see('txt_stars', '10')
  const stamina = held()
  // This campaign has no gate left to pass, so the button leads to the first gate of the next one.
  // It only turns the page and starts nothing, hence the same stamina.
  await game.tap('ViewChapterMain > btn_pk')
  await game.see('ViewChapterMain > txt_title', word(gatedCampaigns()[1].lvInfo[0].lvTitle))
  expect(held()).toBe(stamina)
  await game.tap('ViewChapterMain > btn_close')
})

test('stamina comes back by the clock, and is sold up to the limit of the day; an artifact awakens another', async () => {
  const before = staminaOf(role)
  // One point comes back every 360 seconds. The time is set back by 1085 seconds, which gives
  // three whole points; the 5 seconds over count for none.
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERLASTTIME, now() - 3 * 360 - 5)
  expect(staminaOf(role)).toBe(before + 3)

  // Two purchases of the day are used up, so the first tap still buys and the second is refused.
  // The sum is 3 points by the clock and 50 bought, for 40 diamonds paid once.
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERDAYBUYNUM, 2)
  const diamonds = countOf(role, ItemId.diamond)
  await survivor.open('item_power', 'ViewBuyPower')
  await game.tap('btn_cost')
  await game.see(word('trial_power_bought'))
  await game.tap('btn_cost')
  await game.see(word('roguelike_word_no_cost_time'))
  expect([held(), countOf(role, ItemId.diamond)]).toEqual([before + 53, diamonds - 40])
  await survivor.confirm('ViewBuyPower', 'btn_close')

  await survivor.open('btn_artifact', 'ViewArtifactPreview')
  await survivor.open('item_first > item_weapon', 'ViewArtifactInfo')
  await game.tap('btn_uplevel')
  await takeRewards(game)
  expect(artifacts.filter(({ id, job }) => job === 1 && countOf(role, id))).toHaveLength(2)

  await survivor.confirm('ViewArtifactInfo', 'btn_close')
  await survivor.confirm('ViewArtifactPreview', 'btn_close')
  // The clock is set to now before the stamina is emptied, or the time that has passed would be
  // credited at once. With the free purchases used up as well, the day has nothing left to sell.
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERLASTTIME, now())
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWER, 0)
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERDAYFREEBUYNUM, 2)
  // The first chapter's waits to be claimed.
  await tap(game, 'ViewRoguelikeMain > btn_pk')
  await game.see('ViewHintItem', word('claim_first', '体力', 20))
  await tap(game, 'ViewRoguelikeChapterReward > btn_receive')
  await takeRewardsAndChest(game)
  await survivor.confirm('ViewRoguelikeChapterReward', 'btn_close')
  expect(held()).toBe(20)
  // Emptied again after the reward was claimed. Nothing waits and nothing is for sale now, so the
  // button can only give a hint.
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERLASTTIME, now())
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWER, 0)
  await game.tap('ViewRoguelikeMain > btn_pk')
  await game.see('ViewHintItem', word('utils_notEnough', '体力'))
  expect(await game.sees('ViewBuyPower'), 'all that the day sells is bought').toBe(false)
  await survivor.confirm('ViewRoguelikeMain', 'btn_close')
  // A point takes 360 seconds, or 06:00, and three of them have passed since the clock was set.
  await game.see(word('roguelike_power_cd_time', '05:57'))
})

test('a run outlasts a cut line; a page that is loaded anew gives it up at once, and blocks nothing', async () => {
  const ben = await anotherVeteran(game)
  // Hides the file's `role`: the server checks from here on concern the second player, while
  // `held` and `survivor` still belong to the first.
  const { role } = ben.onServer
  const runner = new Survivor(ben)
  await runner.openTrials(word('trial_name'))
  await runner.start()
  await runner.survive(20_000)
  ben.cutLine()
  // Only the line was cut and `isOffline` was never set, so the connection can come back by
  // itself. The run then has to go on to its end and clear the chapter.
  await game.wait(4000)
  await runner.survive()
  await runner.leave()
  expect(trialState(role, 1)).toBe(ChapterState.cleared)

  const stamina = staminaOf(role)
  await runner.start()
  expect(staminaOf(role)).toBeLessThan(stamina)
  await ben.wait(12_000)
  // From here `again` stands for the player's page in place of `ben`. The run was still open on
  // the server when the page was loaded anew.
  const again = await reload(game, ben)
  const reloaded = game.date
  await again.see('ViewHomePage')
  await again.see(word('pve_fight_giveup_login'))
  expect([game.date - reloaded < 2000, openMatchOf(role)]).toEqual([true, undefined])
  // The stamina that the start had cost is given back, although the run itself is over.
  expect(staminaOf(role)).toBe(stamina)
  expect(trialState(role, 2)).toBe(ChapterState.open)
  expect(trialOf(role, 2).best, 'the time that was held counts').toBeGreaterThan(8)
})
