/** The letters about a mentorship. */
export const MentorMail = { graduated: 824_001, lostTime: 824_002, ended: 824_003 } as const
