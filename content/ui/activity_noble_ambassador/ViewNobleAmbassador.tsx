import { component } from '#views'
import { whole } from '../../skeletons/portrait'
import { Chip, Panel } from '../theme/Panel'
import { Body, Heading, Note, Sentences } from '../theme/texts'

/** Thanks to the most loyal players, with their total and a contact. */
export const ViewNobleAmbassador = component(
  { width: 560, height: 584 },
  <Panel fill title="entrance_nobleAmbassador" tint="purple">
    <column live grow={1} align="center" justify="center" gap={14}>
      <Sentences name="txt_tips" text="txt_noble_ambassador_tips" size={26} most={120} />
      <loader name="loader_planar_code" width={200} height={200} src={whole('person-with-crown', 200)} />
      <Note
        name="txt_planar_code"
        text="txt_noble_ambassador_planar_code"
        align="center"
        width={490}
        height={32}
      />
      <Chip width={420}>
        <Body name="txt_charge_tips" text="txt_noble_ambassador_charge_tips" />
        <Heading name="txt_charge" sample="¥5000" />
      </Chip>
    </column>
  </Panel>,
)
