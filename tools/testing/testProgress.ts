import type { Reporter, TestSpecification } from 'vitest/node'

/** A line of this reporter: how many files with tests are through, and how many there are. */
export const PROGRESS = /^(\d+) of (\d+) files are through\n/gm

/** Tells `tools/test.ts`, which runs the tests as a process of their own, how far they are. */
export default class implements Reporter {
  private through = 0
  private all = 0

  onTestRunStart(files: readonly TestSpecification[]): void {
    this.all = files.length
    this.tell()
  }

  onTestModuleEnd(): void {
    this.through++
    this.tell()
  }

  private tell(): void {
    process.stdout.write(`${this.through} of ${this.all} files are through\n`)
  }
}
