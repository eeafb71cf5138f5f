import { CSVLiveItemTableData, CSVMapSkinTableData } from '../../src/staticdata/looks'
import { rows } from '../rows'

const near = 'map/meadow_near.png'

const CHICK = 1

export const liveItems = rows(CSVLiveItemTableData, [
  { id: CHICK, name: 'chick', boneID: 30001, touchBoneID: 30002 },
])

/** The boards of players who have chosen none stand under 0. */
export const mapSkins = rows(CSVMapSkinTableData, [
  {
    id: 0,
    name: 'meadow',
    map_up: 'map/meadow_far.png',
    map_down: near,
    liveitem_up: CHICK,
    liveitem_down: CHICK,
    map_all: near,
    map_hunting_all: near,
    map_mythic_all: [near],
  },
])
