import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { fadeIn, popIn } from '../theme/motion'
import { Quiet, Title } from '../theme/texts'

const allowed = { closing: 'allowed' }

/** What has become of the key. */
export const ViewMythicPlusKeyChange = component(
  {
    ...theme.stage,
    controllers: { result: ['level lower', 'level kept', 'level higher'], closing: ['not yet', 'allowed'] },
    transitions: {
      show: [
        ...fadeIn(),
        ...popIn({ child: 'loader_key_new', at: 300, ms: 500 }),
        ...popIn({ child: 'txt_level_new', at: 700 }),
      ],
    },
    sample: { pages: { result: 'level higher', ...allowed } },
  },
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.98} />
    <column center width={600} align="center" gap={10}>
      <Title
        text={['新的钥匙', 'A new key']}
        size={52}
        width={560}
        height={80}
        on={{
          result: {
            'level lower': { text: ['钥匙降级', 'A lower key'] },
            'level higher': { text: ['钥匙升级！', 'Your key levelled up!'] },
          },
        }}
      />
      <row gap={10} height={340}>
        <column width={170} align="center">
          <loader name="loader_key_old" width={120} height={120} alpha={0.7} sample={icon('old-key', 120)} />
          <Quiet
            name="txt_level_old"
            sample={['5级', 'Level 5']}
            size={28}
            align="center"
            width={170}
            height={44}
          />
        </column>
        <image src={mark('right', 64)} />
        <stack width={260} height={300}>
          <image
            center
            src={rays(theme.tints.gold[0])}
            width={520}
            height={520}
            show={{ result: 'level higher' }}
          />
          <loader
            name="loader_key_new"
            center="x"
            top={20}
            width={200}
            height={200}
            sample={icon('old-key', 200)}
          />
          <Title
            name="txt_level_new"
            sample={['6级', 'Level 6']}
            size={52}
            center="x"
            bottom={0}
            width={260}
            height={70}
            on={{
              result: {
                'level lower': { color: theme.tints.red[0] },
                'level higher': { color: theme.tints.green[0] },
              },
            }}
          />
          <Title name="txt_name" sample="mythic_key_1" center="x" bottom={-64} width={320} height={60} />
        </stack>
      </row>
      <stack width={560} height={120} margin={[70, 0, 0, 0]}>
        <Quiet
          name="txt_close"
          text="UI_describe_38"
          size={24}
          align="center"
          width={500}
          height={40}
          show={allowed}
        />
      </stack>
    </column>
    <graph name="click" fill show={allowed} />
  </>,
)
