import { TypeBonePoint } from '@/consts/TypeBonePoint'
import type { StructRoleDirection } from '@/staticdata/cells'

const DirectionMode = { four: 1, two: 2, sixteen: 4 } as const

/** Half the width of a sector, in degrees. */
const m_direction16 = 11.25

/** From the first sector after the left one, over the top, to the last before it. */
const SECTORS = [
  'right_up_circle_6',
  'right_up_circle_5',
  'right_up_circle_4',
  'up',
  'right_up_circle_3',
  'right_up_circle_2',
  'right_up_circle_1',
  'right',
  'right_down_circle_1',
  'right_down_circle_2',
  'right_down_circle_3',
  'down',
  'right_down_circle_4',
  'right_down_circle_5',
  'right_down_circle_6',
] as const

const degreesOf = (angle: number): number => (angle / Math.PI) * 180

function sectorOf(angle: number): (typeof SECTORS)[number] | 'left' {
  const degrees = degreesOf(angle)
  if (degrees >= -SECTORS.length * m_direction16)
    for (let i = 0; i < SECTORS.length; i++)
      if (degrees < (2 * i + 2 - SECTORS.length) * m_direction16) return SECTORS[i]
  return 'left'
}

function quarterOf(angle: number): 'right' | 'down' | 'up' | 'left' {
  const degrees = degreesOf(angle)
  if (degrees >= -45 && degrees < 45) return 'right'
  if (degrees >= 45 && degrees < 135) return 'down'
  return degrees >= -135 && degrees < -45 ? 'up' : 'left'
}

/** Which way a figure looks. Angles are radians: 0 is right, and they grow down the screen. */
export class DirectionUtils {
  /** 1 right, 0 left. */
  static getRoleRightOrLeft(angle: number): number {
    const degrees = degreesOf(angle)
    return degrees >= -90 && degrees < 90 ? 1 : 0
  }

  static getRoleDirectionAnimationId(ids: Readonly<StructRoleDirection>, angle: number): number {
    switch (ids.directionMode) {
      case DirectionMode.four:
        return ids[quarterOf(angle)]
      case DirectionMode.two:
        return DirectionUtils.getRoleRightOrLeft(angle) ? ids.right : ids.left
      case DirectionMode.sixteen:
        return ids[sectorOf(angle)]
      default:
        return 0
    }
  }

  static getTowerDirectionAnimationId(
    ids: Readonly<Record<'right_down' | 'left_down' | 'right_up' | 'left_up', number>>,
    angle: number,
  ): number {
    const degrees = degreesOf(angle)
    if (degrees >= 0 && degrees < 90) return ids.right_down
    if (degrees >= 90 && degrees < 180) return ids.left_down
    return degrees >= -90 && degrees < 0 ? ids.right_up : ids.left_up
  }

  /** Where one stands who keeps a gap to what is at x, and faces it. */
  static getNpcDistanceMonster(angle: number, x: number, gap: number): number {
    return DirectionUtils.getRoleRightOrLeft(angle) ? x - gap : x + gap
  }

  /** The point of the skeleton from which an attack leaves. */
  static getRoleBonePointByAngle(angle: number): string {
    return TypeBonePoint[`ATTACK_${sectorOf(angle)}`]
  }
}
