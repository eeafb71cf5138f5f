import { XMLControl } from '@/common/configs/XMLControl'
import { TiledMap } from '@/common/tiledmap/data/TiledMap'
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { Camp } from '../kinds'
import { show } from '../seams/show'
import type { VOPveBattleEnterInfo } from '../vos/VOPveBattleEnterInfo'
import { VOTowerPosition } from '../vos/VOTowerPosition'
import { type MapPoint, MonsterPath, NO_PATH } from './MonsterPath'
import { SpeedOverlay } from './SpeedOverlay'

/** Figures stand so far below the middle of their tile. */
export const FOOT_OFFSET = 30

/** The places of the battle's map: paths, squares, and where players and bosses stand. */
export class PveMapControl {
  static readonly getInstance = single(() => new PveMapControl())

  /** For whoever draws it. */
  tiledMap: TiledMap | undefined
  /** Absent until the first effect changes the speed of monsters. */
  speedSkillUI: SpeedOverlay | undefined

  /** By camp. */
  private paths: (MonsterPath | undefined)[] = []
  private squares: (readonly VOTowerPosition[] | undefined)[] = []
  private listBoss: readonly TiledObject[] = []
  private playerAvatarArr: readonly VOTowerPosition[] = []

  /** Reads the map of a new battle. */
  reset(info: VOPveBattleEnterInfo): void {
    const name = info.m_csvPveBattleData?.mapTiledName ?? ''
    const document = XMLControl.getInstance().getResXMLObj(name.endsWith('.tmx') ? name : `${name}.tmx`)
    if (!document) LogUtils.error('The battle has no map:', name)
    this.parseTiledObjectLayers(document && new TiledMap(document))
  }

  parseTiledObjectLayers(map: TiledMap | undefined): void {
    this.tiledMap = map
    this.speedSkillUI = undefined
    this.paths = []
    this.squares = []
    this.listBoss = this.playerAvatarArr = []
    for (const { properties, objects } of map?.layers.getObjectLayers() ?? []) {
      const type = properties.get('type')
      if (type === 'paths') for (const line of objects) this.paths[campOf(line)] = pathOf(line)
      else if (type === 'myTowers') this.squares[Camp.own] = squaresOf(objects)
      else if (type === 'otherTowers') this.squares[Camp.other] = squaresOf(objects)
      else if (type === 'Boss') this.listBoss = objects
      else if (type === 'player_avatar') this.playerAvatarArr = objects.map(avatarOf)
    }
  }

  // --- paths ---

  getMonsterPath(camp: number): MonsterPath | undefined {
    return this.paths[camp]
  }

  getMonsterPathPoints(camp: number): readonly MapPoint[] | undefined {
    return this.paths[camp]?.points
  }

  getMaxDistanceByCamp(camp: number): number {
    return this.paths[camp]?.length ?? 0
  }

  /** Written into `point`, if one is given. */
  getPointByDistance(camp: number, distance: number, point: MapPoint = { x: 0, y: 0 }): MapPoint {
    return (this.paths[camp] ?? NO_PATH).place(point, distance)
  }

  // --- squares ---

  getVOTowerPosition(index: number, camp: number): VOTowerPosition | undefined {
    const squares = this.getAllTowerPosition(camp)
    const usual = squares[index - 1]
    return usual?.index === index ? usual : squares.find(square => square.index === index)
  }

  getAllTowerPosition(camp: number): readonly VOTowerPosition[] {
    return this.squares[camp] ?? []
  }

  getTowerPositionHasTower(camp: number): VOTowerPosition[] {
    return this.getAllTowerPosition(camp).filter(square => square.isHaveTower)
  }

  getTowerPositionNoTower(camp: number): VOTowerPosition[] {
    return this.getAllTowerPosition(camp).filter(square => square.isFree)
  }

  // --- other places ---

  getPlayerAvatar(camp: number): VOTowerPosition | undefined {
    return this.playerAvatarArr.find(avatar => avatar.camp === camp)
  }

  /** A monster has reached the camp's player. */
  playPlayerHit(camp: number): void {
    show.playerHit(camp)
  }

  getBossPositionByName(name: string): TiledObject | undefined {
    return this.listBoss.find(object => object.name === name)
  }

  /** The first object whose tile has that property. */
  getByTiledTileCustomKey(key: string, value: string): TiledObject | undefined {
    return this.getAllByTiledTileCustomKey(key, value)[0]
  }

  getAllByTiledTileCustomKey(key: string, value: string): TiledObject[] {
    const map = this.tiledMap
    if (!map) return []
    return map.layers
      .getObjectLayers()
      .flatMap(layer => layer.objects)
      .filter(({ gid }) => gid !== 0 && map.tilesets.getTiledTileByGid(gid)?.properties.get(key) === value)
  }

  // --- what shows the speed of monsters ---

  addSkillSpeedMapEffect(): void {
    this.speedSkillUI ??= SpeedOverlay.forThisBattle()
  }

  refreshSpeedMapEffectForBattle(): void {
    this.speedSkillUI?.refreshForBattle()
  }

  refreshSpeedMapEffectForCooperation(): void {
    this.speedSkillUI?.refreshForCooperation()
  }

  clearAll(): void {
    this.speedSkillUI = undefined
    this.playerAvatarArr = []
    show.clearMap()
  }
}

const numberOf = (object: TiledObject, name: string, absent = 0): number =>
  Number(object.properties.get(name) ?? absent)

const campOf = (object: TiledObject): number => numberOf(object, 'camp', Camp.own)

const pathOf = (line: TiledObject): MonsterPath =>
  new MonsterPath((line.points ?? []).map(({ x, y }) => ({ x: line.x + x, y: line.y + y })))

function placeOf(object: TiledObject): VOTowerPosition {
  const place = new VOTowerPosition()
  place.x = object.x + object.width / 2
  place.y = object.y - object.height / 2 + FOOT_OFFSET
  place.camp = campOf(object)
  place.isLeftDirectX = object.properties.get('directX') === 'left'
  return place
}

function avatarOf(object: TiledObject): VOTowerPosition {
  const avatar = placeOf(object)
  avatar.scaleValue = numberOf(object, 'scaleValue')
  return avatar
}

function squareOf(object: TiledObject): VOTowerPosition {
  const square = placeOf(object)
  square.index = Number.parseInt(object.name ?? '0', 10)
  square.baseX = object.x
  square.baseY = object.y
  square.width = object.width
  square.height = object.height
  square.super_tower = numberOf(object, 'super_tower')
  square.towerType = numberOf(object, 'tower_type')
  return square
}

const squaresOf = (objects: readonly TiledObject[]): VOTowerPosition[] =>
  objects.map(squareOf).sort((a, b) => a.index - b.index)
