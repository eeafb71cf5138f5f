import type { Label } from '@/common/opening/openingTexts'
import { ServeState, ServeType } from '@/modules/servechoose/vos/VOServe'

export interface Zone {
  zoneid: number
  name: Label
  /** One of `ServeType`. */
  type: number
  /** One of `ServeState`. */
  state: number
}

const zone = (zoneid: number, name: Label, type: number): Zone => ({
  zoneid,
  name,
  type,
  state: ServeState.smooth,
})

/** The worlds of this server. An account has one role in each. */
export const zones: readonly Zone[] = [
  zone(1, ['1区 翠绿草原', 'S1 Meadow'], ServeType.recommended),
  zone(2, ['2区 烈焰山谷', 'S2 Embers'], ServeType.usual),
  zone(3, ['3区 冰霜之巅', 'S3 Frost'], ServeType.new),
]

export const isOpen = (id: number): boolean =>
  zones.some(({ zoneid, state }) => zoneid === id && state !== ServeState.maintenance)
