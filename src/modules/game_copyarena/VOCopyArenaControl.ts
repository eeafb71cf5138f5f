/*
 * Keeps the server's copy arena records by activity; all of its workings come from `ModeStore`.
 */
import { ModeStore } from '@/modules/playassemble/ModeStore'
import { PTCL_S_Activity_GetMirrorArenaData } from '@/modules/protocol/activity'
import { single } from '@/utils/single'

export class VOCopyArenaControl extends ModeStore<PTCL_S_Activity_GetMirrorArenaData> {
  static readonly getInstance = single(() => new VOCopyArenaControl(PTCL_S_Activity_GetMirrorArenaData))
}
