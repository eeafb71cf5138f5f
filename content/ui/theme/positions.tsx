import { TabCommon } from '../basic_component/TabCommon'
import { TabBar } from './Panel'
import { Note } from './texts'

const positions = [
  ['either', ['均可', 'Either']],
  ['home', ['主位', 'Lead']],
  ['away', ['副位', 'Second']],
] as const

export const positionPages = positions.map(([page]) => page)

/** The side that a partner wishes for, by a controller with `positionPages`. */
export const PositionTabs = ({ controller }: { controller: string }) => (
  <>
    <TabBar margin={[0, 12, 0, 12]}>
      {positions.map(([page, title]) => (
        <TabCommon name={`tab_${page}`} title={title} tab={[controller, page]} width={178} />
      ))}
    </TabBar>
    <Note text="hunting_pve_text_match_tip" size={20} align="center" height={36} />
  </>
)
