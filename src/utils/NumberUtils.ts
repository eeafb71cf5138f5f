import { clock } from '@/engine/clock'
import { settingOf } from '@/globals/settings'

type Operation = 'add' | 'subtract' | 'multiply' | 'divide'

export class NumberUtils {
  /** What the portal's pay handler divides a check value by. It proves nothing: the server checks the price. */
  static get BASE(): number {
    return Number(settingOf('portal_pay_base'))
  }

  /** A whole number from min up to, not including, max. */
  static getRandomInt(min: number, max: number): number {
    return min + Math.trunc((max - min) * clock.random())
  }

  static getRandomNumber(min: number, max: number): number {
    return min + (max - min) * clock.random()
  }

  static getInt<T>(value: T | null | undefined): T | 0 {
    return value || 0
  }

  /** Calculates as on paper: 0.1 and 0.2 make 0.3. An unknown operation gives 0. */
  static caculate(a: number, b: number, operation: Operation = 'add'): number {
    const factor = 10 ** Math.max(decimals(a), decimals(b))
    const [x, y] = [Math.round(a * factor), Math.round(b * factor)]
    switch (operation) {
      case 'add':
        return (x + y) / factor
      case 'subtract':
        return (x - y) / factor
      case 'multiply':
        return (x * y) / (factor * factor)
      case 'divide':
        return x / y
      default:
        return 0
    }
  }

  /** The number as a text without zeros at the end of its fraction. */
  static removeZeroReg(value: number | string): string {
    return String(value)
      .replace(/(\.\d*?)0+$/, '$1')
      .replace(/\.$/, '')
  }

  /** The check value that the portal wants beside a price in yuan. */
  static parseSecretMoney(yuan: number): number {
    return yuan * NumberUtils.BASE
  }
}

/** Digits after the decimal point, also of a number written as 1.5e-7. */
function decimals(value: number): number {
  const [digits, exponent = 0] = String(value).split('e')
  return Math.max(0, (digits.split('.')[1]?.length ?? 0) - Number(exponent))
}
