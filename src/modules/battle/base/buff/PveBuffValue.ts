import { AbsPveBuff } from './AbsPveBuff'

const ON_TOWERS = [
  1001, 1003, 1004, 1005, 1006, 1007, 1008, 1010, 1016, 1017, 1018, 1019, 1020, 1021, 1022, 1023, 1025, 1026,
  1028, 1203, 1211, 1212, 2015,
]
const ON_MONSTERS = [1024, 1102, 1103, 1104, 1105, 1106, 1107, 1108]
/** Only their presence or their row is asked for. */
const MARKS = [1012, 1013, 1014, 1015, 1110, 1205, 1208, 1209, 1210, 1213, 1214, 1218, 1301, 1303, 1304]

/** Does nothing by itself: the battle reads its value as the row gives it. */
export class PveBuffValue extends AbsPveBuff {
  static readonly types = [...ON_TOWERS, ...ON_MONSTERS, ...MARKS]
}
