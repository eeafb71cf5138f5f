import { browser } from '@/engine/browser'
import { masked } from './masked'

/** The kinds of entries, in the order of their numbers. */
export const LOG_LEVELS = ['log', 'info', 'warn', 'error', 'msg'] as const
export type LogLevel = (typeof LOG_LEVELS)[number]

const ARROW = `${'='.repeat(37)}>  `

/**
 * Diagnostics of the game's code at five levels, for the page's console and the log viewer. Keys, tokens and
 * passwords are masked before anybody gets them. With both off, logging costs a call and nothing else.
 */
export class LogUtils {
  /** Set at start from the page's log switch. */
  static m_log_on_off = false
  /** The log viewer, while it records. */
  static viewer: Readonly<Record<LogLevel, (...values: unknown[]) => void>> | undefined
  /** Takes the text of an error to the host; its adapter puts itself here. */
  static reportError: ((text: string) => void) | undefined

  static log(...values: unknown[]): void {
    write('log', values)
  }

  static info(...values: unknown[]): void {
    write('info', values)
  }

  static warn(...values: unknown[]): void {
    write('warn', values)
  }

  static error(...values: unknown[]): void {
    write('error', values)
  }

  static msg(...values: unknown[]): void {
    write('msg', values)
  }

  /** Each value by itself. Level 0 writes nothing; 2, 3 and 4 write it behind an arrow, as log, warning and error. */
  static print(level: number, ...values: unknown[]): void {
    if (level === 0) return
    const to: LogLevel = level === 3 ? 'warn' : level === 4 ? 'error' : 'log'
    for (const value of values) write(to, level >= 2 && level <= 4 ? [ARROW, value] : [value])
  }

  /** Stops the page until the values have been read; only while logs are on. */
  static alerts(...values: unknown[]): void {
    if (LogUtils.m_log_on_off) browser.alert(`弹框调试信息：${masked(values).join(',')}`)
  }
}

function write(level: LogLevel, values: readonly unknown[]): void {
  const { m_log_on_off: isOn, viewer, reportError } = LogUtils
  if (!isOn && !viewer) return
  const shown = masked(values)
  viewer?.[level](...shown)
  if (!isOn) return
  console[level === 'msg' ? 'debug' : level](...shown)
  if (level === 'error') reportError?.(shown.map(value => `${value},`).join(''))
}
