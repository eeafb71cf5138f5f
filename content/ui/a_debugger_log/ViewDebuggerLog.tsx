import { component } from '#views'
import { theme } from '../../theme'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { TabCommon } from '../basic_component/TabCommon'
import { ItemDebuggerLog } from './ItemDebuggerLog'

const kinds = ['all', 'log', 'info', 'warn', 'error', 'message']
const shown = { state_show: 'shown' }

/** In-game log viewer above everything: choose a kind of entry, read, let touches through. */
export const ViewDebuggerLog = component(
  {
    width: theme.stage.width,
    height: theme.stage.height,
    passThrough: true,
    controllers: { state_tab: kinds, state_show: ['hidden', 'shown'] },
    sample: [{ pages: { state_show: 'shown', state_tab: 'all' } }, { pages: { state_show: 'hidden' } }],
  },
  <column gap={6} padding={[0, 0, 60, 0]}>
    <graph fill color={theme.colours.nightDeep} opacity={0.75} touchable={false} show={shown} />
    <row height={64} gap={8} padding={[0, 12, 0, 12]}>
      <CheckBoxCommon
        name="btn_show"
        title={['日志', 'Log']}
        pages={{ ground: 'dark' }}
        width={120}
        tab={['state_show', 'shown']}
      />
      <CheckBoxCommon
        name="btn_touchable"
        title={['触摸穿透', 'Touch the game']}
        pages={{ ground: 'dark' }}
        width={250}
        show={shown}
      />
    </row>
    <row gap={2} padding={[0, 8, 0, 8]} show={shown}>
      {kinds.map((kind, i) => (
        <TabCommon
          key={kind}
          name={`btn_tab_${i}`}
          title={[kind, kind]}
          tab={['state_tab', kind]}
          width={102}
        />
      ))}
    </row>
    <list
      name="list_log"
      of={ItemDebuggerLog}
      gap={4}
      grow={1}
      padding={[0, 12, 0, 12]}
      selection="none"
      show={shown}
      sample={12}
    />
  </column>,
)
