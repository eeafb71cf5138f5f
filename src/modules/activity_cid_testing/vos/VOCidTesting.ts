import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { LimitTimeTableData } from '@/staticdata/events'
import { single } from '@/utils/single'
import { ageAt } from '../identity'

/** The publisher of this channel tells the age itself. */
const DRELLIN = 3

export const CD_PROTECT_UNDER_AGE = 'CD_PROTECT_UNDER_AGE'

/** One of `LimitText`. */
export const limitText = (id: number): string => word(LimitTimeTableData.getData(id)?.timeTips ?? '')

/** What the server says of the player's play time, and how old they are. */
export class VOCidTesting {
  static readonly getInstance = single(() => new VOCidTesting())

  /** The rules sent the player offline. */
  m_isMandatory = false
  /** A notice of them is open. */
  m_isFangChenMi = false

  readonly role = perRole(() => ({
    /** The rules for minors hold. */
    isBIndulge: false,
    /** Seconds of today: left, and played. */
    indulgeResidueTime: 0,
    indulgeDayOnlineTime: 0,
    /** The publisher knows who plays. */
    m_isCertification: false,
    /** Only in builds under review: an impossible birth date was given, and counts as an adult's. */
    is_bs: false,
  }))

  update(isBIndulge: boolean, indulgeResidueTime: number, indulgeDayOnlineTime: number): void {
    Object.assign(this.role, { isBIndulge, indulgeResidueTime, indulgeDayOnlineTime })
    if (isBIndulge) GameCDControl.getInstance().update(CD_PROTECT_UNDER_AGE, indulgeResidueTime)
  }

  /** Whole years; 0 while nobody knows. */
  getAgeForbirthday(birth = String(MeControl.getInstance().voRole.attrIndulgeBirth)): number {
    if (browser.isConchApp && PageGlobals.get__platform_weiduan() === DRELLIN)
      return PageGlobals.get__age_drellin()
    const counted = this.role.is_bs && birth.length === 8 ? '20030101' : birth
    return ageAt(counted, ServerTimeControl.getInstance().serverUtcTime)
  }

  get isUnderAge(): boolean {
    return this.getAgeForbirthday() < setting('UnderAgeLimit')
  }

  get isAgeUnknown(): boolean {
    return this.role.isBIndulge && this.getAgeForbirthday() === 0
  }
}
