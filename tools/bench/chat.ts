import { veteran } from '../../tests/play/startGame'
import type { Figure } from '../bench'

const LINES = 10_000
const RUNS = 300

/** One more line in the open chat, whose channel has had ten thousand: store, list and scrolling, without drawing. */
export async function bench(): Promise<Figure[]> {
  const game = await veteran()
  await game.tap('ViewChatEntrance')
  await game.see('list_chat')
  const { ChatControl } = await import('../../src/modules/chat/panel_chat/ChatControl')
  const { VOChatControl } = await import('../../src/modules/chat/vos/VOChatControl')
  const { PTCL_T_Chat_Record } = await import('../../src/modules/protocol/chat')
  const panel = ChatControl.getInstance()
  const receive = (at: number): void =>
    VOChatControl.getInstance().addChatItem(
      Object.assign(new PTCL_T_Chat_Record(), {
        channel: 2,
        chatType: 1,
        chatText: 'line '.repeat(1 + (at % 9)),
      }),
    )
  for (let at = 0; at < LINES; at++) receive(at)
  await game.wait(100)
  const times = Array.from({ length: RUNS }, (_, at) => {
    const start = performance.now()
    receive(at)
    panel.onShown()
    return performance.now() - start
  })
  const rows = panel.view.m_item_chat.m_list_chat.numChildren
  await game.stop()
  return [
    { name: 'chat: one more line after 10,000', value: times.sort((a, b) => a - b)[RUNS >> 1], unit: 'ms' },
    { name: 'chat: rows that are made for them', value: rows, unit: 'rows' },
  ]
}
