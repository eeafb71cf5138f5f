import { afterAll, expect, test } from 'vitest'
import { timer } from '@/engine/Timer'
import { callPage, tellPage } from '@/globals/PageGlobals'
import type { UI_ItemPCRank } from '@/guicode/viewuicode/activity_player_completition'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import { VoLuckyTimeControl } from '@/modules/activity_lucky_time/vos/VoLuckyTimeControl'
import { PlayerCompletitionMainControl } from '@/modules/activity_player_completition/PlayerCompletitionMainControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { luckytimemsg } from '@/modules/protocol/luckytimemsg'
import { ItemTableData } from '@/staticdata/items'
import { skins } from '../content/heroSkins'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { did } from '../server/deeds'
import { trainingOf } from '../server/heroes'
import { lineUpOf, lineUps } from '../server/lineUps'
import { mailsOf } from '../server/mailbox'
import { tell } from '../server/roles'
import { mapOf } from '../server/wire'
import { ModePlayer } from './play/ModePlayer'
import { rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'
import { pay, takeRewards, tap } from './play/steps'
import { endBattle } from './play/verdict'

const PAGE = 'ViewPlayerCompletitionMain'

const game = await veteran()
const { role } = game.onServer
afterAll(() => game.stop())

const gold = () => countOf(role, ItemId.gold)

test('a competition stands in place of the rank lists and leads to them, pays its tasks, and ranks by its measure', async () => {
  expect(await game.hasEntrance('entrance_ranks')).toBe(false)
  expect(await game.hasEntrance('entrance_expContest > img_point')).toBe(false)
  await tap(game, 'entrance_expContest')
  await tap(game, 'btn_rank_lists', 'ViewRankMain > btn_close')
  const exp = Number(await game.see('txt_exp'))
  const before = gold()
  const shown = rewardsShown()
  did(role, 'fought', { fightType: 1, count: 2 })
  await tap(game, 'btn_receive')
  await takeRewards(game)
  expect(gold()).toBe(before + shown(ItemId.gold))
  await game.see('2/10')
  did(role, 'fought', { fightType: 1, count: 8 })
  await game.see('list_task > btn_receive')

  setAttribute(role, Attr.ROLE_ATTR_EXP, attribute(role, Attr.ROLE_ATTR_EXP) + 500)
  const skin = skins.find(({ heroID }) => lineUpOf(role, lineUps(role).chosen).includes(heroID))!
  give(role, [item(skin.id)])
  trainingOf(role, skin.heroID).skin = skin.id
  await tap(game, 'tab_rank')
  await game.see('txt_exp', String(exp + 500))
  await game.see('list_rank > txt_name#0', role.name)
  await game.see('list_rank > txt_score#0', String(exp + 500))
  const row = PlayerCompletitionMainControl.getInstance().view.m_panel_rank.m_list_rank.getChildAt(0)
  const { m_list_hero: team } = row as UI_ItemPCRank
  const pictures = Array.from(
    { length: 5 },
    (_, at) => (team.getChildAt(at) as UI_ItemHeroIcon).m_loader_hero.url,
  )
  expect(pictures).toContain(ItemTableData.getData(skin.id)!.icon)
  // A rival who only fills the room up has no profile, which would tell of another level.
  await tap(game, 'list_rank > item_head#1')
  expect(await game.sees('ViewCheckRoleInfo')).toBe(false)
  await tap(game, 'tab_tasks')
  await game.see('list_task > btn_receive#1')
})

test('its end closes the page and mails place and unclaimed task; the others follow, and then the rank lists', async () => {
  await game.passDays(3)
  await game.seeNo(PAGE)
  const letters = mailsOf(role).map(({ letter }) => letter)
  expect(letters).toContainEqual(expect.objectContaining({ mailID: 855004, values: [1] }))
  expect(letters.flatMap(({ annex = [] }) => annex)).toContainEqual(item(ItemId.diamond, 20))
  // Each midnight mails what the day's tasks have earned, also the one at which the competition ends.
  const ofTasks = letters.filter(letter => 'sources' in letter && letter.sources.includes('entrance_tasks'))
  expect(ofTasks).toHaveLength(3)
  await game.closeGreetings()
  expect(await game.hasEntrance('entrance_heroContest')).toBe(true)

  await game.passDays(3)
  await game.closeGreetings()
  await tap(game, 'entrance_materialContest')
  await game.see('txt_over_value', '0%')
  give(role, [item(101, 7)])
  await game.see('txt_exp', '7')
  await game.see('txt_rank', '1')
  // Whoever unlocks their phone on this page sees who has passed them by.
  await game.passDays(1)
  await game.see('txt_over_value')
  await game.passDays(2)
  await game.closeGreetings()
  expect(await game.hasEntrance('entrance_ranks')).toBe(true)
})

test('the third ladder win brings a lucky box, which a video opens once', async () => {
  for (let wins = 0; wins < 3; wins++) {
    expect(await game.sees('ViewLuckyTime')).toBe(false)
    await endBattle(game, { won: true })
    await new ModePlayer(game).goHome()
    await game.closeGreetings()
  }
  await game.see('ViewLuckyTime', '今日剩余\n3')
  const before = gold()
  const shown = rewardsShown()
  await game.wait(500)
  await tap(game, 'btn_try')
  await takeRewards(game)
  expect(gold()).toBe(before + shown(ItemId.gold))
  await tap(game, 'btn_heros', 'btn_pvp')
  expect(await game.sees('ViewLuckyTime')).toBe(false)
})

test('of several boxes the smallest is offered, and giving up ends the offer', async () => {
  tell(role, luckytimemsg.Role_SyncLuckyTimeData, {
    idData: mapOf([7, 3, 12].map(id => [id, { daynum: id + 1 }])),
  })
  // Without a video it waits.
  for (const isReady of [false, true]) {
    tellPage({ __videoAdEnable: isReady })
    callPage('loadVideoADOver', isReady)
    await tap(game, 'btn_heros', 'btn_pvp')
    expect(await game.sees('ViewLuckyTime')).toBe(isReady)
  }
  await game.see('ViewLuckyTime', '今日剩余\n4')
  await game.wait(500)

  // Nor is it lost if the host has none after all.
  const { openVideoAD } = globalThis as Record<string, unknown>
  tellPage({ openVideoAD: () => timer.once(1, game, () => callPage('closeVideoAD', false)) })
  await tap(game, 'btn_try', 'ViewCommonTips > btn_close', 'btn_giveUp')
  tellPage({ openVideoAD })
  callPage('loadVideoADOver')
  await game.seeNo('ViewLuckyTime')
  await tap(game, 'btn_heros', 'btn_pvp')
  await game.see('ViewLuckyTime')
  await game.wait(500)

  await tap(game, 'btn_luxury_card')
  await pay(game, 'gift_luxuryCard > btn_buy')
  await takeRewards(game)
  await tap(game, 'ViewActivity > btn_close')
  await game.see('ViewLuckyTime')
  expect(await game.sees('btn_luxury_card')).toBe(false)
  await tap(game, 'btn_giveUp')
  await game.seeNo('ViewLuckyTime')
  expect(VoLuckyTimeControl.getInstance().box.m_boxID).toBe(0)
})

test('a lucky box that is gone asks for one video at most', async () => {
  tell(role, luckytimemsg.Role_SyncLuckyTimeData, { idData: mapOf([[3, { daynum: 0 }]]) })
  await tap(game, 'btn_heros', 'btn_pvp')
  await game.see('ViewLuckyTime')
  await game.wait(500)
  await tap(game, 'btn_try')
  await game.seeNo('ViewLuckyTime')
  await tap(game, 'btn_heros', 'btn_pvp')
  expect(await game.sees('ViewLuckyTime')).toBe(false)
})
