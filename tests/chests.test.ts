/*
 * Opens chests in every way the game offers: from the bag, for keys, for diamonds, by choice and
 * many at once, and compares the panels with what the server's bag holds afterwards. Goods are put
 * into the bag or taken out directly on the server, and the client reacts as it would in play. All
 * tests share one new player, so most measure against a count taken at their start, and each has
 * to close its panels and use up its chests for the next.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import { withRandomChestInfo } from '@/modules/gameItems/chests'
import { flyRewards } from '@/modules/gameItems/flyItem/flyRewards'
import { rewardsOfBox } from '@/modules/gameItems/vos/randomChestRewards'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { buyExchange } from '@/modules/mall/purchases'
import { confirmGoods } from '@/modules/mall/shelves/wares'
import { VoRandShopControl } from '@/modules/mall/vo/VoRandShopControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { RandShopItemTableData } from '@/staticdata/shop'
import { chests, GOLDEN_KEY, RandomChest } from '../content/chests'
import { allHeroes, heroId } from '../content/heroes'
import { unlockGradeOf } from '../content/heroUnlocks'
import { Shop } from '../content/mall'
import { diamonds } from '../content/prizes'
import { item } from '../content/rows'
import { seasons } from '../content/seasons'
import { change, countOf, give, stacksOf, take } from '../server/bag'
import { openChests } from '../server/chests'
import { levelRowOf } from '../server/heroes'
import { sendMail } from '../server/mailbox'
import { int64Of } from '../server/wire'
import { type NodeGame, newPlayer } from './play/startGame'

const REWARDS = 'ViewOpenCompensateRewardInfo'

let game: NodeGame
beforeAll(async () => {
  game = await newPlayer()
})
afterAll(() => game.stop())

const held = (id: number) => countOf(game.onServer.role, id)
const gets = (id: number, count = 1) => give(game.onServer.role, [item(id, count)])
/**
 * Adds up the cards held of all heroes of one quality, so several cards of the same hero count
 * each.
 */
const cards = (quality: number) =>
  allHeroes.reduce((sum, hero) => sum + (hero.quality === quality ? held(hero.id) : 0), 0)

/**
 * Waits until the target shows and then 600 ms more before the finger comes down, since panels
 * here follow one another.
 */
async function tap(name: string): Promise<void> {
  await game.see(name)
  await game.wait(600)
  await game.tap(name)
}

test("neither a chest nor the day's goods bring a hero who opens later", () => {
  const { role } = game.onServer
  // Heroes whose unlock grade is above the first, without those the player holds already.
  const later = allHeroes.filter(({ id, name }) => unlockGradeOf(name) > 1 && !held(id)).map(({ id }) => id)
  const shelf = VoRandShopControl.getInstance().classifyObj.get(Shop.daily)!.vecPositions
  const sold = shelf.map(({ shopItemID }) => RandShopItemTableData.getData(shopItemID)!.give[0].dropID)
  // Contents are drawn by chance, so twenty chests are opened for a fair sample. The filter below
  // leaves the offending ids, which a failure then prints.
  const found = Array.from({ length: 20 }, () => openChests(role, chests.wooden.id)).flat()
  expect([...sold, ...found.map(({ dropID }) => dropID)].filter(id => later.includes(id))).toEqual([])
})

test('chests in the bag open one after the other: show, cards, rewards, next', async () => {
  const [commons, legends] = [cards(1), cards(4)]
  gets(RandomChest.legend)
  gets(chests.wooden.id)
  await game.see('itemCard', 'x3')
  // Left alone, the show ends by itself.
  await game.see(REWARDS, '还有1个')
  // Six common cards have come while the legend chest is still in the bag, so the wooden one
  // opened first although it was given second.
  expect([cards(1), held(RandomChest.legend)]).toEqual([commons + 6, 1])
  await tap('btn_confirm')
  await game.until('a legend', () => cards(4) === legends + 1)
  await tap('btn_confirm')
  await game.seeNo(REWARDS)
})

test('keys open a chest from its pop-up; the show is skipped, and the same is bought again', async () => {
  gets(GOLDEN_KEY, 2)
  await game.wait(100)
  go.chestInfo(chests.golden.id)
  await game.see('list_money', String(chests.golden.gold))
  // Two keys don't pay for ten chests, so the pop-up has to stay open. The single chest then takes
  // one key and buying again takes the other, which leaves none.
  await tap('btn_confirm_cost_ten')
  await game.see('ViewChestInfo')
  await tap('btn_confirm_cost_one')
  await tap('btn_skip')
  await tap('btn_buy')
  await tap('btn_skip')
  await tap('btn_confirm')
  expect([held(GOLDEN_KEY), held(chests.golden.id)]).toEqual([0, 0])
})

test('who is led from the offer of another chest to unclaimed diamonds sees what they claim there', async () => {
  const { role } = game.onServer
  // Fills the diamonds up to exactly 200, whatever the earlier chests brought.
  gets(ItemId.diamond, 200 - held(ItemId.diamond))
  await game.wait(100)
  buyExchange(814013)
  await tap('btn_skip')
  // With no diamonds left, buying again can't be paid, and the 250 that wait in the mail are where
  // the player is led.
  take(role, [item(ItemId.diamond, held(ItemId.diamond))])
  sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [diamonds(250)] })
  await tap('btn_buy')
  await game.seeNo(REWARDS)
  await tap('礼物')
  await tap('btn_get')
  await game.see(REWARDS, 'x250')
  await tap('btn_confirm')
  await tap('ViewEmail > btn_close')
})

test('ten chests for keys offer no further ten while nine are still to be opened', async () => {
  gets(GOLDEN_KEY, 20)
  await game.wait(100)
  buyExchange(813003)
  await tap('btn_skip')
  await game.see(REWARDS, '还有9个')
  // Ten of the twenty keys are still there, so it is the nine waiting chests, not a lack of keys,
  // that hide the offer.
  expect(await game.sees('btn_buy')).toBe(false)
  // Clears away the nine chests and the ten keys, so that confirming closes the panel instead of
  // opening the next chest.
  take(game.onServer.role, [item(chests.golden.id, 9), item(GOLDEN_KEY, 10)])
  await tap('btn_confirm')
  await game.seeNo(REWARDS)
})

test('who would pay diamonds for a chest may use the key that they hold', async () => {
  gets(GOLDEN_KEY)
  await game.wait(100)
  const before = held(ItemId.diamond)
  confirmGoods(item(chests.golden.id), diamonds(200), () => {})
  await game.see('btn_confirm_cost', '200')
  await tap('btn_confirm_cost_one')
  await tap('btn_skip')
  await tap('btn_confirm')
  expect(held(GOLDEN_KEY)).toBe(0)
  // The key paid and the chest itself held diamonds, so there are more than before; paying the
  // price of 200 would show here.
  expect(held(ItemId.diamond)).toBeGreaterThan(before)
})

test('or the one that waits in their mail', async () => {
  sendMail(game.onServer.role, { title: '钥匙', fromName: '邮差', msg: '', annex: [item(GOLDEN_KEY)] })
  await game.wait(200)
  confirmGoods(item(chests.golden.id), diamonds(200), () => {})
  // No key is in the bag yet, so this first tap leads to the mail. After the key is claimed, the
  // same button, tapped again below, spends it.
  await tap('btn_confirm_cost_one')
  await tap('钥匙')
  await tap('btn_get')
  await tap('btn_confirm')
  await tap('ViewEmail > btn_close')
  await tap('btn_confirm_cost_one')
  await tap('btn_skip')
  await tap('btn_confirm')
  expect(held(GOLDEN_KEY)).toBe(0)
})

test('a choice that is put off blocks no other chest, and the server allows no other choice than the box does', async () => {
  const { role } = game.onServer
  const { id: grown } = allHeroes.find(({ quality }) => quality === 3)!
  gets(grown)
  const hero = stacksOf(role).find(({ id }) => id === grown)!
  // Raises the hero to the first level whose row has no cost, which is the highest, so that the
  // box has to mark this option as fully grown.
  while (levelRowOf(grown, hero.level)!.cost.length) hero.level++
  change(role, [hero])
  const epics = cards(3)
  gets(RandomChest.epicChoice)
  await game.see('ViewChooseBox > list_options', word('hero_level_top'))
  // Closed without a choice: the box stays in the bag, and the lucky bag that follows must still
  // open.
  await tap('ViewChooseBox > btn_close')
  gets(RandomChest.luckyBag)
  await game.see(REWARDS)
  gets(RandomChest.epicChoice)
  // Another one asks in its turn, and the first still waits, uncounted.
  expect(await game.see(`${REWARDS} > list_chest`)).not.toContain('x2')
  await tap(`${REWARDS} > btn_confirm`)
  await tap('list_options > txt_name#1')
  await tap('ViewChooseBox > btn_confirm')
  await tap(`${REWARDS} > btn_confirm`)
  // The box that was put off doesn't ask again in the same session; only the new login further
  // down brings it back.
  expect(await game.sees('ViewChooseBox')).toBe(false)
  const itemUUID = int64Of(stacksOf(game.onServer.role).find(({ id }) => id === RandomChest.epicChoice)!.uuid)
  // No option, two options and an index beyond the list are sent past the panel. The server has to
  // refuse all three, so one box stays and only the ten cards of the valid choice have come.
  for (const chooses of [[], [0, 1], [99]]) {
    SendRole.__cs__p_role_openchoosebox({ itemUUID, chooses })
    await game.wait(300)
  }
  expect([held(RandomChest.epicChoice), cards(3)]).toEqual([1, epics + 10])

  go.login()
  await game.tap('btn_begin')
  await tap('list_options > txt_name#1')
  // The button must end up clear of the bottom edge, by more than 60 units of the stage.
  expect((await game.placeOf('ViewChooseBox > btn_confirm'))[1]).toBeLessThan(stage.height - 60)
  await tap('ViewChooseBox > btn_confirm')
  await tap(`${REWARDS} > btn_confirm`)
  expect([held(RandomChest.epicChoice), cards(3)]).toEqual([0, epics + 20])
})

test('a training crate holds cards of heroes that the player has, and money for whom none of them has come yet', async () => {
  const { role } = game.onServer
  const [owned, missing] = allHeroes.filter(({ quality }) => quality === 3)
  // Every hero above quality 2 leaves the bag, so the crate finds nobody to train and pays 1500
  // gold instead.
  const heroes = stacksOf(role).filter(({ id }) => allHeroes.some(hero => hero.id === id && hero.quality > 2))
  take(
    role,
    heroes.map(({ id, count }) => item(id, count)),
  )
  const gold = held(ItemId.gold)
  gets(RandomChest.training)
  await tap(`${REWARDS} > btn_confirm`)
  expect(held(ItemId.gold)).toBe(gold + 1500)

  // With one hero of this quality in the bag, that hero is the sole possible reward, hence the
  // 100%. Two crates bring 15 cards each, and with the one given here that makes 31, while the
  // missing hero stays at 0.
  gets(owned.id)
  await game.wait(500)
  withRandomChestInfo(panel => panel.showRewardsInfo(RandomChest.training))
  await game.see('list_rewards', '100%')
  await game.tap('ViewRandomChestInfo > btn_close')
  gets(RandomChest.training, 2)
  await tap(`${REWARDS} > btn_confirm`)
  await tap(`${REWARDS} > btn_confirm`)
  expect([held(owned.id), held(missing.id)]).toEqual([31, 0])
})

test('ten co-op chests open at once, and a cut line in a show loses nothing', async () => {
  const commons = cards(1)
  gets(25, 100)
  await game.wait(100)
  buyExchange(813001, 10)
  await game.see('itemCard')
  // The line is cut while the show is running. The rewards were booked on the server before it
  // began, so all 100 cards, ten from each chest, must still be there.
  game.cutLine()
  await game.wait(2000)
  await tap('btn_skip')
  await tap(`${REWARDS} > btn_confirm`)
  expect([cards(1), held(chests.battle.id)]).toEqual([commons + 100, 0])
})

test('the top bar counts up when the coins land, not before', async () => {
  await game.wait(2000)
  const before = await game.see('item_gold > txt_num')
  // Holds back the refresh of the top bar while the coins arrive in the bag. It is released only
  // after the flight has begun, and the old number must still stand 300 ms later.
  MeControl.getInstance().starDelayRefreshData()
  gets(ItemId.gold, 500)
  await game.wait(500)
  flyRewards([item(ItemId.gold, 500)])
  MeControl.getInstance().stopDelayRefreshData()
  await game.see('ItemFlyGoods')
  await game.wait(300)
  expect(await game.see('item_gold > txt_num')).toBe(before)
  await game.see('item_gold > txt_num', String(Number(before) + 500))
  await game.seeNo('ItemFlyGoods')
})

// Kind 1 works the rates out from the weights of what the player can get: without id 2 they add up
// to 70, so 50 gives 71.4 and 20 gives 28.5, cut off and not rounded, and the excluded one moves
// to the end with 0. Kind 0 takes the written rates and keeps the order, whatever the condition
// says.
test.each([
  [1, [71.4, 28.5, 0], [1, 3, 2]],
  [0, [12.5, 12, 0], [1, 2, 3]],
])('the rates of a random chest of the kind %i', (condType, rates, order) => {
  const boxInfo = [50, 30, 20].map((dropWeight, i) => ({ ...item(i + 1), dropWeight }))
  const shown = rewardsOfBox({ boxInfo, condType, rate: ['12.50', '12.0', ''] }, id => id !== 2)
  expect([shown.map(one => one.rate), shown.map(one => one.boxInfo.dropID)]).toEqual([rates, order])
})

test("who has the season's hero finds more in a chest", () => {
  const { role } = game.onServer
  const hero = heroId(seasons[0].hero)
  const beans = () => openChests(role, chests.golden.id).some(({ dropID }) => dropID === ItemId.rainbow)
  // The hero is taken away first, so that the two chests differ in nothing but having the hero.
  take(role, [item(hero, held(hero))])
  const without = beans()
  gets(hero)
  expect([without, beans()]).toEqual([false, true])
})
