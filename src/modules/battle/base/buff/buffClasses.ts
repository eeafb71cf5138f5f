/*
 * Lists the classes that carry out buffs, together with the shape that each must have: it can be
 * built without arguments and says in static fields which types it serves. The list is made when
 * `buffClasses` is called. As a constant it would read the imported classes while the module
 * loads, and in an import cycle one of them might not be defined yet.
 */
import type { AbsPveBuff } from './AbsPveBuff'
import { PveBuffAttackSpeed } from './PveBuffAttackSpeed'
import { PveBuffAttributePercentageChange } from './PveBuffAttributePercentageChange'
import { PveBuffBurningArtillery } from './PveBuffBurningArtillery'
import { PveBuffLockTower } from './PveBuffLockTower'
import { PveBuffMonsterAddBuff } from './PveBuffMonsterAddBuff'
import { PveBuffMonsterBirthPosition } from './PveBuffMonsterBirthPosition'
import { PveBuffMonsterDeadAddTrap } from './PveBuffMonsterDeadAddTrap'
import { PveBuffMonsterDeadTrainerReleaseSkill } from './PveBuffMonsterDeadTrainerReleaseSkill'
import { PveBuffMonsterHurt } from './PveBuffMonsterHurt'
import { PveBuffMonsterResetAddBullet } from './PveBuffMonsterResetAddBullet'
import { PveBuffMonsterSpeed } from './PveBuffMonsterSpeed'
import { PveBuffMonsterStatic } from './PveBuffMonsterStatic'
import { PveBuffPercent } from './PveBuffPercent'
import { PveBuffTowerAddBuff } from './PveBuffTowerAddBuff'
import { PveBuffTowerDamageChange } from './PveBuffTowerDamageChange'
import { PveBuffTowerLoveNumDamage } from './PveBuffTowerLoveNumDamage'
import { PveBuffTowerShapeshift } from './PveBuffTowerShapeshift'
import { PveBuffTowerSleep } from './PveBuffTowerSleep'
import { PveBuffValue } from './PveBuffValue'

export interface BuffClass {
  /**
   * No arguments, as one class can serve many types: `PveBuffValue` stands for 1001 as well as
   * 1102, and what differs comes from the row.
   */
  new (): AbsPveBuff
  /** The buff types that it carries out. */
  readonly types: readonly number[]
  /**
   * The role type that the class is meant for, as `PveBuffTowerSleep` names `RoleType.tower`;
   * undefined where a class names none.
   */
  readonly holder: number | undefined
}

/** A new class says its types itself, and joins here. A function, because classes and store know each other. */
export const buffClasses = (): readonly BuffClass[] => [
  PveBuffAttackSpeed,
  PveBuffAttributePercentageChange,
  PveBuffBurningArtillery,
  PveBuffLockTower,
  PveBuffMonsterAddBuff,
  PveBuffMonsterBirthPosition,
  PveBuffMonsterDeadAddTrap,
  PveBuffMonsterDeadTrainerReleaseSkill,
  PveBuffMonsterHurt,
  PveBuffMonsterResetAddBullet,
  PveBuffMonsterSpeed,
  PveBuffMonsterStatic,
  PveBuffPercent,
  PveBuffTowerAddBuff,
  PveBuffTowerDamageChange,
  PveBuffTowerLoveNumDamage,
  PveBuffTowerShapeshift,
  PveBuffTowerSleep,
  PveBuffValue,
]
