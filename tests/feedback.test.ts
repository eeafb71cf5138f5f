import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { SoundControl } from '@/common/sound/SoundControl'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import { PveBuffControl } from '@/modules/battle/base/buff/PveBuffControl'
import { PveBulletControl } from '@/modules/battle/base/bullet/PveBulletControl'
import { HitStyle } from '@/modules/battle/base/damage/steps'
import { PveEnergyControl } from '@/modules/battle/base/energy/PveEnergyControl'
import {
  BattleState,
  CAMPS,
  Camp,
  LiveItemState,
  MonsterState,
  Side,
  TowerState,
} from '@/modules/battle/base/kinds'
import { PveLiveItemControl } from '@/modules/battle/base/liveitem/PveLiveItemControl'
import { FOOT_OFFSET, PveMapControl } from '@/modules/battle/base/map/PveMapControl'
import type { MonsterSpawn } from '@/modules/battle/base/monster/MonsterSpawn'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { PveReconnectControl } from '@/modules/battle/base/net/PveReconnectControl'
import { PveControl } from '@/modules/battle/base/PveControl'
import { PveWaveControl } from '@/modules/battle/base/PveWaveControl'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { BattleBone } from '@/modules/battle/base/render/BattleBone'
import { BattleFrames } from '@/modules/battle/base/render/BattleFrames'
import { BattleScreen } from '@/modules/battle/base/render/BattleScreen'
import { BoneEffect } from '@/modules/battle/base/render/BoneEffect'
import { Music } from '@/modules/battle/base/render/feedback/BattleSounds'
import { Floater } from '@/modules/battle/base/render/feedback/Floater'
import { HpBar } from '@/modules/battle/base/render/feedback/HpBar'
import { overField } from '@/modules/battle/base/render/feedback/overField'
import { PveFloatEffectControl } from '@/modules/battle/base/render/PveFloatEffectControl'
import { PvePopWordControl } from '@/modules/battle/base/render/PvePopWordControl'
import { RoleBase } from '@/modules/battle/base/render/RoleBase'
import { RoleBullet } from '@/modules/battle/base/render/RoleBullet'
import { MonsterEffect, RoleMonster } from '@/modules/battle/base/render/RoleMonster'
import { RoleTower } from '@/modules/battle/base/render/RoleTower'
import { HEIGHT } from '@/modules/battle/base/rules'
import { outside } from '@/modules/battle/base/seams/outside'
import { show } from '@/modules/battle/base/seams/show'
import { PveStateControl } from '@/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '@/modules/battle/base/tower/PveTowerControl'
import { PvePopWordTableDataUtils } from '@/modules/utils/battle'
import { game as features } from '@/modules/utils/game'
import { CSVSkillTableData } from '@/staticdata/skills'
import { Attribute, allHeroes, attribute } from '../content/heroes'
import { Mark } from '../content/marks'
import { bosses } from '../content/skeletons/bosses'
import { monsters } from '../content/skeletons/monsters'
import { SoundId } from '../src/common/sound/SoundId'
import { ladderBattle, playerOf } from '../tools/battle/setups'
import { build } from './battle/fixture'
import { spawn } from './battle/monsters'
import { newPlayer } from './play/startGame'

// What the player sees and hears of a fight, in the running game.

const [NINJA, VAMPIRE, GENIE, KING, PANDA, FROG, PENGUIN] = [102, 104, 105, 106, 110, 112, 116]
const MUSHROOM = 201
const BOSS = bosses.trollChief.id
const ICE_WIDTH = 56
/** A skeleton that shows whatever the settings say, and one that doesn't. */
const [NEEDED, ORNAMENT] = [10005, MonsterEffect.vanishes]

const game = await newPlayer()
afterAll(() => game.stop())
afterEach(() => void vi.restoreAllMocks())

const floats = PveFloatEffectControl.getInstance()
const numbers = () => floats.floating.map(floater => floater.text)
const bonesIn = (sprite: Sprite | undefined) =>
  sprite!.children.flatMap(child => (child instanceof BoneEffect && child.visible ? child.boneId : []))

/** In play, with no monster but those that the test brings. */
async function emptyField(setup: Partial<BattleSetup> = {}, deck = [NINJA, VAMPIRE, GENIE, KING, PENGUIN]) {
  await game.enterBattle({ ...ladderBattle(1, [playerOf('1', deck), playerOf('2', deck)]), ...setup })
  PveStateControl.getInstance().switchState(BattleState.monsters)
  PveWaveControl.getInstance().stop()
  PveStateControl.getInstance().monsterPhase.removeTimer()
}

/** One that stands still and outlasts everything, unless said otherwise. */
const target = (values: Partial<MonsterSpawn> = {}) =>
  spawn({ id: MUSHROOM, hp: 1e9, speed: 0, distance: 500, ...values })

test('every hero is known by its shot, or without one by its impact', () => {
  const attacks = allHeroes.map(({ id }) => CSVSkillTableData.getData(id * 100 + 1)!)
  const films = attacks.map(skill => skill.animationIdFly || skill.animationIdBoom)
  expect(allHeroes.filter((_, at) => films.indexOf(films[at]) < at).map(({ called }) => called)).toEqual([])
  expect(attacks.filter(skill => !skill.animationIdBoom)).toEqual([])
  for (const skill of attacks) expect(!!skill.animationIdFly).toBe(skill.flyDuration > 0 && !skill.hitCount)
})

test('quick hits on a monster add up in one number, which rises and goes back to its pool', async () => {
  await emptyField()
  const { voRole } = target({ hp: 200 })
  for (const damage of [0, -5, 30, 12]) show.addHurtNumber(voRole, damage, HitStyle.plain)
  expect(numbers()).toEqual(['42'])
  show.addHurtNumber(voRole, 123_456, HitStyle.critical)
  const [first] = floats.floating
  const { y } = first
  await game.wait(450)
  show.addHurtNumber(voRole, 7, HitStyle.plain)
  expect([numbers(), floats.m_totalHurtNumber]).toEqual([['123K', '7'], 123_505])
  expect(first.y).toBeLessThan(y)
  await game.see('123K')
  await game.wait(1000)
  expect([numbers(), overField.numbers.numChildren]).toEqual([[], 0])
  expect(Floater.pool.classList).toContain(first)
})

test('in a storm of hits few numbers float, critical ones first; none leaves the field or begins over a piece', async () => {
  await emptyField()
  for (const camp of [Camp.own, Camp.other])
    for (let square = 1; square <= 15; square++) build(camp, KING, square)
  const storm = (homeaway: number, style: number) => {
    for (let i = 0; i < 60; i++)
      show.addHurtNumber(target({ hp: 20_000, homeaway, distance: i * 18 }).voRole, 9999, style)
    const shown = floats.floating.filter(one => !one.isOver)
    return [shown.length, shown.filter(one => one.style.ink === 'critical').length]
  }
  expect([
    storm(Side.away, HitStyle.critical),
    storm(Side.home, HitStyle.plain),
    storm(Side.home, HitStyle.critical),
  ]).toEqual([
    [5, 5],
    [15, 5],
    [15, 15],
  ])
  const pieces = [Camp.own, Camp.other].flatMap(camp => PveMapControl.getInstance().getAllTowerPosition(camp))
  for (const { x, y } of floats.floating)
    expect(pieces.filter(piece => Math.hypot(piece.x - x, piece.y - FOOT_OFFSET - y) < 45)).toEqual([])
  await game.wait(400)
  for (const { x, y, reach } of floats.floating)
    expect(Math.min(x - reach, overField.width - x - reach, y - overField.ceiling)).toBeGreaterThan(0)
})

test.each(['plain', 'critical', 'special'] as const)(
  'a %s blast into a crowd shows no number over another, while they rise',
  async style => {
    await emptyField()
    for (let round = 0; round < 4; round++) {
      for (let i = 0; i < 12; i++)
        show.addHurtNumber(target({ hp: 5000, distance: 500 + i * 4 }).voRole, 378, HitStyle[style])
      await game.wait(132)
      const read = floats.floating.filter(one => one.alpha > 0.5)
      expect(read.length).toBeGreaterThan(2)
      expect(
        read.filter(one => read.some(other => other !== one && one.covers(other, one.x, one.y))),
      ).toEqual([])
    }
  },
)

test('a scratch is worth no number, unless it is a boss that is scratched', async () => {
  await emptyField()
  show.addHurtNumber(target({ hp: 1000 }).voRole, 29, HitStyle.plain)
  show.addHurtNumber(target({ hp: 1000 }).voRole, 30, HitStyle.plain)
  show.addHurtNumber(target({ id: BOSS, hp: 1000 }).voRole, 5, HitStyle.plain)
  expect(numbers()).toEqual(['30', '5'])
})

test('with damage numbers switched off nothing floats over a monster, but gains still do', async () => {
  await emptyField({ damageType: 1 })
  const monster = target()
  const { voRole: piece } = build(Camp.own, NINJA, 1)
  await game.until('it is hit', () => monster.voRole.hp < 1e9)
  show.addSpAdd(piece, 15)
  show.addSpAddByPosition(300, 1000, -20)
  show.addHpAddBoss(monster.voRole, 50_000)
  expect([numbers(), floats.m_totalHurtNumber]).toEqual([['e+15', 'e-20', '+50K'], 0])
  expect(await game.placeOf('e-20')).toEqual([300, 1000])
})

test('three special effects show at a time, and as many again when those have ended or the next battle begins', async () => {
  const five = () => {
    const { voRole } = target()
    for (let i = 0; i < 5; i++) show.limitedEffect(voRole, NEEDED, voRole)
    return bonesIn(overField.bones).length
  }
  await emptyField()
  expect(five()).toBe(3)
  await game.wait(500)
  expect([overField.bones.numChildren, five()]).toEqual([0, 3])
  await emptyField()
  expect(five()).toBe(3)
})

test('weakened effects leave out what is marked, and that takes no place from the others', async () => {
  await emptyField({ weakenEffect: 1 })
  const { voRole } = target()
  show.boneEffect(voRole, ORNAMENT)
  floats.addBoneEffectByPosition(Camp.own, 1, ORNAMENT)
  for (let i = 0; i < 3; i++)
    floats.addBoneEffectByMonsterDistance(Camp.own, 0, ORNAMENT, undefined, false, 1)
  floats.addBoneEffectByMonsterDistance(Camp.own, 0, NEEDED, undefined, false, 1)
  expect(bonesIn(overField.bones)).toEqual([NEEDED])

  build(Camp.own, GENIE, 1)
  build(Camp.own, PENGUIN, 2)
  await game.until('both have slowed it', () => PveBuffControl.getInstance().all.length === 2)
  expect(bonesIn(RoleBase.of(voRole))).toEqual([Mark.chill])
})

test('a stack of buffs has one look for as long as it lasts, which no later monster inherits', async () => {
  await emptyField()
  const monster = target()
  const render = RoleBase.of(monster.voRole)
  const vampires = [1, 2].map(square => build(Camp.own, VAMPIRE, square))
  await game.until('it is poisoned thrice', () => PveBuffControl.getInstance().all.length > 2)
  expect(bonesIn(render)).toEqual([Mark.poison])
  for (const vampire of vampires) vampire.switchState(TowerState.removal)
  await game.until('the poison has worn off', () => !PveBuffControl.getInstance().all.length)
  expect(bonesIn(render)).toEqual([])

  show.oneTimeEffect(monster.voRole, Mark.burn)
  expect(bonesIn(render)).toEqual([Mark.burn])
  monster.switchState(MonsterState.die)
  await game.wait(66)
  expect(bonesIn(render)).toEqual([])
  await game.until('it is gone', () => !render!.parent)
  expect([RoleBase.of(target().voRole), render!.numChildren]).toEqual([render, 1])
})

test('a boss and the first of a crowd wear all their marks, and whoever stands behind it the topmost', async () => {
  await emptyField()
  const roles = [target(), target(), target({ id: BOSS, distance: 900 })].map(({ voRole }) => voRole)
  for (const voRole of roles)
    for (const [group, mark] of [Mark.frozen, Mark.chill].entries())
      show.buffStack(voRole, 1, group, mark, mark % 100)
  await game.wait(66)
  const both = [Mark.frozen, Mark.chill]
  expect(roles.map(voRole => bonesIn(RoleBase.of(voRole)))).toEqual([[Mark.frozen], both, both])
})

test('a bar shows from the first hit until the death, a shield from the start, and none over another', async () => {
  await emptyField()
  const barOf = ({ render }: ReturnType<typeof target>) => (render as RoleMonster).bar
  const [plain, shielded] = [target({ hp: 200 }), target({ hp: 200, shield: 40, distance: 700 })]
  const beside = Array.from({ length: 9 }, () => target({ hp: 200, distance: 499 }))
  await game.wait(66)
  expect([barOf(plain).visible, barOf(shielded).visible]).toEqual([false, true])
  plain.voRole.reduceHp(50, Camp.own)
  for (const { voRole } of beside) voRole.reduceHp(50, Camp.own)
  shielded.voRole.reduceHp(30, Camp.own)
  await game.wait(66)
  expect([barOf(plain).visible, barOf(plain).shares, barOf(shielded).shares]).toEqual([
    true,
    { life: 0.75, shield: 0 },
    { life: 1, shield: 0.25 },
  ])
  const shown = () => [plain, ...beside].map(barOf).filter(bar => bar.visible)
  const isOver = (one: HpBar, other: HpBar) =>
    one !== other && Math.abs(one.x - other.x) < 32 && Math.abs(one.y - other.y) < 8
  await game.wait(2000)
  expect(shown().length).toBeLessThan(beside.length)
  expect(shown().filter(bar => shown().some(other => isOver(bar, other)))).toEqual([])
  plain.voRole.reduceHp(500, Camp.own)
  await game.wait(66)
  expect([barOf(plain).visible, shown().length > 0]).toEqual([false, true])
})

test('twenty monsters on one spot are drawn apart, the first in its place, and for the battle none has moved', async () => {
  await emptyField()
  const crowd = Array.from({ length: 20 }, () => target())
  const alone = target({ homeaway: Side.away })
  await game.wait(3000)
  const places = crowd.map(({ voRole }) => RoleBase.of(voRole)!)
  const apart = places.flatMap((one, i) =>
    places.slice(i + 1).map(other => Math.hypot(one.x - other.x, one.y - other.y)),
  )
  expect(Math.min(...apart)).toBeGreaterThan(4)
  const first = crowd.at(-1)!.voRole
  const foremost = places.at(-1)!
  expect(Math.hypot(foremost.x - first.x, foremost.y - first.y)).toBeLessThan(14)
  expect(foremost.scaleX).toBe(RoleBase.of(alone.voRole)!.scaleX)
  expect(new Set(crowd.map(({ voRole }) => `${voRole.x} ${voRole.y} ${voRole.curMoveDistance}`)).size).toBe(1)

  show.skillReaches(Camp.own, crowd[0].voRole)
  const ray = overField.bones.parent!.getChildByName('SkillBeam')!
  expect([ray.x, ray.y + HEIGHT.hit]).toEqual([places[0].x, places[0].y])
})

test('who arrives strikes at the gate in the manner of its sort, and then goes up in smoke', async () => {
  await emptyField()
  // On one path, the first to arrive would halt the other.
  const looks = [monsters.ogre.id, monsters.bat.id].map((id, at) => {
    const walker = target({ id, speed: 100, homeaway: [Side.home, Side.away][at] })
    walker.setMoveDistance(walker.voRole.path.length - 1)
    return walker.voRole.csvMonsterAvataTableData
  })
  await game.wait(100)
  expect(bonesIn(overField.bones)).toEqual(looks.map(({ animationIdSkill }) => animationIdSkill.right))
  await game.wait(400)
  expect(bonesIn(overField.bones)).toEqual([MonsterEffect.vanishes, MonsterEffect.vanishes])
})

test('a monster that is killed in mid-leap comes down, and is not on the ground at once', async () => {
  await emptyField()
  const leaper = target({ id: monsters.skull.id, speed: 90 })
  const render = RoleBase.of(leaper.voRole)!
  const figure = render.children.find(child => child instanceof BattleBone)!
  const height = () => -figure.y - figure.point('point_beattack').y
  await game.until('it is in the air', () => leaper.isCanBeAttacked && height() > 38)
  leaper.switchState(MonsterState.die)
  const heights = [height()]
  for (let frame = 0; frame < 8; frame++) {
    await game.wait(17)
    heights.push(height())
  }
  expect(heights.at(-1)).toBeLessThan(heights[0] - 15)
  expect(Math.max(...heights.slice(1).map((now, at) => heights[at] - now))).toBeLessThan(15)
})

test('beside the edge of the screen nothing of a monster is cut off, and what it wears fits it', async () => {
  await emptyField()
  const drawn = [monsters.mushroom.id, monsters.ogre.id, BOSS].map((id, at) => {
    const { voRole } = target({ id, distance: 100 + at * 90 })
    show.oneTimeEffect(voRole, Mark.frozen)
    return RoleBase.of(voRole)!
  })
  await game.wait(1000)
  const widths = drawn.map(render => {
    const ice = render.children.find(child => child instanceof BoneEffect)!
    return ICE_WIDTH * ice.scaleX * render.scaleX
  })
  expect(widths).toEqual(widths.toSorted((one, other) => one - other))
  expect(drawn.map(({ x }, at) => x > widths[at] / 2 - 6)).toEqual([true, true, true])
})

test('the fastest heroes finish one swing before the next is seen, though each of their shots flies', async () => {
  const quick = playerOf('1', [FROG])
  const attr = [attribute(Attribute.attack, 1), attribute(Attribute.interval, 0.1)]
  await emptyField({ players: [{ ...quick, heroes: [{ ...quick.heroes[0], attr }] }, playerOf('2', [KING])] })
  target()
  build(Camp.own, FROG, 7)
  await game.wait(2000)
  const begun = vi.spyOn(BattleBone.prototype, 'reset')
  const fired = vi.spyOn(PveBulletControl.getInstance(), 'addBullet')
  await game.wait(2000)
  const swings = begun.mock.contexts.filter(bone => (bone as BattleBone).parent instanceof RoleTower)
  expect(fired.mock.calls.length).toBeGreaterThan(9)
  expect(swings.length).toBeGreaterThan(4)
  expect(swings.length).toBeLessThan(9)
})

test('a shot into a crowd flies to where its target is drawn, and bursts there', async () => {
  await emptyField()
  for (let count = 0; count < 20; count++) target()
  await game.wait(3000)
  for (let square = 1; square <= 10; square++) build(Camp.own, FROG, square)
  const misses: number[] = []
  for (let ticks = 0; ticks < 200; ticks++) {
    await game.wait(33)
    for (const { voRole: shot } of PveBulletControl.getInstance().bullets) {
      const aim = shot.hurtTarget
      const drawn = RoleBase.of(shot)
      const figure = aim && RoleBase.of(aim)
      if (!drawn || !figure || Math.hypot(shot.x - aim.x, shot.y - aim.y) > 40) continue
      misses.push(Math.hypot(drawn.x - figure.x - shot.x + aim.x, drawn.y - figure.y - shot.y + aim.y))
    }
  }
  expect(misses.length).toBeGreaterThan(100)
  // In the tick of its arrival it is still drawn on its way.
  expect(misses.filter(miss => miss > 30).length / misses.length).toBeLessThan(0.03)
})

test.each([Side.home, Side.away])(
  'a boss on side %s covers no piece above its path, nor the bar its head',
  async homeaway => {
    await emptyField()
    const boss = target({ id: BOSS, homeaway, distance: 400 })
    const { bar } = RoleBase.of(boss.voRole) as RoleMonster
    const squares = CAMPS.flatMap(camp => PveMapControl.getInstance().getAllTowerPosition(camp))
    for (let distance = 400; distance < 800; distance += 50) {
      boss.setMoveDistance(distance)
      await game.wait(1000)
      const above = squares.filter(({ x, y }) => Math.abs(x - bar.x) < 46 && y < boss.voRole.y)
      const lowest = Math.max(overField.ceiling, ...above.map(({ y }) => y - FOOT_OFFSET + 46))
      expect(bar.y).toBeGreaterThan(lowest - 1)
    }
  },
)

test("a boss's warning blinks at its feet, and neither a common monster nor its number hides its face", async () => {
  await emptyField()
  // Under the bar over the field it is drawn lower than its path.
  const [boss, common] = [BOSS, MUSHROOM].map(id => target({ id, homeaway: Side.away, distance: 700 }))
  await game.wait(1000)
  show.boneEffect(boss.voRole, NEEDED)
  const figure = RoleBase.of(boss.voRole)!
  const feet = figure.children.find(child => child instanceof BattleBone)!.localToGlobal(new Point())
  const sign = overField.bones.children.at(-1)!.localToGlobal(new Point())
  expect(sign).toEqual(feet)
  expect(figure.y).toBeGreaterThan(boss.voRole.y + 10)
  expect(figure.zOrder).toBeGreaterThan(RoleBase.of(common.voRole)!.zOrder)

  show.addHurtNumber(common.voRole, 1e8, HitStyle.critical)
  const { x, y } = (figure as RoleMonster).bar
  expect(floats.floating.filter(one => Math.abs(one.x - x) < 40 && one.y > y)).toEqual([])
})

test.each([Side.home, Side.away])(
  'on side %s whoever is sent back stands over the hole at once',
  async homeaway => {
    await emptyField()
    const sentBack = [BOSS, ...new Array<number>(20).fill(MUSHROOM)].map(id => target({ id, homeaway }))
    await game.wait(1000)
    for (const monster of sentBack) monster.backToBirth()
    await game.wait(67)
    const far = sentBack.map(({ voRole }) => {
      const { x, y } = RoleBase.of(voRole)!
      return Math.hypot(x - voRole.x, y - voRole.y)
    })
    expect(Math.max(...far)).toBeLessThan(20)
  },
)

test('whoever comes after a boss is as large as all others, also when hit', async () => {
  await emptyField()
  const boss = target({ id: BOSS, distance: 650 })
  await game.wait(1000)
  const { render } = boss
  PveMonsterControl.getInstance().removeMonster(boss.voRole.gid)
  const next = target()
  expect(next.render).toBe(render)
  const figure = (next.render as RoleMonster).children.find(child => child instanceof BattleBone)!
  await game.wait(500)
  next.render!.onHurt()
  await game.wait(500)
  const sizes = [next.render as RoleMonster, figure].flatMap(({ scaleX, scaleY }) => [scaleX, scaleY])
  expect([...sizes, figure.y]).toEqual([1, 1, 1, 1, 0])
})

test('after a cut line each piece is seen at once, whoever its figure belonged to before', async () => {
  await emptyField()
  target()
  const pieces = () => PveTowerControl.getInstance().getTowerArrayByCamp(Camp.own)
  for (let square = 1; square <= 5; square++) build(Camp.own, NINJA, square)
  await game.until('all strike', () => pieces().every(({ stateType }) => stateType === TowerState.attack))
  await game.wait(33)
  const reconnect = PveReconnectControl.getInstance()
  reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
  await game.wait(34)
  const figures = pieces().map(({ voRole }) =>
    RoleBase.of(voRole)!.children.find(child => child instanceof BattleBone),
  )
  expect(figures.map(figure => figure?.animationId)).toEqual(pieces().map(({ voRole }) => voRole.animationId))
})

test('both bosses land in dust, the own one shakes the field, and the music changes while they live', async () => {
  const shake = vi.spyOn(BattleScreen.getInstance(), 'shake')
  const music = vi.spyOn(SoundControl.getInstance(), 'playMusic')
  await emptyField()
  PveStateControl.getInstance().switchState(BattleState.boss)
  await game.until('they have landed', () => overField.bones.numChildren)
  expect([bonesIn(overField.bones), shake.mock.calls.length]).toEqual([
    [MonsterEffect.bossLands, MonsterEffect.bossLands],
    1,
  ])
  for (const next of [BattleState.waveEnd, BattleState.start]) {
    PveStateControl.getInstance().switchState(BattleState.boss)
    await game.wait(66)
    expect(music).toHaveBeenLastCalledWith(Music.boss)
    PveStateControl.getInstance().switchState(next)
    await game.wait(66)
    expect(music).toHaveBeenLastCalledWith(Music.battle)
  }
})

test('full boards are heard a few times a second, and never in place of what matters', async () => {
  await emptyField()
  for (const homeaway of [Side.home, Side.away]) target({ homeaway })
  for (let square = 1; square <= 15; square++) build(Camp.own, square > 12 ? KING : NINJA, square)
  for (let square = 1; square <= 15; square++) build(Camp.other, PENGUIN, square)
  await game.wait(1000)
  const heard = vi.spyOn(SoundControl.getInstance(), 'playSoundById')
  await game.wait(2000)
  const ids = heard.mock.calls.map(([id]) => id)
  expect(new Set(ids)).toEqual(new Set([SoundId.slash, SoundId.clang]))
  expect(ids.length).toBeLessThan(20)
  show.attackSound(SoundId.boom)
  show.sound(SoundId.lifeLost)
  expect(heard.mock.lastCall![0]).toBe(SoundId.lifeLost)
})

test('beside a full board a quake is heard as the hammer comes down, and not before', async () => {
  await emptyField({}, [NINJA, PANDA])
  target()
  for (let square = 1; square < 15; square++) build(Camp.own, NINJA, square)
  const panda = build(Camp.own, PANDA, 15)
  const heard = vi.spyOn(SoundControl.getInstance(), 'playSoundById')
  const quakes = () => heard.mock.calls.filter(([id]) => id === SoundId.rumble).length
  for (const count of [1, 2]) {
    await game.until('it leaps', () => panda.stateType === TowerState.skill)
    expect(quakes()).toBe(count - 1)
    await game.wait(400)
    expect(quakes()).toBe(count)
    await game.until('it has landed', () => panda.stateType !== TowerState.skill)
  }
})

test('a bubble says its words in turn, and gives way to the next one of its square', async () => {
  await emptyField()
  const line = (word: string, interval: number) => ({ id: 1, groupID: 1, word, interval })
  const groups: Record<number, object[]> = {
    1: [line('pop_word_11', 990), line('pop_word_12', 495)],
    2: [line('pop_word_13', 5000)],
  }
  vi.spyOn(PvePopWordTableDataUtils, 'getDataByGroup').mockImplementation(id => groups[id as number] as never)
  const say = (group: number) => PvePopWordControl.getInstance().addPopWord(group, { x: 5, y: 600 }, 1, 3)
  say(2)
  const bubble = say(1)!
  expect([say(7), bubble.x]).toEqual([undefined, 0])
  const said = []
  for (const ms of [957, 33, 495, 33]) {
    await game.wait(ms)
    said.push(bubble.displayObject.displayed && bubble.m_popWord.m_txt_word.text)
  }
  expect(said).toEqual(['让我来！', '魔法就绪！', '魔法就绪！', false])
  expect(await game.screen()).not.toContain('瞄准完毕！')
})

test('the first piece of a hero greets a player who has the assistant on', async () => {
  vi.spyOn(features, 'assitBattleOpenState').mockReturnValue(true)
  await emptyField({}, [KING])
  await game.tap('random_dice_me')
  await game.see('我来帮忙！')
})

test('a tap on a live item is an action of the record, and energy flies from the field to the panels', async () => {
  await emptyField()
  const item = PveLiveItemControl.getInstance().items[1]
  const { gid } = item.voRole
  const area = `LiveItem_${gid}`
  const [middleX, middleY] = await game.placeOf(area)
  const feet = RoleBase.of(item.voRole)!.localToGlobal(new Point())
  expect([feet.x, feet.y]).toEqual([middleX, middleY + item.voRole.object.height / 2])
  await game.tap(area)
  await game.tap(area)
  expect([item.stateType, PlayerActions.getInstance().record.actions.map(({ action }) => action)]).toEqual([
    LiveItemState.touched,
    [{ type: 'touch', camp: Camp.own, gid }],
  ])

  // What it pays has arrived.
  await game.seeNo('ItemEnergyFly')
  const { x, y } = item.voRole
  PveEnergyControl.getInstance().addFlyEnergy(5, x, y)
  await game.wait(33)
  const [[fromX, fromY], [itemX, itemY]] = [await game.placeOf('ItemEnergyFly'), await game.placeOf(area)]
  expect(Math.hypot(fromX - itemX, fromY - itemY)).toBeLessThan(80)
  await game.wait(1420)
  const [[toX, toY], [counterX, counterY]] = [
    await game.placeOf('ItemEnergyFly'),
    await game.placeOf('img_sp'),
  ]
  // It lands at full speed, and is last seen a tick or two before.
  expect(Math.hypot(toX - counterX, toY - counterY)).toBeLessThan(150)
  await game.seeNo('ItemEnergyFly')
})

test('nothing stays of a battle that is left at its height, and all goes back to its pool once', async () => {
  const music = vi.spyOn(SoundControl.getInstance(), 'playMusic')
  await emptyField()
  const deck = [NINJA, VAMPIRE, GENIE, KING, PENGUIN]
  for (let square = 1; square <= 15; square++) build(Camp.own, deck[square % 5], square)
  for (let i = 0; i < 40; i++) target({ hp: 300, speed: 50, distance: i * 10 })
  await game.wait(3000)
  PvePopWordControl.getInstance().addPopWord(11, { x: 300, y: 600 })
  PveEnergyControl.getInstance().addFlyEnergy(5, 300, 800)
  await game.wait(100)
  const { m_viewPveContainer: field } = BattleScreen.getInstance()
  const layers = ['monsterLayer', 'skillLayer', 'bars', 'numbers'].map(name => findIn(field, name)!)
  const shown = layers.flatMap(layer => layer.children)
  expect(layers.map(layer => layer.numChildren)).not.toContain(0)

  PveControl.getInstance().pauseGame()
  outside.goHome()
  await game.reachHome()
  expect([...layers, overField.bones].flatMap(layer => layer.children)).toEqual([])
  expect(BattleFrames.getInstance().count).toBe(0)
  const pooled = [RoleMonster, RoleBullet, Floater, BoneEffect].flatMap<Sprite>(({ pool }) => pool.classList)
  expect(new Set(pooled).size).toBe(pooled.length)
  expect(shown.filter(one => !pooled.includes(one) && !(one instanceof HpBar))).toEqual([])
  expect(music).toHaveBeenLastCalledWith(Music.home)
  await emptyField()
  expect(await game.screen()).not.toMatch(/ItemEnergyFly|让我来/)
})

const findIn = (sprite: Sprite, name: string): Sprite | undefined =>
  sprite.name === name ? sprite : sprite.children.map(child => findIn(child, name)).find(Boolean)
