import { codeOf } from '@/utils/typed'

// What client and server read from a name and an identity number. Neither is ever logged or kept.

/** Some peoples write a dot between the parts of a name, which is then longer. */
export const isRealName = (name: string): boolean =>
  /^([\u4e00-\u9fa5]{2,7}|[\u4e00-\u9fa5]+([·•][\u4e00-\u9fa5]+)+)$/.test(name.trim())

export const isIdentityNumber = (number: string): boolean => /^(\d{15}|\d{17}[\dXx])$/.test(codeOf(number))

/** The birth date in a number as eight digits; nothing, if nobody who lives at that time can have it. */
export function birthOf(identityNumber: string, now: number): string | undefined {
  const number = codeOf(identityNumber)
  if (!isIdentityNumber(number)) return undefined
  const birth = number.length === 18 ? number.slice(6, 14) : `19${number.slice(6, 12)}`
  const [year, month, day] = partsOf(birth)
  const isDate = year >= 1900 && month >= 1 && month <= 12 && day >= 1 && day <= 31
  return isDate && ageAt(birth, now) >= 0 ? birth : undefined
}

/** Whole years at a time in UTC milliseconds; 0 also for a birth date that is not known. */
export function ageAt(birth: string, now: number): number {
  if (birth.length !== 8) return 0
  const [year, month, day] = partsOf(birth)
  const today = new Date(now)
  const hasHadBirthday = (today.getMonth() + 1) * 100 + today.getDate() >= month * 100 + day
  return today.getFullYear() - year - (hasHadBirthday ? 0 : 1)
}

const partsOf = (birth: string): number[] =>
  [birth.slice(0, 4), birth.slice(4, 6), birth.slice(6)].map(Number)
