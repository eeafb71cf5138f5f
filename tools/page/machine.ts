import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'

/** The browser that tests and pictures drive. */
export const CHROMIUM = '/usr/bin/chromium'

const PACKAGES = ['chromium', 'fonts-noto-cjk']

/** Installs the browser and Chinese fonts where they are missing; says how, if it may not. */
export function prepareMachine(): void {
  const fonts = spawnSync('fc-list', [':lang=zh', 'family'], { encoding: 'utf8' }).stdout
  if (existsSync(CHROMIUM) && fonts?.trim()) return
  const install = `apt-get install -y --no-install-recommends ${PACKAGES.join(' ')}`
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error(`Chromium (${CHROMIUM}) or Chinese fonts are missing. On Debian: sudo ${install}`)
    process.exit(1)
  }
  console.log('Installing Chromium and Chinese fonts ...')
  try {
    execFileSync('sh', ['-c', `apt-get update && DEBIAN_FRONTEND=noninteractive ${install}`], {
      stdio: 'pipe',
    })
  } catch (error) {
    console.error(String((error as { stderr?: Buffer }).stderr ?? error))
    process.exit(1)
  }
}
