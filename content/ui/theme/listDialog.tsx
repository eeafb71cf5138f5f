import { type Children, type ComponentSource, component, type Label, type ListProps } from '#views'
import { Empty, TabList } from './lists'
import { Panel } from './Panel'

export const Rows = (list: ListProps) => (
  <list name="list" fill gap={8} align="center" selection="none" sample={4} {...list} />
)

interface ListDialog {
  readonly title: Label
  /** Samples for the bar of tabs, if it has one. */
  readonly tabs?: readonly string[]
  /** Absent where the list is never empty. */
  readonly nothing?: Label
  readonly controllers?: Record<string, readonly string[]>
  readonly head?: Children
  readonly foot?: Children
}

/** A dialog around a list of these rows, or around lists of its own. */
export function listDialog(rows: ComponentSource | Children, frame: ListDialog): ComponentSource {
  const { title, tabs, nothing, controllers, head, foot } = frame
  return component(
    { width: 596, height: 900, controllers: { ...(nothing && { state: ['some', 'none'] }), ...controllers } },
    <Panel fill title={title} gap={10} padding={18}>
      {tabs && <TabList titles={tabs} />}
      {head}
      <stack grow={1}>
        {typeof rows === 'function' ? <Rows of={rows} /> : rows}
        {nothing && <Empty picture="scroll" text={nothing} show={{ state: 'none' }} />}
      </stack>
      {foot}
    </Panel>,
  )
}
