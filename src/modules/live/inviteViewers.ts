import { panelOnDemand } from '@/common/subloading/onDemand'

/** Lets a streamer open a room for their viewers. */
export const inviteViewers = panelOnDemand(
  () => import('./LiveShareInvitateControl'),
  'LiveShareInvitateControl',
)
