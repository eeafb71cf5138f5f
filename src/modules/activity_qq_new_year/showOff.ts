/*
 * Decides whether sharing is allowed and shares a sum, which is passed in hundredths and sent as
 * yuan.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import { ShareControl } from '@/modules/share/ShareControl'
import { CASH_SHARE, yuan } from './cash'

export const canShowOff = (): boolean => !PageGlobals.get__isForbidSharing()

/** Tells friends of a sum. */
export const showOff = (hundredths: number): void =>
  ShareControl.getInstance().shareMessageByID(null, CASH_SHARE, CASH_SHARE, '', undefined, yuan(hundredths))
