/** The letters about a mentorship. */
export const MentorMail = { graduated: 824_001, lostTime: 824_002, ended: 824_003, begun: 824_004 } as const
