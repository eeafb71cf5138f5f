import { afterAll, beforeAll, describe, expect, onTestFinished, test, vi } from 'vitest'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { Point } from '@/engine/Point'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import { WordControl } from '@/globals/WordControl'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import { VOPveExtAttributeControl } from '@/modules/battle/base/ext_attribute/VOPveExtAttributeControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { BattleState, NetMod, Side } from '@/modules/battle/base/kinds'
import { PveMapControl } from '@/modules/battle/base/map/PveMapControl'
import { PlayerAvatars } from '@/modules/battle/base/map/render/PlayerAvatars'
import { MonsterKind } from '@/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { PveReconnectControl } from '@/modules/battle/base/net/PveReconnectControl'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { PveControl } from '@/modules/battle/base/PveControl'
import { PveWaveControl } from '@/modules/battle/base/PveWaveControl'
import { PvePlayerSkillControl } from '@/modules/battle/base/playerskill/PvePlayerSkillControl'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { BossPrize } from '@/modules/battle/base/render/feedback/BossPrize'
import { PvePopWordControl } from '@/modules/battle/base/render/PvePopWordControl'
import { RoleBase } from '@/modules/battle/base/render/RoleBase'
import { TowerHand } from '@/modules/battle/base/render/TowerHand'
import { HEIGHT } from '@/modules/battle/base/rules'
import { VOPveSceneBuffControl } from '@/modules/battle/base/scene_buff/VOPveSceneBuffControl'
import { extras } from '@/modules/battle/base/seams/extras'
import { hud } from '@/modules/battle/base/seams/hud'
import { show } from '@/modules/battle/base/seams/show'
import { transport } from '@/modules/battle/base/seams/transport'
import { showOnBadge } from '@/modules/battle/base/showOnBadge'
import { PveStateControl } from '@/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '@/modules/battle/base/tower/PveTowerControl'
import { PveTweenControl } from '@/modules/battle/base/tween/PveTweenControl'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { animDamageChange } from '@/modules/battle/battle_mod/ui/panel_battle_main/animDamageChange'
import { FightBattleMainControl } from '@/modules/battle/battle_mod/ui/panel_battle_main/FightBattleMainControl'
import { PveDamageSecondControl } from '@/modules/battle/helper/damageSecend/PveDamageSecondControl'
import { PveBattleHeroInfoControl } from '@/modules/battle/public_ui/panel_pve_heroInfo/PveBattleHeroInfoControl'
import { laterFiles } from '@/modules/battle/public_ui/panel_pve_play/inBattle'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import * as gauges from '@/modules/battle/public_ui/panel_pve_play/skillGauges'
import { PvpReleaseOtherPlayerSkillControl } from '@/modules/battle/public_ui/panel_pvp_player_skill/PvpReleaseOtherPlayerSkillControl'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { PTCL_T_MatchRole } from '@/modules/protocol/match'
import { game as running } from '@/modules/utils/game'
import { ConfigIntTableData } from '@/staticdata/player'
import { CSVArtilleryHeroLevel, CSVSkillEffectTableData, SceneBuffInfoTableData } from '@/staticdata/skills'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { playerSkills } from '../content/gear/playerSkills'
import { weapons } from '../content/gear/weapons'
import { rows } from '../content/rows'
import { heroes } from '../content/skeletons/heroes'
import { EffectType } from '../src/modules/battle/base/skilleffect/effectTypes'
import { ladderBattle, playerOf, USUAL_DECK, withGear } from '../tools/battle/setups'
import { useContent } from '../tools/battle/useContent'
import { build, player } from './battle/fixture'
import { onField, spawn, testMonsters } from './battle/monsters'
import { watch } from './battle/watch'
import { type NodeGame, newPlayer } from './play/startGame'

const [WIZARD, NINJA, ELF] = USUAL_DECK
const DUCK = heroes.duck.id
const Effect = { mergeLevels: 70001, passiveMerges: 70002, energy: 70003, releases: 70004, gathers: 70005 }
const SETTINGS = {
  battle_helper_damageSecond_change_num: 5,
  battle_helper_damageSecond_change_interval: 99,
  battle_helper_damageSecond_score_open: 500,
  battle_helper_damageSecond_score_close: 900,
  battle_info_shield_heroid: `1,${ELF}`,
  battle_tower_mix_level_init_for_test: 9,
}

let game: NodeGame
const play = () => PvePlayControl.getInstance()
const versus = () => FightBattleMainControl.getInstance()
const word = (key: string) => WordControl.getInstance().getWord(key)
const towers = (camp = 1) =>
  PveTowerControl.getInstance()
    .getTowerArrayByCamp(camp)
    .map(tower => tower.voRole)

beforeAll(async () => {
  game = await newPlayer()
  useContent([
    rows(
      ConfigIntTableData,
      Object.entries(SETTINGS).map(([name, value]) => ({ name, value: String(value) })),
    ),
    rows(CSVSkillEffectTableData, [
      { id: Effect.mergeLevels, type: EffectType.buffByMergeLevels, p1: 4 },
      { id: Effect.passiveMerges, type: EffectType.buffAfterMerges, p1: 5 },
      { id: Effect.energy, type: EffectType.damageRateByEnergy, p1: 100, p2: 20 },
      { id: Effect.releases, type: EffectType.damageRateByReleases, p1: 5 },
      { id: Effect.gathers, type: EffectType.extraAtMerge, p3: 21 },
    ]),
    rows(
      SceneBuffInfoTableData,
      Object.values(Effect).map(id => ({ id, showAtt: id })),
    ),
    testMonsters,
    rows(
      CSVArtilleryHeroLevel,
      [0, 10, 50].map((exp, id) => ({ id, exp, expName: 'boss_name_301' as const })),
    ),
  ])
})
afterAll(() => game.stop())

/** A new battle, past its opening, in which no monster comes and the other camp does nothing. */
async function enter(more: Partial<BattleSetup> = {}): Promise<void> {
  await game.enterBattle({
    ...ladderBattle(1, [playerOf('1', USUAL_DECK), playerOf('2', USUAL_DECK)]),
    ...more,
  })
  await game.seeNo('ViewGameSubloading')
  await game.until('monsters', () => PveStateControl.getInstance().isPlay())
  PveWaveControl.getInstance().stop()
}

async function setEnergy(sp: number): Promise<void> {
  player(1).setSP(sp)
  hud.setSpUI()
  await game.wait(33)
}

function giveEffect(heroIndex: number, id: number): void {
  const row = CSVSkillEffectTableData.getData(id)!
  player(1).m_heroList[heroIndex].skillEffectMapGroup.set(row.type, [row])
}

/** The sounds of the bars that a tap brings. */
async function soundsOfTap(name: string): Promise<number[]> {
  const played = vi.spyOn(SoundControl.getInstance(), 'playSoundById')
  await game.tap(name)
  const ids = played.mock.calls.map(([id]) => id).filter(id => [73, 1001, 1003].includes(id))
  played.mockRestore()
  return ids
}

test("a boss's energy is counted as it arrives, and can be spent at once", async () => {
  await enter()
  await setEnergy(100)
  const counted = () => play().view.m_text_sp.text
  BossPrize.getInstance().burst({ x: 100, y: 700 }, 80)
  await setEnergy(100)
  expect(counted()).toBe(20)
  await game.tap('random_dice_me')
  expect([towers().length, player(1).sp]).toEqual([1, 90])
  await game.until('all of it', () => counted() === 90)
})

test("a skill's rays reach what it strikes on its own side, and go", async () => {
  await enter()
  show.skillReaches(1, spawn({ homeaway: Side.away }).voRole)
  expect(await game.sees('SkillBeam')).toBe(false)
  show.skillReaches(1, spawn().voRole)
  expect(await game.sees('SkillBeam')).toBe(true)
  await game.seeNo('SkillBeam')
})

describe('summoning', () => {
  test('takes exactly its price, and does nothing with one less', async () => {
    await enter()
    const button = play().view.m_random_dice_me
    await setEnergy(9)
    expect([await soundsOfTap('random_dice_me'), towers(), button.c_isGray.selectedIndex]).toEqual([
      [],
      [],
      1,
    ])

    await setEnergy(10)
    expect(button.c_isGray.selectedIndex).toBe(0)
    expect(await soundsOfTap('random_dice_me')).toEqual([1001])
    expect(towers().map(tower => [tower.mixData.level, tower.levelUpData.level])).toEqual([[1, 1]])
    expect([play().view.m_text_sp.text, button.m_sp.text, button.c_isGray.selectedIndex]).toEqual([0, 20, 1])
  })

  test('on a full board costs nothing, and says why', async () => {
    await enter()
    for (let square = 1; square <= 15; square++) build(1, WIZARD, square)
    await setEnergy(50)
    expect([await soundsOfTap('random_dice_me'), player(1).sp]).toEqual([[1001], 50])
    await game.see(word('pve_fight_board_full'))
    await game.see('ViewGameBattleHelper > arrow_2')
    await game.seeNo('ViewGameBattleHelper')
  })

  test('invites again as soon as a rival has taken a piece from a full board', async () => {
    await enter()
    const button = play().view.m_random_dice_me
    for (let square = 1; square <= 15; square++) build(1, WIZARD, square)
    await setEnergy(50)
    expect(button.grayed).toBe(true)
    PveActionControl.getInstance().removeTower(1, [4], 2)
    await game.wait(100)
    expect(button.grayed).toBe(false)
  })

  test.each([
    [NetMod.robot, 0],
    [NetMod.offline, 1],
  ])('for the other camp in net mode %i brings %i', async (netMod, count) => {
    await enter({ netMod })
    await game.tap('random_dice_other')
    expect([towers(2).length, towers(1).length]).toEqual([count, 0])
    await game.see('random_dice_other', `${10 + 10 * count}`)
  })

  test.each([
    [true, true, 1],
    [false, false, 1],
    [false, true, 7],
  ])('in a release: %s, after the tutorial: %s, is at merge level %i', async (isRelease, allDone, level) => {
    const before = [VersionInit.isVersionRelease, running.guide.allDone]
    onTestFinished(() => {
      ;[VersionInit.isVersionRelease, running.guide.allDone] = before
    })
    await enter()
    VersionInit.isVersionRelease = isRelease
    running.guide.allDone = allDone
    await game.tap('random_dice_me')
    expect(towers()[0].mixData.level).toBe(level)
  })
})

describe('levelling up', () => {
  test('pays, raises card and towers, and lets its lines rise one after another', async () => {
    await enter()
    const tower = build(1, NINJA, 1).voRole
    const hero = player(1).m_heroList[1]
    await game.wait(33)
    expect(play().getCanLevelUpItem()?.data).toBe(hero)
    await setEnergy(hero.sp_cost + 5)
    expect(await soundsOfTap(`deck_${NINJA}`)).toEqual([1003])
    expect([tower.levelUpData.level, player(1).sp, play().getCanLevelUpItem()]).toEqual([2, 5, undefined])
    await game.see(`deck_${NINJA}`, `${hero.sp_cost}\n2级`)

    const tips = play().view.m_towerLevelUp_tip_container
    expect(tips.numChildren).toBe(1)
    await game.wait(250)
    expect(tips.numChildren).toBe(2)
    await game.see('攻击 +38%')
    await game.until('end of the lines', () => !tips.numChildren)
  })

  test.each([
    ['an empty board', [], 1, 1000, 'pve_fight_levelUP_no_tower', [1, 0]],
    ['a hero who is not on it', [NINJA], 1, 1000, 'pve_fight_levelUP_exist', [1, 0]],
    ['too little energy', [WIZARD], 1, 1, '', [0, 0]],
    ['the highest level', [WIZARD], 5, 0, 'pve_fight_levelUP_max', [1, 1]],
  ])('is refused for %s, and still resets the assistant', async (_, board, level, sp, hint, pages) => {
    await enter()
    const card = play().getLevelUpItem(0)!
    for (const heroId of board) build(1, heroId, 1)
    player(1).m_heroList[0].setLevel(level)
    await setEnergy(sp)
    const reset = watch(extras, 'resetHelper')
    const told = watch(show, 'hint')
    expect(await soundsOfTap(`deck_${WIZARD}`)).toEqual([73])
    expect([player(1).m_heroList[0].level, player(1).sp, reset.mock.calls.length]).toEqual([level, sp, 1])
    expect([card.c_canLevelUp.selectedIndex, card.c_isMax.selectedIndex]).toEqual(pages)
    expect(told.mock.calls.join()).toBe(hint)
  })

  test('is automatic only while the hero stands who does that, and so long there is a switch', async () => {
    const deck = [DUCK, ...USUAL_DECK.slice(1)]
    await enter({ players: [playerOf('1', deck), playerOf('2', USUAL_DECK)] })
    build(1, NINJA, 1)
    await game.wait(33)
    await game.seeNo('btn_autoLevelUp')
    const { gid } = build(1, DUCK, 2).voRole
    await game.tap('btn_autoLevelUp')
    const hero = player(1).m_heroList[0]
    player(1).spChange(hero.sp_cost, 0, 0)
    await game.until('a level', () => hero.level === 2)
    PveTowerControl.getInstance().removeTower(gid)
    await setEnergy(1000)
    await game.seeNo('btn_autoLevelUp')
  })

  test("shows the other player's levels", async () => {
    await enter()
    build(2, NINJA, 1)
    player(2).setSP(1000)
    PlayerActions.getInstance().act({ type: 'levelUp', camp: 2, heroId: NINJA })
    expect(await game.see('list_dice_other')).toBe('1\n2\n1\n1\n1')
  })
})

test.each([
  [true, [3, 7]],
  [false, []],
])(
  'with assistance %s the first of a kind speaks, and at a level-up the most merged',
  async (isOn, squares) => {
    await enter()
    watch(running, 'assitBattleOpenState').mockReturnValue(isOn)
    const said = watch(PvePopWordControl.getInstance(), 'addPopWord')
    for (const [square, mixLevel] of [
      [3, 1],
      [7, 2],
      [5, 2],
    ])
      build(1, WIZARD, square, mixLevel)
    build(2, WIZARD, 9, 3)
    await setEnergy(1000)
    await game.tap(`deck_${WIZARD}`)
    expect(said.mock.calls.map(([, , , square]) => square)).toEqual(squares)
  },
)

describe('lives', () => {
  const dropping = (side: 'me' | 'other') =>
    [1, 2, 3].filter(life => versus().view[`m_blood_${side}`].getChild(`dropBlood_${life}`)!.visible)

  test('drop one by one, and shake the field', async () => {
    await enter()
    const shake = watch(show, 'shake')
    PveActionControl.getInstance().playerBloodChange(1, 1)
    expect([versus().view.m_blood_me.c_bloodNum.selectedIndex, dropping('me'), dropping('other')]).toEqual([
      2,
      [3],
      [],
    ])
    expect(shake).toHaveBeenCalledWith(5, 0)
    await game.until('its end', () => !dropping('me').length)
  })

  test.each([
    [[3], []],
    [[1], [2, 3]],
    [[5, 4], []],
    [[-1], [1, 2, 3]],
  ])('set to %j drop the hearts %j', async (lives, hearts) => {
    await enter()
    for (player(2).hp of lives) hud.updateHp(2)
    expect(dropping('other')).toEqual(hearts)
  })
})

test("the last heart's beat is heard only while a monster is close", async () => {
  await enter()
  const played = vi.spyOn(SoundControl.getInstance(), 'playSoundById')
  onTestFinished(() => played.mockRestore())
  const beats = () => played.mock.calls.filter(([id]) => id === SoundId.heartbeat).length
  player(1).hp = 1
  hud.updateHp(1)
  await game.wait(2000)
  expect(beats()).toBe(0)
  spawn().setMoveDistance(PveMapControl.getInstance().getMaxDistanceByCamp(1) - 150)
  await game.until('a beat', beats)
})

test("the warning's light shines on the foremost monster, and on the next one when that has gone", async () => {
  await enter()
  const end = PveMapControl.getInstance().getMaxDistanceByCamp(1)
  const [first, next] = [100, 250].map(left => spawn({ speed: 0, hp: 1e9, distance: end - left }))
  const missesBy = async ({ voRole }: typeof first) => {
    const [x, y] = await game.placeOf('item_closeFinal > light')
    const feet = RoleBase.of(voRole)!.localToGlobal(new Point())
    return Math.hypot(x - feet.x, y + HEIGHT.hit - feet.y)
  }
  await game.until('the warning', () => game.sees('item_closeFinal'))
  expect(await missesBy(first)).toBeLessThan(5)
  first.backToBirth()
  await game.wait(500)
  expect(await missesBy(next)).toBeLessThan(5)
})

test('after a lost life the monsters wait, also for whoever comes back meanwhile', async () => {
  await enter()
  const avatar = () => PlayerAvatars.getPlayPlayerUI(1)!
  const [first, second] = [spawn(), spawn()]
  first.setMoveDistance(1e9)
  await game.see('txt_halt', '3')
  const { curMoveDistance: stood } = second.voRole
  await game.wait(1500)
  const reconnect = PveReconnectControl.getInstance()
  reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
  await game.see('txt_halt', '2')
  expect(onField().map(monster => monster.curMoveDistance)).toEqual([stood])
  await game.until('their way on', () => onField()[0].curMoveDistance > stood)
  expect(avatar().c_monsters.page).toBe('walk')
})

test('a tower shows the lives that are lost, also to whoever comes back', async () => {
  await enter()
  const look = () => (PlayerAvatars.getPlayPlayerUI(1)!.m_bonebase as ItemBoneBase).m_bonebBase!.animationId
  const setLives = (lives: number) => {
    player(1).hp = lives
    hud.updateHp(1)
  }
  const whole = look()
  setLives(1)
  const broken = look()
  expect(broken).not.toBe(whole)
  const reconnect = PveReconnectControl.getInstance()
  const scene = reconnect.collectSceneInfo()
  setLives(3)
  expect(look()).toBe(whole)
  reconnect.recieveSceneInfo(scene)
  expect(look()).toBe(broken)
})

describe('giving up', () => {
  const giveUp = async () => {
    await game.tap('btn_giveup')
    await game.see('ViewAlert', word('pve_battle_giveUp_uncounted'))
    await game.wait(400)
    await game.tap('btn_ensure')
  }

  test("is ignored during a boss's entrance; afterwards it pauses the battle and reports a loss", async () => {
    await enter()
    const report = watch(transport, 'reportResult').mockReturnValue()
    PveStateControl.getInstance().switchState(BattleState.boss)
    await giveUp()
    expect([report.mock.calls, PveTweenControl.getInstance().isStop]).toEqual([[], false])

    await game.see('progress_boss_me')
    await giveUp()
    expect([report.mock.calls, PveTweenControl.getInstance().isStop]).toEqual([[[false]], true])
  })

  test('asks no longer once the battle is decided', async () => {
    await enter()
    watch(transport, 'reportResult').mockReturnValue()
    await game.tap('btn_giveup')
    PveActionControl.getInstance().playerBloodChange(2, 3)
    await game.seeNo('ViewAlert')
  })

  test('offline leads straight home, where the bars are gone and take no news', async () => {
    await enter({ netMod: NetMod.offline })
    await giveUp()
    await game.see('pvpModerl')
    await setEnergy(777)
    hud.updateHp(1)
    expect([play().isOnStage, versus().isOnStage, play().view.m_text_sp.text]).toEqual([false, false, 100])
  })
})

describe('waves and bosses', () => {
  test('count down with the battle, announce the boss, and begin anew after it', async () => {
    await enter()
    PveStateControl.getInstance().monsterPhase.timeLeft = 61_500
    await game.see('text_time', '1:01')
    PveControl.getInstance().pauseGame()
    await game.wait(2000)
    await game.see('text_time', '1:01')
    PveControl.getInstance().resumeGame()
    PveStateControl.getInstance().monsterPhase.timeLeft = 100
    await game.see('item_bossBanner')
    await game.seeNo('text_time')

    await game.see('progress_boss_me')
    await game.seeNo('item_bossBanner')
    // A battle that is taken up again calls out its wave, and not the boss as well.
    const reconnect = PveReconnectControl.getInstance()
    reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
    expect([await game.sees('item_waveBanner'), await game.sees('item_bossBanner')]).toEqual([true, false])
    await game.see('progress_boss_me')
    for (const boss of onField()) PveActionControl.getInstance().monsterHpChange(boss, boss.campId, boss.hp)
    await game.seeNo('progress_boss_me')
    await game.see('item_waveBanner', '2')
    await game.see('text_wave', '2')
    await game.see('text_time')
  })

  test("beside a partner a boss's bar is there again when the battle is taken up", async () => {
    await enter({ fightType: FightType.cooperation, campaignId: 821001 })
    PveWaveControl.getInstance().setWave(5, 0)
    PveWaveControl.getInstance().start()
    await game.see('progress_boss_me')
    const reconnect = PveReconnectControl.getInstance()
    reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
    await game.wait(100)
    expect(await game.sees('progress_boss_me')).toBe(true)
  })

  test('in a race a boss keeps its bar while another one comes and falls', async () => {
    await enter({ fightType: FightType.huntingRace, campaignId: 821001 })
    PveWaveControl.getInstance().setWave(5, 0)
    PveWaveControl.getInstance().start()
    await game.see('progress_boss_me')
    PveWaveControl.getInstance().stop()
    const first = onField().find(monster => monster.campId === 1 && monster.csvMonsterData.battleMainBoss)!
    const { homeaway, csvMonsterData } = first
    const next = { id: csvMonsterData.id, homeaway, kind: MonsterKind.boss, hp: 9 }
    const second = PveMonsterControl.getInstance().addMonster(next)!.voRole
    PveActionControl.getInstance().monsterHpChange(first, 1, 1)
    await game.see('progress_boss_me', '9')
    PveActionControl.getInstance().monsterHpChange(second, 1, 9)
    await game.see('progress_boss_me', first.getShowHp())
  })

  test("a boss's bar only falls, unless it is forced", async () => {
    await enter()
    PveStateControl.getInstance().switchState(BattleState.boss)
    await game.see('progress_boss_me')
    const boss = onField().find(monster => monster.campId === 1)!
    const shown = ([hp, isForced]: [number, boolean]) => {
      boss.hp = hp
      hud.setBossHp(boss, isForced)
      return versus().strips.m_progress_boss_me.value
    }
    const steps: [number, boolean][] = [
      [500, false],
      [800, false],
      [700, true],
      [600, false],
    ]
    expect(steps.map(shown)).toEqual([500, 500, 700, 600])
    await game.see('progress_boss_me', '600')
    expect(versus().strips.m_progress_boss_other.share).toBe(1)
  })

  test('the boss card closes by its button, by a tap beside it, and by itself', async () => {
    await enter()
    const info = word(`boss_info_${PveWaveControl.getInstance().getCurrentBattleBossID()}`)
    for (const close of [
      () => game.tap('btn_bossInfo'),
      () => game.tap('panel_bossInfo_mask'),
      () => game.wait(5100),
    ]) {
      await game.tap('btn_bossInfo')
      await game.see('panel_bossInfo', info)
      await close()
      expect(versus().view.c_showBossInfo.selectedIndex).toBe(0)
    }
  })
})

describe('damage per second', () => {
  test.each([
    [499, false],
    [500, true],
    [900, false],
  ])('at a score of %i shows: %s', async (score, isShown) => {
    watch(running, 'score').mockReturnValue(score)
    await enter()
    expect(versus().strips.m_item_damageSecond_me.visible).toBe(isShown)
  })

  test('tells what each side has dealt in the last second', async () => {
    watch(running, 'score').mockReturnValue(500)
    await enter()
    player(1).m_heroList[0].damageTotal += 700
    player(1).m_heroList[4].damageTotal += 77
    player(2).m_heroList[1].damageTotal += 55
    await game.see('item_damageSecond_me > 777')
    await game.see('item_damageSecond_other > 55')
    await game.see('item_damageSecond_me > 0')
  })

  test('leaves out what was dealt before the battle was taken up again', async () => {
    watch(running, 'score').mockReturnValue(500)
    await enter()
    const dealt = () => player(1).m_heroList[4].damageTotal
    player(1).m_heroList[4].damageTotal = 5000
    const reconnect = PveReconnectControl.getInstance()
    reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
    const measured = PveDamageSecondControl.getInstance()
    const samples: number[] = []
    measured.on('EVENT_SAMPLE', samples, () => samples.push(measured.getDamage(1)))
    onTestFinished(() => void measured.offAllCaller(samples))
    await game.until('a sample', () => samples.length)
    expect([dealt(), samples[0]]).toEqual([5000, 0])
  })

  test('counts in steps from the number that it shows', async () => {
    const counter = { text: 0 }
    const seen = async (to: number, steps: number) => {
      animDamageChange(counter, to)
      const texts = [counter.text]
      while (texts.length < steps) {
        await game.wait(99)
        texts.push(counter.text)
      }
      return texts
    }
    expect(await seen(1000, 5)).toEqual([0, 200, 400, 600, 1000])
    expect(await seen(1, 3)).toEqual([1000, 801, 602])
    expect(await seen(702, 6)).toEqual([602, 622, 642, 662, 702, 702])
  })
})

describe('badges', () => {
  const HELD = { ingotNum: 18, spiritNum: 19, loveNum: 21, moraleNum: 22, dominateNum: 23, gourdNum: 24 }
  const badge = () => game.see(`deck_${WIZARD} > iconFunction`)

  function wear(kind: number): void {
    Object.assign(player(1).m_heroList[0], { heroIconFunctionID: kind })
    play().updateData()
  }

  beforeAll(async () => {
    await enter()
    PveControl.getInstance().pauseGame()
    Object.assign(player(1), HELD, { frozenNum: 2 })
    player(1).m_heroList[0].setLevel(4)
  })

  test.each<readonly [number, number, string]>([
    ...[1, 2, 3, 4, 5, 6, 9, 10, 11, 12, 15].map(kind => [kind, 100 + kind, `${100 + kind}`] as const),
    ...Object.values(HELD).map(kind => [kind, 9, `${kind}`] as const),
    [7, 0.456, '45'],
    [13, 0.29, '29'],
    [20, 1.2, '120'],
    [8, 9, '3'],
    [16, 9, '2'],
    [17, 9, '0'],
    [0, 9, ''],
  ])('of kind %i, told %d, read "%s"', async (kind, value, shown) => {
    wear(kind)
    showOnBadge(1, WIZARD, value)
    expect(await badge()).toBe(shown)
    play().updateData()
    expect(await badge()).toBe(shown)
  })

  test('stop at the limit of releases, and hear nothing of the other camp or of other heroes', async () => {
    giveEffect(0, Effect.releases)
    wear(17)
    hud.updateHeroIconFunctionData(1, WIZARD, 9)
    for (const [camp, heroId] of [
      [2, WIZARD],
      [1, NINJA],
      [1, 0],
    ])
      hud.updateHeroIconFunctionData(camp, heroId, 1)
    expect(await badge()).toBe('5')
  })

  test("tell the artillery's way through its level, and none at the last", async () => {
    const { artilleryExp } = player(1)
    const bar = play().getLevelUpItem(0)!.m_iconFunction.m_item_artillert.m_progress_skill
    Object.assign(artilleryExp, { m_maxLv: 2 })
    artilleryExp.resetExp(25)
    wear(14)
    expect([await badge(), bar.value, bar.max]).toEqual([`${word('boss_name_301')}\n15/40`, 15, 40])
    artilleryExp.resetExp(60)
    hud.updateHeroIconFunctionData(1, WIZARD, 0)
    expect([await badge(), bar.value]).toEqual([word('boss_name_301'), 0])
  })
})

test('gauges tell the times of skills and of the hunt', async () => {
  await enter()
  const avatar = PlayerAvatars.getPlayPlayerUI(1)!
  const read = ({ value, max }: { value: number; max: number }) => `${value} of ${max}`
  const skill = (remainingMs: number) => {
    gauges.updatePlayerSkillCD(1, remainingMs, 30_000)
    return [read(avatar.m_item_play_skill_me.m_progress_skil_cd), avatar.c_fire.selectedIndex]
  }
  const trainer = (passedMs: number, isCharging: boolean) => {
    gauges.updateTrainerSkillCD(1, passedMs, 10_000, 2, 3, isCharging)
    return read(avatar.m_progress_trainer_skil_cd)
  }
  const hunt = (remaining: number, max?: number) => {
    play().updateHuntingRaceCD(remaining, max)
    const bar = play().view.m_item_hunting_race.m_progressCD
    return [read(bar), `${bar.title}`]
  }
  expect([skill(12_000), skill(0)]).toEqual([
    ['18 of 30', 0],
    ['30 of 30', 1],
  ])
  // A skill that can bring nothing more stays dark.
  PvePlayerSkillControl.getInstance().addPlayerSkill(1, playerSkills.offering.id)
  player(1).spAttack = 300
  expect(skill(0)).toEqual(['30 of 30', 0])
  expect([trainer(4000, true), trainer(12_000, true), trainer(0, false)]).toEqual([
    '4000 of 10000',
    '10000 of 10000',
    '2 of 3',
  ])
  await game.see('txt_trainerSkillCD', '2/3')
  expect([hunt(60, 60), hunt(59), hunt(0)]).toEqual([
    ['60 of 60', '60'],
    ['59 of 60', '59'],
    ['0 of 60', ''],
  ])
})

test('the card of a hero whose weapon works by the clock shows the time', async () => {
  const { heroId, id, levels } = weapons.lamp
  const me = playerOf('1', [heroId, NINJA, ELF])
  await enter(
    ladderBattle(1, [withGear(me, { weapons: { [heroId]: { id, level: 1 } } }), playerOf('2', USUAL_DECK)]),
  )
  const clock = `deck_${heroId} > item_gundam`
  expect(await game.sees(clock)).toBe(false)
  build(1, heroId, 1, 1)
  await setEnergy(10_000)
  await game.tap(`deck_${heroId}`)
  expect(player(1).m_heroList[0].level).toBe(levels[0])
  await game.see(clock)
})

test('gathered attributes are offered only where a hero gathers, and a summon closes their box', async () => {
  await enter()
  await game.seeNo('btn_extAttribute')
  giveEffect(1, Effect.gathers)
  play().updataSuperExtAttribute()
  for (const side of [1, 1, 2])
    VOPveExtAttributeControl.getInstance().addExtAttribute(21, {
      paramMult: 0,
      paramAbs: 6,
      paramAttribute: 1,
    }).sourceHomeaway = side
  await game.tap('btn_extAttribute')
  expect(await game.see('item_extAttribute1')).toBe('+12%')
  await game.tap('random_dice_me')
  await game.seeNo('item_extAttribute1')
})

describe('pop-ups', () => {
  const card = () => PveBattleHeroInfoControl.getInstance()
  const touch = (heroId: number, isAutoHide = false) =>
    card().showScene(player(1).getBattleHeroByID(heroId)!.voItemHero, isAutoHide)

  test.each([
    [NINJA, 0, 999, true],
    [NINJA, 0, 1000, false],
    [NINJA, 1, 0, false],
    [NINJA, 2, 5000, true],
    [ELF, 2, 0, false],
  ])(
    'the card of hero %i with assistance %i at a score of %i shows: %s',
    async (heroId, assistance, score, isShown) => {
      await enter()
      watch(running, 'score').mockReturnValue(score)
      watch(running, 'clientData').mockReturnValue(assistance)
      touch(heroId)
      await game.wait(3000)
      expect(card().isOnStage).toBe(isShown)
    },
  )

  test("the hint that a hero isn't the player's leaves the card readable that tells of him", async () => {
    await enter()
    TowerHand.getInstance().press(build(2, WIZARD, 1).voRole)
    await game.wait(1000)
    const told = await game.placeOf('txt_hero_dec')
    const hinted = await game.placeOf('img_pill')
    const { height } = card().view.m_txt_hero_dec
    expect(hinted[1] - told[1]).toBeGreaterThan(height / 2 + 30)
  })

  test("a second touch gives the rival's card its whole time again", async () => {
    await enter()
    touch(WIZARD, true)
    await game.wait(1500)
    touch(NINJA, true)
    await game.wait(1500)
    expect([await game.see('txt_hero_dec'), card().view.y]).toEqual([word(`hero_info_${NINJA}`), 50])
    await game.wait(800)
    expect(card().isOnStage).toBe(false)
  })

  test.each([
    [Effect.energy, 1899, '18%'],
    [Effect.energy, 2599, '20%'],
    [Effect.passiveMerges, 3, '3'],
    [Effect.passiveMerges, 8, '5'],
    [Effect.mergeLevels, 2, '3'],
    [Effect.mergeLevels, 5, '4'],
  ])('scene buff %i at %i reads %s', async (id, amount, shown) => {
    await enter()
    VOPveSceneBuffControl.getInstance().addSkillSceneBuff(id)
    play().updateData()
    build(1, WIZARD, 1)
    build(2, WIZARD, 1, Math.min(amount, 7))
    Object.assign(player(1), { passiveMixNum: amount, allSp: amount - 1000 })
    player(2).allSp = 1000
    await game.tap('btn_sceneBuff')
    expect(await game.see('list_buff > txt_attribute')).toBe(shown)
    await game.tap('txt_buff_title')
    await game.seeNo('list_buff')
  })

  test("a player skill's banner takes no taps, and closes by itself each time", async () => {
    await enter()
    const banner = PvpReleaseOtherPlayerSkillControl.getInstance()
    for (const count of [1, 2]) {
      banner.showScene({ icon: '', releaseEffectBg: '' })
      await game.tap('random_dice_me')
      expect([banner.isOnStage, towers().length]).toEqual([true, count])
      await game.until('its end', () => !banner.isOnStage)
    }
  })
})

describe('the other player', () => {
  test('cannot bring markup or a file of the game with their name and head', async () => {
    const rival = Object.assign(new PTCL_T_MatchRole(), {
      nickName: '[color=#ff0000]A<br>',
      headUrl: 'gui/secret.png',
    })
    watch(VOGameMatchControl.getInstance(), 'getRoleAbstract').mockReturnValue(rival)
    await enter()
    const { view } = play()
    await game.see('text_name_other', rival.nickName)
    expect(
      [view.m_text_name_other, view.m_item_invitation.m_txt_invitation].map(text => text.displayObject.rich),
    ).toEqual([false, false])
    expect(view.m_itemHead_other.m_loader_head.url).not.toContain('secret')
  })

  test('brings emotes, whose pictures come while the battle runs', async () => {
    const roles = new HashMap<Int64, PTCL_T_MatchRole>()
    for (const id of [1, 2]) roles.putObj(Int64.of(id), new PTCL_T_MatchRole())
    await enter()
    const filesOfBars = () => laterFiles().map(({ assetName }) => assetName)
    expect(filesOfBars()).not.toContain('effect/emotes.png')
    watch(VOGameMatchControl.getInstance(), 'getRoleMap').mockReturnValue(roles)
    expect(filesOfBars()).toContain('effect/emotes.png')
  })

  test('is heard in the voice room without hearing the player, until the microphone is tapped', async () => {
    const asked: unknown[] = []
    const muted = (muteEarphone: boolean, muteMicrophone: boolean) => ({ muteEarphone, muteMicrophone })
    const answer = (slot: string, isIn: boolean) => {
      tellPage({ __isIntoVoIPChat: isIn })
      callPage(slot, isIn)
    }
    tellPage({
      __activeJoinVoIPChat: (room: unknown) => asked.push(room),
      __setVoIPChatMuteConfig: (config: unknown) => {
        asked.push(config)
        callPage('callVoIPChatMuteConfigComplete')
      },
      __activeExitVoIPChat: () => asked.push('exit'),
    })
    await enter()
    await game.seeNo('btn_my_receiver')
    VOPveControl.getInstance().netMod = NetMod.online
    play().voiceButtons!.enter()
    play().voiceButtons!.refreshOtherVoiceState(true)
    await game.see('item_invitation')

    const room = { groupId: '1_2', muteConfig: muted(false, true) }
    await game.tap('btn_my_receiver')
    await game.tap('btn_my_microphone')
    answer('calljoinVoIPChatComplete', false)
    expect([asked.splice(0), play().view.m_btn_my_receiver.c_isType.selectedIndex]).toEqual([[room], 0])

    await game.tap('btn_my_receiver')
    answer('calljoinVoIPChatComplete', true)
    await game.seeNo('item_invitation')
    for (const name of ['microphone', 'microphone', 'receiver', 'receiver']) await game.tap(`btn_my_${name}`)
    await enter()
    expect(asked).toEqual([
      room,
      muted(false, true),
      muted(false, false),
      muted(false, true),
      muted(true, true),
      muted(false, true),
      'exit',
    ])
  })
})
