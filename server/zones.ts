import type { Label } from '@/common/opening/openingTexts'
import { ServeState, ServeType } from '@/modules/servechoose/vos/VOServe'

export interface Zone {
  zoneid: number
  name: Label
  /** What a new role finds there, if it isn't the usual. */
  note: Label
  /** One of `ServeType`. */
  type: number
  /** One of `ServeState`. */
  state: number
  /** A new role there begins as a veteran. */
  hasVeterans?: boolean
}

const zone = (zoneid: number, name: Label, type: number, note: Label = ['', '']): Zone => ({
  zoneid,
  name,
  note,
  type,
  state: ServeState.smooth,
})

/** The worlds of this server. An account has one role in each. */
export const zones: readonly Zone[] = [
  zone(1, ['1区 翠绿草原', 'S1 Meadow'], ServeType.recommended),
  zone(2, ['2区 烈焰山谷', 'S2 Embers'], ServeType.usual),
  {
    ...zone(3, ['3区 老兵体验', 'S3 Veterans'], ServeType.new, ['30级开局', 'Start at level 30']),
    hasVeterans: true,
  },
]

export const isOpen = (id: number): boolean =>
  zones.some(({ zoneid, state }) => zoneid === id && state !== ServeState.maintenance)
