type Level = 'log' | 'info' | 'warn' | 'error' | 'msg'

/** Diagnostics of the game's code at five levels. With the switch off, logging costs a call and nothing else. */
export class LogUtils {
  /** Set at start from the page's log switch. */
  static m_log_on_off = false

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
}

function write(level: Level, values: unknown[]): void {
  if (LogUtils.m_log_on_off) console[level === 'msg' ? 'debug' : level](...values)
}
