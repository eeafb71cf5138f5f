import { single } from '@/utils/single'

export const BindType = { google: 0, facebook: 1, mail: 2 } as const

/** To which accounts the host has bound the player. What was once bound stays so. */
export class AccountBindControl {
  static readonly getInstance = single(() => new AccountBindControl())

  /** The latest binding's kind; none before the first. */
  m_bindType: number | undefined
  m_bindGG = false
  m_bindFB = false
  m_bindEM = false
  /** The latest binding's account. */
  m_bindInfo = ''
}
