import { sounds } from '@/engine/Sounds'
import { timer } from '@/engine/Timer'
import { contentUrl } from '@/uikit/assets'

export const WindowSound = {
  opens: 'sound/open.mp3',
  closes: 'gui/basic_component_js2ghgw9e.mp3',
} as const

/** Where many windows close at once, one of them is heard. */
const GAP_MS = 80
const heard = { opens: Number.NEGATIVE_INFINITY, closes: Number.NEGATIVE_INFINITY }

export function playWindowSound(name: keyof typeof WindowSound): void {
  if (timer.now - heard[name] < GAP_MS) return
  heard[name] = timer.now
  sounds.playSound(contentUrl(WindowSound[name]))
}
