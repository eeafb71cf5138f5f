import { browser } from '@/engine/browser'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { HomeControl } from '@/modules/home/control/HomeControl'

// What a page's console offers while one develops: `dev.open('Email')` and `dev.under`. No build contains it.

const LAST = 'developer: last scene'

const panels = import.meta.glob<Record<string, unknown>>('./modules/**/*Control.ts')

interface Panel {
  readonly scene?: { showScene(): void }
}

/** Opens the first panel whose file's name holds these words, now and after each reload. Without one, none any more. */
async function open(name = ''): Promise<string> {
  browser.localStorage?.setItem(LAST, name)
  if (!name) return 'nothing'
  const files = Object.keys(panels)
    .filter(file => file.split('/').at(-1)!.toLowerCase().includes(name.toLowerCase()))
    .sort((a, b) => a.length - b.length)
  for (const file of files)
    for (const made of Object.values(await panels[file]())) {
      const panel = (made as { getInstance?(): Panel }).getInstance?.()
      if (!panel?.scene) continue
      panel.scene.showScene()
      return file
    }
  return `No panel has "${name}" in its name.`
}

/** The way to what lies under the pointer, from the stage on. */
function under(): string {
  const names: string[] = []
  for (let sprite: Sprite | undefined = stage.pointer.target; sprite; sprite = sprite.parent)
    if (sprite.name) names.unshift(sprite.name)
  return names.join(' > ')
}

Object.assign(globalThis, {
  dev: {
    open,
    get under() {
      return under()
    },
  },
})

HomeControl.getInstance().once(HomeControl.EVENT_ARRIVED, null, () => {
  const last = browser.localStorage?.getItem(LAST)
  if (last) void open(last)
})
