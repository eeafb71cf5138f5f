/*
 * Checks the items that map skins put on the boards: which of them are built, what a tap on one
 * gives, and when they leave. `battleWith` defines one item row, lets the own player's skin bring
 * it and starts the battle, next to the item that the rival's skin brings. Taps go through
 * `PlayerActions`, as a player's would, and their effect is read from the item's animation, the
 * energy in flight and the player's energy.
 */
import { expect, test, vi } from 'vitest'
import { type RowOf, rows } from '../../content/rows'
import type { PlayerSetup } from '../../src/modules/battle/base/BattleSetup'
import { PveEnergyControl } from '../../src/modules/battle/base/energy/PveEnergyControl'
import { Camp, LiveItemState, Side } from '../../src/modules/battle/base/kinds'
import { PveLiveItemControl } from '../../src/modules/battle/base/liveitem/PveLiveItemControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { DURATION } from '../../src/modules/battle/base/rules'
import { CSVLiveItemTableData, CSVMapSkinTableData } from '../../src/staticdata/looks'
import { playerOf, USUAL_DECK } from '../../tools/battle/setups'
import { type BattleOptions, endBattle, pass, player, startBattle } from './fixture'

type Row = Omit<RowOf<typeof CSVLiveItemTableData.columns>, 'id'>

const [REST, TOUCHED] = [30001, 30002]
/**
 * A tap on an item with this row is worth 7 energy, the amount by which the player's energy grows
 * below.
 */
const GIFT = { hitEffectVec: [{ efftctType: 1, rate: 100, param: 7 }] }
/** What the content's skin puts on the rival's board. */
const CHICK = 1
const OWN = 9

const control = PveLiveItemControl.getInstance()
const rowIds = () => control.items.map(item => item.voRole.csvLiveItemData.id)
const tap = (gid: number) => PlayerActions.getInstance().act({ type: 'touch', camp: Camp.own, gid })

/** The own player's skin brings an item of this row. */
function battleWith(row: Row, rival: Partial<PlayerSetup> = {}, options: BattleOptions = {}) {
  startBattle({
    rows: [
      rows(CSVLiveItemTableData, [{ id: OWN, boneID: REST, touchBoneID: TOUCHED, ...row }]),
      rows(CSVMapSkinTableData, [{ id: 5, liveitem_down: OWN }]),
    ],
    players: [
      { ...playerOf('1', USUAL_DECK), mapSkinID: 5 },
      { ...playerOf('2', USUAL_DECK), ...rival },
    ],
    ...options,
  })
  return control.items.find(item => item.voRole.csvLiveItemData.id === OWN)!
}

const RANGE = { campId: Camp.other, minScore: 100, maxScore: 200 }

// Both ends of the range belong to it: 200 and 100 are in, 201 and 99 are out. A person is judged
// by `maxScore` and a robot, marked by its `aiid`, by `score`; the other value is chosen each time
// so that mixing them up would turn the outcome round.
test.each<[string, Row, Partial<PlayerSetup>, boolean]>([
  ['for the own side', { addType: Side.home }, {}, true],
  ['for the other side', { addType: Side.away }, {}, false],
  ['without a skeleton', { boneID: 4 }, {}, false],
  ["at the end of the range of a person's best score", RANGE, { score: 20, maxScore: 200 }, true],
  ['when that is above the range', RANGE, { score: 150, maxScore: 201 }, false],
  ["by a robot's present score", RANGE, { aiid: 1, score: 100, maxScore: 900 }, true],
  ['when that is below the range', RANGE, { aiid: 1, score: 99, maxScore: 150 }, false],
  ['with a range for no camp', { ...RANGE, campId: 0 }, {}, true],
])('an item %s: %j, %j: %s', (_, row, rival, isBuilt) => {
  battleWith(row, rival)
  expect(rowIds()).toEqual(isBuilt ? [CHICK, OWN] : [CHICK])
})

test('a tap gives what the row lists once a wave, and that flies to the player', () => {
  const { voRole } = battleWith(GIFT)
  const flying = PveEnergyControl.getInstance().m_flyEnergyDic
  const before = player(Camp.own).sp
  // Two taps follow each other without any time between them, and the first pair of values is read
  // before anything can land. The wait then covers the touched animation and the flight, so the
  // second pair shows the item at rest and the energy received.
  const tapTwice = () => {
    tap(voRole.gid)
    tap(voRole.gid)
    const seen = [voRole.animationId, flying.size]
    pass(DURATION.liveItemTouched + 1500)
    return [...seen, voRole.animationId, player(Camp.own).sp - before]
  }
  // In the first round only one of the two taps sends something. In the second, still the same
  // wave, the item reacts to the touch but gives nothing, so the total stays at 7.
  expect([tapTwice(), tapTwice()]).toEqual([
    [TOUCHED, 1, REST, 7],
    [TOUCHED, 0, REST, 7],
  ])
  // A new wave makes the item give again, which brings the total to 14.
  vi.spyOn(PveWaveControl.getInstance(), 'getWave').mockReturnValue(1)
  expect(tapTwice()).toEqual([TOUCHED, 1, REST, 14])
  vi.restoreAllMocks()
})

test('an item that has nothing to give leaves what another one gives in that wave', () => {
  const { voRole } = battleWith({})
  const before = player(Camp.own).sp
  // The empty item is tapped first on purpose: if that used up the gift of the wave, the second
  // tap would bring nothing.
  tap(voRole.gid)
  tap(control.items.find(item => item.voRole.csvLiveItemData.id === CHICK)!.voRole.gid)
  expect(player(Camp.own).sp).toBeGreaterThan(before)
})

test.each<[string, Row, BattleOptions]>([
  ['on an item that ignores taps', { type: 1 }, {}],
  ['before the battle plays', {}, { opening: true }],
])('a tap %s does nothing', (_, row, options) => {
  const item = battleWith({ ...GIFT, ...row }, {}, options)
  tap(item.voRole.gid)
  // An ignored tap does not even start the touched animation, so the state is checked along with
  // the energy.
  expect([item.stateType, PveEnergyControl.getInstance().m_flyEnergyDic.size]).toEqual([
    LiveItemState.idle,
    0,
  ])
})

test('items leave by their row, and all with the battle', () => {
  const { gid } = battleWith({}).voRole
  control.removeLiveItemByType(OWN)
  // The id was taken before the item went, so this tap aims at one that no longer exists and must
  // pass without an error.
  tap(gid)
  expect(rowIds()).toEqual([CHICK])
  endBattle()
  expect(rowIds()).toEqual([])
})
