/*
 * Checks what the battle reads from a map and how it dresses it. The first half parses a tiny
 * hand-made map, small enough to work out squares, distances and points by hand. The second half
 * starts whole battles with two skins and looks at the pictures chosen for the halves of the
 * board, and at the overlay that shows changed monster speeds. The map control is one shared
 * object, so each test parses its map or starts its battle first.
 */
import { expect, it } from 'vitest'
import { rows } from '../../content/rows'
import { TiledMap } from '../../src/common/tiledmap/data/TiledMap'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { Side } from '../../src/modules/battle/base/kinds'
import { PveMapControl } from '../../src/modules/battle/base/map/PveMapControl'
import { PveMapSkinControl, SkinType } from '../../src/modules/battle/base/map/PveMapSkinControl'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { CSVMapSkinTableData } from '../../src/staticdata/looks'
import { CSVSkillEffectTableData, CSVSkillTableData } from '../../src/staticdata/skills'
import { TowerMixLvBuffGropeTableData } from '../../src/staticdata/towers'
import { playerOf } from '../../tools/battle/setups'
import { documentOf } from '../../tools/maps/document'
import { marker } from '../../tools/maps/map'
import { build, startBattle } from './fixture'

const map = PveMapControl.getInstance()

function readSmallMap(): void {
  const square = { x: 100, y: 200, width: 40, height: 20, tile: marker('tower_position', 40, 20) }
  // The path has two pieces, 100 straight down and then 30 across and 40 down, which is 50 long.
  // Its full length is therefore 150. Only one camp gets a path.
  const layers = Object.entries({
    paths: [{ x: 10, y: 20, line: [0, 0, 0, 100, 30, 140] }],
    otherTowers: [
      { ...square, name: '10', properties: { camp: 2, directX: 'left', tower_type: 1 } },
      { ...square, name: '2' },
    ],
    Boss: [{ name: 'unionBoss', x: 5, y: 6 }],
  }).map(([type, objects]) => ({ name: type, properties: { type }, objects }))
  map.parseTiledObjectLayers(
    new TiledMap(documentOf({ columns: 1, rows: 1, tileWidth: 1, tileHeight: 1, layers })),
  )
}

// Square 10 comes before square 2 in the layer, and sorting the names as text would keep it there.
// Square 2 has no properties and so shows the defaults: camp 1, facing right, tower type 0.
it('reads squares in the order of their numbers, and finds named things', () => {
  readSmallMap()
  expect(map.getAllTowerPosition(2)).toMatchObject([
    { index: 2, x: 120, y: 240, camp: 1, isLeftDirectX: false, towerType: 0 },
    { index: 10, camp: 2, isLeftDirectX: true, towerType: 1 },
  ])
  expect([1, 2, 10].map(index => map.getVOTowerPosition(index, 2)?.index)).toEqual([undefined, 2, 10])
  expect([map.getBossPositionByName('unionBoss')?.x, map.getBossPositionByName('x')]).toEqual([5, undefined])
  // Both squares carry this tile, and the first one in the layer is found, not the one with the
  // lowest number.
  expect(map.getByTiledTileCustomKey('createKey', 'tower_position')?.name).toBe('10')
  expect([map.getMaxDistanceByCamp(1), map.getMonsterPathPoints(2)]).toEqual([150, undefined])
})

// At 125 the point is halfway along the second piece: 10 + 15 = 25 and 120 + 20 = 140. A negative
// distance prolongs the first piece backwards, 20 - 25 = -5, while one beyond 150 stays at the
// end. Camp 2 has no path and gets the origin.
it.each([
  [1, -25, 10, -5],
  [1, 0, 10, 20],
  [1, 100, 10, 120],
  [1, 125, 25, 140],
  [1, 150, 40, 160],
  [1, 999, 40, 160],
  [2, 10, 0, 0],
])('finds on the path of camp %i the point at %i', (camp, distance, x, y) => {
  readSmallMap()
  expect(map.getPointByDistance(camp, distance)).toEqual({ x, y })
})

const SPEEDS = 80001
const skin = (id: number) => ({
  id,
  map_up: `up${id}`,
  map_down: `down${id}`,
  map_all: `all${id}`,
  map_hunting_all: `hunt${id}`,
  map_mythic_all: ['first', `last${id}`],
})
const own = [
  rows(CSVMapSkinTableData, [skin(71), skin(72)]),
  rows(CSVSkillTableData, [{ id: SPEEDS, skillEffectVec: [SPEEDS] }]),
  rows(CSVSkillEffectTableData, [{ id: SPEEDS, type: EffectType.monsterSpeed }]),
  rows(
    TowerMixLvBuffGropeTableData,
    [3, 5].map(mixLv => ({ mixLv, timeScale: mixLv / 2 })),
  ),
]

// Skin 71 belongs to the home player and 72 to the other. Versus shows the rival's picture above
// and the own one below, while co-op uses one picture for both halves, chosen by the side this
// client plays. `mythicMap` 9 is beyond the two entries of the mythic list, so the last one is
// taken.
it.each([
  [FightType.ladder, Side.home, ['up72', 'down71']],
  [FightType.cooperation, Side.home, ['all71', 'all71']],
  [FightType.cooperation, Side.away, ['all72', 'all72']],
  [FightType.duelMatch, Side.home, ['hunt71', 'hunt71']],
  [FightType.mythicPlus, Side.home, ['last71', 'last71']],
  [18, Side.home, ['down71', 'down71']],
  [4, Side.home, ['', '']],
])('dresses fight type %i for side %i', (fightType, homeaway, paths) => {
  const players = [
    { ...playerOf('1', []), mapSkinID: 71 },
    { ...playerOf('2', []), mapSkinID: 72 },
  ] as const
  startBattle({ rows: own, fightType, homeaway, players, mythicMap: 9 })
  expect([SkinType.upper, SkinType.lower].map(PveMapSkinControl.getSkinPath)).toEqual(paths)
})

it('shows changed speeds on one overlay for each battle', () => {
  const deck = [{ heroID: 101, level: 1, superSkills: [SPEEDS] }]
  startBattle({ rows: own, deck })
  // The tower of camp 2 changes the speed on the other player's side: merge level 3 has the scale
  // 3 / 2 = 1.5, shown under `me`, while `other` stays at 1.
  build(2, 101, 1, 3)
  map.addSkillSpeedMapEffect()
  map.refreshSpeedMapEffectForBattle()
  map.addSkillSpeedMapEffect()
  expect(map.speedSkillUI).toMatchObject({ has_type: 1, exists: 0, timeScale: { me: 1.5, other: 1 } })

  startBattle({ rows: own, deck, fightType: FightType.unionBoss })
  // Against a union boss the merge levels of both camps are added up: 2 + 3 = 5, and the row for 5
  // gives 2.5. Level 2 has no row of its own, so the towers could not be looked up one by one.
  build(1, 101, 1, 2)
  build(2, 101, 1, 3)
  map.addSkillSpeedMapEffect()
  map.refreshSpeedMapEffectForCooperation()
  expect(map.speedSkillUI).toMatchObject({
    item: 'PvpCBattleMapSpeedUp',
    has_type: 1,
    isUnionBoss: 1,
    timeScale: { map: 2.5 },
  })
})
