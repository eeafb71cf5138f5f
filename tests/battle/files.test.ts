/*
 * Checks which files a battle lists for loading before it opens. `filesOf` starts a battle with
 * made-up rows beside the real content and returns the names that come out, so a row that is
 * followed too far, or not far enough, shows as a wrong name. Later tests turn to eggs, bosses and
 * trainers, the pictures of map skins, and the list that can be fetched at home. Starting a battle
 * also puts the rows in place, so it has to come before asking for files.
 */
import { expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { filesAhead } from '@/modules/battle/loading/filesAhead'
import { SubloadingPve } from '@/modules/battle/loading/SubloadingPve'
import {
  CSVBattleBoneSkinTableData,
  CSVBoneTableData,
  CSVHeroAvataTableData,
  CSVMapSkinTableData,
} from '@/staticdata/looks'
import {
  CSVPveBuffData,
  CSVPveBuffGroup,
  CSVSkillEffectTableData,
  CSVSkillTableData,
} from '@/staticdata/skills'
import { BattleHeroAwakenTableData, BattleMixTableData } from '@/staticdata/towers'
import { Roller } from '../../content/pathUnits'
import { rows } from '../../content/rows'
import { bosses } from '../../content/skeletons/bosses'
import { heroes } from '../../content/skeletons/heroes'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { BattleFiles } from '../../src/modules/battle/loading/BattleFiles'
import { picturesOf } from '../../tools/maps/document'
import { maps } from '../../tools/maps/entries'
import { type BattleOptions, startBattle } from './fixture'

const HERO = 9001
const SKIN = 2
const BONES = ['plain', 'skinned', 'second', 'shot', 'stack', 'last', 'spark', 'unused'] as const
/**
 * Ids follow the order of BONES, from 9100 for 'plain' to 9107 for 'unused', so 'shot' is 9103.
 */
const bone = (name: (typeof BONES)[number]): number => 9100 + BONES.indexOf(name)
const standing = (id: number) => ({ directionMode: 2, left: id, right: id })

/** Its second merge level has a skill that gives a buff, whose end releases that skill again, and another by an effect. */
const ROWS = [
  rows(
    CSVBoneTableData,
    BONES.map(name => ({
      id: bone(name),
      skUrl: `test/${name}.json#move`,
      isNotShow: Number(name === 'spark'),
    })),
  ),
  rows(CSVBattleBoneSkinTableData, [
    { heroID: HERO, heroSkinGroupID: SKIN, boneID: bone('plain'), nowBoneID: bone('skinned') },
  ]),
  rows(CSVHeroAvataTableData, [
    { id: 9001, animationIdIdle: standing(bone('plain')) },
    { id: 9002, animationIdAttack: standing(bone('second')) },
  ]),
  rows(
    BattleMixTableData,
    [1, 2, 3].map(level => ({ heroId: HERO, level, avataID: 9000 + level })),
  ),
  rows(
    BattleHeroAwakenTableData,
    [[], [9001], [9003]].map((battleSkillVec, i) => ({
      heroId: HERO,
      trainLevel: 1,
      mixLevel: i + 1,
      battleSkillVec,
    })),
  ),
  rows(CSVSkillTableData, [
    {
      id: 9001,
      isBullet: true,
      animationIdFly: bone('shot'),
      buffsInitHurt: [{ id: 9001, receiverType: 2, auraType: 0 }],
      skillEffectVec: [9001],
    },
    { id: 9002, isBullet: true, animationIdBoom: bone('last'), skillEffectVec: [9001] },
    { id: 9003, isBullet: true, animationIdFly: bone('unused') },
  ]),
  rows(CSVSkillEffectTableData, [
    { id: 9001, type: EffectType.shotAtMerge, p1: 9002, effectID: bone('spark') },
    { id: 9002, type: EffectType.trainerRolls, p1: Roller.boulder },
  ]),
  rows(CSVPveBuffData, [{ id: 9001, groupID: 9001, skillVecbuffEnd: [9001, 404] }]),
  rows(CSVPveBuffGroup, [{ id: 9001, animationIdVec: [{ id: bone('stack'), zOrder: 0 }] }]),
]

/**
 * The list is drawn up from the battle just started, so the start has to come first. Options given
 * by a test win over the defaults.
 */
function filesOf(options: BattleOptions): string[] {
  startBattle({ rows: ROWS, opening: true, ...options })
  return new SubloadingPve(false, []).getSubloadlist().map(({ assetName }) => assetName)
}

// The first merge level leads to 'plain', the second to 'second' and skill 9001. That skill brings
// 'shot', its buff 'stack', and its effect 'spark' and skill 9002 with 'last'. The buff's end and
// skill 9002 both lead back to what was visited, and 404 has no row; neither may hang or break the
// walk. With weaker effects 'spark', marked as not shown, goes, but the skill behind it is still
// followed.
test.each([
  ['as it comes', {}, {}, 'plain second shot stack spark last'],
  ['in a skin', { skinGroupID: SKIN }, {}, 'skinned second shot stack spark last'],
  ['with weaker effects', {}, { weakenEffect: 1 }, 'plain second shot stack last'],
])('a hero %s brings all that its rows lead to, in circles too', (_, hero, options, wanted) => {
  const files = filesOf({ deck: [{ heroID: HERO, level: 1, ...hero }], ...options })
  // Compared as an ordered list, so a repeat would fail it, and so would 'unused', the bone of the
  // third level's skill.
  expect(files.filter(name => name.startsWith('test/'))).toEqual(
    wanted.split(' ').map(name => `test/${name}.json`),
  )
})

test('a versus battle waits for its map and both decks, each file once, but for no monster, boss or sound', () => {
  const files = filesOf({ deck: [101], otherDeck: [102] })
  expect(files.slice(0, 3)).toEqual(['map/lake.jpg', 'map/meadow_near.png', 'map/meadow_far.png'])
  expect(files).toEqual(
    expect.arrayContaining(['bone/wizard.json', 'bone/ninja.json', 'bone/merge.json', 'gui/game_pve.fui']),
  )
  expect(files).not.toContain('bone/elf.json')
  expect(files.filter(name => /boss|\.mp3$/.test(name))).toEqual([])
  expect(new Set(files).size).toBe(files.length)
  expect(filesOf({ fightType: FightType.cooperation })).not.toContain('map/meadow_far.png')
})

test('what an egg hatches into is there too, and what a boss makes of heroes, and what trainers roll', () => {
  expect(filesOf({ deck: [heroes.egg.id] })).toContain('bone/dragon.json')
  const files = new BattleFiles()
  files.addMonster(bosses.swampHag.id)
  // Effect 9002 comes from ROWS, which the call of `filesOf` above has put in place.
  files.addAssetSkillEffectByID(9002)
  expect(files.list.map(({ assetName }) => assetName)).toEqual(
    expect.arrayContaining(['bone/frog.json', 'bone/boulderRoller.json']),
  )
})

test('each map skin has a field of its own for every mythic key, for partners and for hunters, in a picture that exists', () => {
  const drawn = Object.values(maps).flatMap(picturesOf)
  startBattle()
  // Rows with id 0 are left out. Names from all skins go into one list, so a picture shared by two
  // skins fails just like one used twice within a skin.
  const named = Object.values(CSVMapSkinTableData.dic)
    .filter(({ id }) => id)
    .flatMap(({ map_all, map_hunting_all, map_mythic_all }) => [map_all, map_hunting_all, ...map_mythic_all])
  expect(new Set(named).size).toBe(named.length)
  expect(named.filter(name => !drawn.some(({ file }) => file === name))).toEqual([])
})

test('at home, before there is any battle, all that its heroes will show can be fetched', () => {
  const wanted = filesOf({ deck: [101], otherDeck: [heroes.egg.id] }).filter(name =>
    /^(bone|effect|map)/.test(name),
  )
  // Clears the mode that the battle set, as at home. `wanted` is collected before this, while the
  // battle still stands.
  VOPveControl.getInstance().typeMod = 0
  const { films, others } = filesAhead([101, heroes.egg.id].map(heroID => ({ heroID, level: 1 })))
  const ahead = [...films, ...others].map(({ assetName }) => assetName)
  expect(ahead).toEqual(expect.arrayContaining([...wanted, 'bone/wizard.png', 'bone/dragon.png']))
  expect(ahead.join()).not.toContain('.mp3')
})
