/*
 * Defines the creatures that live on a board and the rows of the meadow. Its first row, with id 0,
 * is also the pattern from which the other boards are copied, so a change to its fields reaches
 * them too.
 */
import { CSVLiveItemTableData, CSVMapSkinTableData } from '../../src/staticdata/looks'
import { sharedPictures } from '../grounds'
import { captive } from '../mapParts'
import { rows } from '../rows'
import { settings } from '../settings'

const near = 'map/meadow_near.png'

/**
 * Links the meadow's two halves to the creature's row below.
 */
const CHICK = 1

export const liveItems = rows(CSVLiveItemTableData, [
  {
    id: CHICK,
    name: 'chick',
    boneID: 30001,
    touchBoneID: 30002,
    hitEffectVec: [{ efftctType: 1, rate: 100, param: 5 }],
  },
  { id: captive.id, name: 'panda', boneID: 30011, touchBoneID: 30012 },
])

/** Every role begins with the meadow; it also stands under 0, for players who name no skin. */
export const mapSkins = rows(
  CSVMapSkinTableData,
  [0, settings.item_id_define_mapskin.value].map(id => ({
    id,
    name: 'meadow',
    map_up: 'map/meadow_far.png',
    map_down: near,
    liveitem_up: CHICK,
    liveitem_down: CHICK,
    ...sharedPictures(),
  })),
)
