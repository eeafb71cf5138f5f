import { component } from '#views'
import { gradeBadge } from '../../art/badges'
import { star } from '../../art/marks'
import { Title } from '../theme/texts'
import { ItemStateStar } from './ItemStateStar'

/** A season level: its tier's badge, its dan's name, and its stars. */
export const PanelDan = component(
  { width: 280, height: 340, controllers: { oversize: ['slots', 'counted'] } },
  <column fill align="center">
    <loader name="loader_dan" width={220} height={220} sample={gradeBadge('#ffb62e', 'crown', 0)} />
    <Title name="txt_name" sample="Knight II" size={42} width={280} height={58} />
    <stack width={280} height={60}>
      <list
        name="list_star"
        of={ItemStateStar}
        layout="row"
        align="center"
        gap={6}
        scroll={false}
        selection="none"
        width={280}
        height={60}
        passThrough
        sample={3}
        show={{ oversize: 'slots' }}
      />
      <row live fill justify="center" gap={6} show={{ oversize: 'counted' }}>
        <image src={star('gold', 60)} />
        <Title name="txt_stars" sample="x12" />
      </row>
    </stack>
    <graph name="click" fill />
  </column>,
)
