import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { PageGlobals } from '@/globals/PageGlobals'
import { Camp } from '@/modules/battle/base/kinds'
import { PveLiveItemControl } from '@/modules/battle/base/liveitem/PveLiveItemControl'
import { MonsterKind, partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { PvpRewarHeroControl } from '@/modules/battle/public_ui/panel_pvp_reward_hero/PvpRewarHeroControl'
import { GuideUtils } from '@/modules/guide/GuideUtils'
import { GuideType, LOST_LEVEL_GUIDE } from '@/modules/guide/guideKinds'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { heroId } from '../content/heroes'
import { captive } from '../content/mapParts'
import { item } from '../content/rows'
import { setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { Duelist } from './play/Duelist'
import { Pupil } from './play/Pupil'
import { type NodeGame, openGame } from './play/startGame'
import { expectTutorialDone } from './play/tutorialOutcome'

let game: NodeGame
let pupil: Pupil
const step = () => GuideUtils.getCurrentGuideTableData()
const monstersSentTo = (camp: number) =>
  PveMonsterControl.getInstance()
    .getMonsterNumVector(camp)
    .filter(({ voRole }) => partsOfGid(voRole.gid).kind === MonsterKind.sentByKill).length
const isCaptiveWaiting = () =>
  PveLiveItemControl.getInstance().items.some(({ voRole }) => voRole.csvLiveItemData.id === captive.id)

beforeAll(async () => {
  game = await openGame()
  pupil = new Pupil(game)
})
afterAll(() => game.stop())

/** What a player may do instead of following, each tried once at the first step that it fits. */
const detours: [when: () => unknown, detour: () => Promise<void>][] = [
  [
    () => step()?.buttonName2,
    async () => {
      await game.tap('random_dice_me')
      await game.tap('ItemTower_9')
      expect(
        step()?.buttonName2,
        'neither a tap beside the holes nor a lifted piece is the merge',
      ).toBeTruthy()
      expect((await new Duelist(game).glance()).pieces.map(({ hero }) => hero)).toEqual([101, 101])
      expect(isCaptiveWaiting()).toBe(true)
    },
  ],
  [
    () => step()?.guideid === 1 && step()?.buildId[0] === 3,
    async () => {
      const { pieces, isOver: isPaused } = await new Duelist(game).glance()
      expect([pieces, isPaused]).toEqual([[{ name: 'ItemTower_9', hero: heroId('dragon'), level: 2 }], true])
    },
  ],
  [
    () => PvpRewarHeroControl.getInstance().isOnStage,
    async () => expect(isCaptiveWaiting(), 'the rescued hero has left the map').toBe(false),
  ],
  [
    () => step()?.guideType === GuideType.sentMonster,
    async () => {
      expect(monstersSentTo(Camp.other), 'the coach speaks of what the player sees').toBe(1)
      expect((await new Duelist(game).glance()).isOver, 'the battle waits meanwhile').toBe(true)
    },
  ],
  [
    () => step()?.guideid === 3 && step()?.buildId.length,
    async () => {
      await game.inBattle(({ PlayerActions }) => PlayerActions.getInstance().act({ type: 'giveUp', camp: 1 }))
      await game.see('ViewPvpEndShow', '再试一次')
      expect([step()?.guideid, countOf(game.onServer.role, heroId('king'))]).toEqual([LOST_LEVEL_GUIDE, 0])
    },
  ],
  [
    () => step()?.buttonName[0]?.endsWith('btn_upgrade'),
    async () => {
      const gold = [item(ItemId.gold, countOf(game.onServer.role, ItemId.gold))]
      take(game.onServer.role, gold)
      await game.tap('bone_finger')
      // Where some lies, and from where the finger leads back.
      await game.taps('ViewEmail > btn_close')
      await game.seeNo('ViewEmail')
      give(game.onServer.role, gold)
    },
  ],
  [
    () => step()?.buttonName[0]?.endsWith(`-hero_${heroId('king')}`),
    async () => {
      await game.hold('bone_finger')
      // The heroes' page is drawn anew under the finger.
      give(game.onServer.role, [item(ItemId.gold, 1)])
      await game.wait(50)
      await game.letGo('bone_finger')
      expect(step()?.buttonName[0]).toMatch(/btn_use$/)
      take(game.onServer.role, [item(ItemId.gold, 1)])
    },
  ],
]

test('who follows the finger merges within a minute and is at home within six, even after a defeat', async () => {
  const tracked = vi.spyOn(PageGlobals, 'dnsdkTrackByType')
  let cryFrom = 0
  let cryMs = 0
  pupil.idle = async () => {
    if (!(await game.sees('救命！怪物来了！'))) return
    cryFrom ||= pupil.spentMs
    cryMs = pupil.spentMs - cryFrom
  }
  await pupil.enrol()
  await pupil.follow(async () => {
    const isDue = detours[0]?.[0]()
    if (isDue) await detours.shift()![1]()
    return isDue
  })
  expect(detours).toEqual([])
  expect(cryMs, 'the cry for help can be read before the coach begins').toBeGreaterThan(2000)
  expect(pupil.firstMergeMs).toBeLessThan(60_000)
  expect(pupil.spentMs).toBeLessThan(6 * 60_000)
  expect(tracked.mock.calls.filter(([type]) => type === PageGlobals.DATANEXUS_TUTORIAL_FINISH)).toHaveLength(
    1,
  )
  await expectTutorialDone(game)
})

test('the hint on the patrol blocks nothing, goes with its page, and is not stored as progress', async () => {
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 3)
  await game.taps('ViewLevelChange > btn_confirm')
  // Until the patrol has found something.
  await game.hide(10 * 60_000)
  await game.wait(500)
  await game.tap('btn_team')
  await game.see('bone_finger')
  expect(await game.sees('guide_mask')).toBe(false)
  await game.tap('btn_heros')
  await game.seeNo('bone_finger')
  await game.until('the hint to give way', () => !step())
  expect(pupil.progress).toBe(600)
})
