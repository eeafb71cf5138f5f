import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { browser } from '@/engine/browser'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { masked } from '@/utils/masked'

// What a page's console offers while one develops: `dev.open('Email')`, `dev.messages('Mail')` and `dev.under`. No build
// contains it.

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

const protocol = import.meta.glob<Record<string, Record<string, Message>>>(
  ['./modules/protocol/*.ts', '!**/*.test.ts'],
  { eager: true },
)
const declared = Object.values(protocol).flatMap(file => Object.values(file).flatMap(Object.entries<Message>))
/** By message id. */
const byId = new Map(declared.flatMap(([name, each]) => (each?.id ? [[each.id, { name, ...each }]] : [])))

/** Only messages with these words in their names are shown; undefined: none at all. */
let listensFor: string | undefined

function tell(way: string, id: number, contentOf: (message: Message) => unknown): void {
  const message = byId.get(id)
  if (listensFor === undefined || !message?.name.toLowerCase().includes(listensFor)) return
  console.log(...masked([way, message.name, contentOf(message)]))
}

/** Shows from now on what the client says to the server and the server to the client: `dev.messages('mail')`, or all. */
function messages(name = ''): string {
  if (listensFor === undefined) {
    const manager = MessageManager.getInstance()
    const { loadMsg, recieveByteArray } = manager
    manager.loadMsg = (content, message) => {
      tell('client:', message.id, () => content)
      loadMsg.call(manager, content, message)
    }
    manager.recieveByteArray = bytes => {
      const id = new DataView(bytes.buffer, bytes.byteOffset).getUint32(0)
      tell('server:', id, ({ reply }) => reply?.decode(bytes.subarray(4)))
      recieveByteArray.call(manager, bytes)
    }
  }
  listensFor = name.toLowerCase()
  return 'listening'
}

Object.assign(globalThis, {
  dev: {
    open,
    messages,
    get under() {
      return under()
    },
  },
})

HomeControl.getInstance().once('EVENT_ARRIVED', null, () => {
  const last = browser.localStorage?.getItem(LAST)
  if (last) void open(last)
})
