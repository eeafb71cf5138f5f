import { TestTime } from '../../src/engine/node/TestTime'
import { child, fixture, fixturePackage } from '../../src/uikit/fixture'
import type { UIList } from '../../src/uikit/uikit_extension_core/UIList'
import { shortestOf } from './shortestOf'

const ROWS = 1000
const FRAMES = 600

const style = { size: 24, color: '#000000' }

/** A list of 600 x 900 whose rows have a picture, two texts and a button. */
function makeList(): UIList {
  const buttons = fixturePackage({
    Button: { type: 'button', button: { mode: 'common' }, children: [child('text', 'title', { style })] },
  })
  const rows = fixturePackage({
    Row: {
      size: [600, 90],
      children: [
        child('graph', 'back', { follow: [0, 0, 1, 1] }),
        child('text', 'name', { style }),
        child('text', 'amount', { style }),
        child('component', 'button', { of: `ui://${buttons}Button` }),
      ],
    },
  })
  const list = child('list', 'list', {
    place: [0, 0, 600, 900],
    layout: 'column',
    gap: [6, 0],
    of: `ui://${rows}Row`,
    scroll: 'vertical',
  })
  const { m_list } = fixture({ size: [600, 900], children: [list] })
  m_list.m_listItemRender = (_: number, row: any, record: number) => {
    row.m_name.text = `Player ${record}`
    row.m_amount.text = record * 7
  }
  return m_list
}

const records = Array.from({ length: ROWS }, (_, index) => index)

/** Filling and scrolling lists of 1,000 rows, without drawing. */
export async function bench(): Promise<{ name: string; value: number; unit: string }[]> {
  const time = new TestTime()
  const virtual = makeList()
  virtual.setVirtual()
  const fill = (list: UIList): number =>
    shortestOf(() => {
      list.dataSource = records
    })
  let plain = makeList()
  const firstFill = shortestOf(() => {
    plain = makeList()
    plain.dataSource = records
  })
  const frame = (list: UIList): number =>
    shortestOf(() => {
      list.scrollPane!.scrollToTop()
      for (let at = 0; at < FRAMES; at++) {
        list.scrollPane!.scrollY += 40
        time.pass(16, 16)
      }
    }) / FRAMES
  return [
    { name: `virtual list of ${ROWS} rows, filled again`, value: fill(virtual), unit: 'ms' },
    { name: `plain list of ${ROWS} rows, made and filled`, value: firstFill, unit: 'ms' },
    { name: `plain list of ${ROWS} rows, filled again`, value: fill(plain), unit: 'ms' },
    { name: 'virtual list, scrolled fast', value: frame(virtual), unit: 'ms a frame' },
    { name: 'plain list, scrolled fast', value: frame(plain), unit: 'ms a frame' },
  ]
}
