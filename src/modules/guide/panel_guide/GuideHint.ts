import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewGuideHint } from '@/guicode/viewuicode/game_guide'
import { setting } from '@/modules/utils/setting'
import { CSVGuideHintColorTableData, CSVGuideHintTableData } from '@/staticdata/guide'

const TYPED = 1
/** Under the words. The coach needs so much room beside one line. */
const FOOT = 26
const LEAST_HEIGHT = 136
/** The speed is given in frames at full rate; a slow device types no slower. */
const FRAME_MS = 1000 / 60

interface KeyWord {
  readonly start: number
  readonly end: number
  /** With "%s" for the word. */
  readonly markup: string
}

/** The speech box. Its text stands there at once, or types itself out. */
export class GuideHint {
  readonly view = UI_ViewGuideHint.createInstance()
  private text = ''
  private keyWords: KeyWord[] = []
  private m_hintSayIndex = 0
  private typedSince = 0

  get isTyping(): boolean {
    return this.m_hintSayIndex < this.text.length
  }

  updatePlot(id: number): void {
    const row = CSVGuideHintTableData.getData(id)
    if (!row) return
    const { view } = this
    if (row.icon) view.m_loader_icon.url = row.icon
    if (row.name) view.m_txt_name.text = word(row.name)
    view.c_state_pos.selectedIndex = row.pos
    view.c_state_arrow.selectedIndex = row.arrow
    this.text = word(row.plotInfo)
    this.keyWords = keyWordsOf(row, this.text)
    this.finish()
    const { m_txt_hint: said } = view
    view.height = Math.max(LEAST_HEIGHT, said.y + said.height + FOOT)
    if (row.plotInfoType !== TYPED) return
    this.showUpTo(0)
    this.typedSince = timer.now
    timer.frameLoop(1, this, this.type)
  }

  finish(): void {
    timer.clear(this, this.type)
    this.showUpTo(this.text.length)
  }

  private type(): void {
    const frames = setting('guide_word_speed')
    const count = Math.floor((timer.now - this.typedSince) / (frames * FRAME_MS))
    if (count >= this.text.length) this.finish()
    else if (count > this.m_hintSayIndex) this.showUpTo(count)
  }

  private showUpTo(count: number): void {
    const said = this.text.slice(0, count)
    let [written, at] = ['', 0]
    for (const { start, end, markup } of this.keyWords) {
      if (start < at || start >= count) continue
      written += said.slice(at, start) + markup.replace('%s', () => said.slice(start, end))
      at = end
    }
    this.m_hintSayIndex = count
    // What is still to come stands there unseen, so that the lines break once and for all.
    const rest = this.text.slice(count)
    this.view.m_txt_hint.text = written + said.slice(at) + (rest && `[color=#00000000]${rest}[/color]`)
  }
}

function keyWordsOf({ keys, statecolors, plotInfoType }: CSVGuideHintTableData, text: string): KeyWord[] {
  const shortest = plotInfoType === TYPED ? 2 : 1
  return keys
    .flatMap((key, at) => {
      const said = word(key)
      const start = text.indexOf(said)
      const markup = CSVGuideHintColorTableData.getData(statecolors[at])?.colorUBB
      return markup && start >= 0 && said.length >= shortest
        ? { start, end: start + said.length, markup }
        : []
    })
    .sort((a, b) => a.start - b.start)
}
