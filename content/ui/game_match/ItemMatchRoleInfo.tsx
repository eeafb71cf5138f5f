import { component } from '#views'
import { theme } from '../../theme'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { Caption, Quiet } from '../theme/texts'

/** The own figure in a guild's war, and what it waits for. */
export const ItemMatchRoleInfo = component(
  {
    width: 420,
    height: 276,
    passThrough: true,
    controllers: {
      state: ['not signed up', 'sign-up', 'fight', 'settlement', 'rest'],
      show_job: ['no job badge', 'job badge'],
      is_matching: ['idle', 'matching'],
      has_role: ['nobody', 'figure shown'],
    },
    sample: { pages: { state: 'fight', is_matching: 'matching', has_role: 'figure shown' } },
  },
  <row gap={12}>
    <ItemRoleAvatar name="item_role" show={{ has_role: 'figure shown' }} />
    <column grow={1} gap={6} align="stretch">
      <row height={40} justify="center" gap={8}>
        <loader name="loader_job" width={40} height={40} show={{ show_job: 'job badge' }} />
        <loader name="loader_union_name" width={160} height={40} />
      </row>
      <Caption name="txt_player_name" sample="小火龙勇士" size={30} height={42} />
      <Caption name="txt_info" sample="txt_union_forever_matching_waitting" height={38} />
      <stack height={52} align="stretch">
        <Quiet name="txt_time_info" sample="02:15:30" align="center" show={{ is_matching: 'idle' }} />
        <Caption
          name="txt_match_num"
          sample="12s"
          size={40}
          color={theme.tints.gold[0]}
          show={{ is_matching: 'matching' }}
        />
      </stack>
    </column>
  </row>,
)
