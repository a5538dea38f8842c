import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { User, UserDocument, UserProfile } from '#/lib/records/user.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

export interface Session {
  user: User
  userProfile: UserProfile
  /** Until the phone has recognised its owner. */
  isLocked?: boolean
}

/** A user has one of each: a new one takes the old one's place. */
export const singleTypes: string[] = [UserDocumentType.cv, UserDocumentType.coverLetter, UserDocumentType.profilePhoto]

const nobody = {
  user: null as User | null,
  userProfile: null as UserProfile | null,
  userId: null as string | null,
  isLocked: false,
  /** Whoever signs in next has asked for a new password by this address. */
  forgetfulAddress: '',
}

export const auth = createSlice({
  name: 'auth',
  initialState: {
    ...nobody,
    isAccountDeleted: false,
    tokenRefreshFailed: false,
    fetchUserStatus: RequestStatus.none as RequestStatus,
    fetchUserProfileStatus: RequestStatus.none as RequestStatus,
    updateUserProfileStatus: RequestStatus.none as RequestStatus,
    userAvailableForWorkStatus: RequestStatus.none as RequestStatus,
  },
  reducers: {
    /** With a session the user is signed in, with nothing a guest again. The two flags outlive both. */
    auth: (state, { payload }: PayloadAction<Session | null | undefined>) => {
      Object.assign(state, nobody, payload && { ...payload, userId: payload.user.id })
    },
    setStatus: status(),
    setLocked: set('isLocked'),
    setForgetfulAddress: set('forgetfulAddress'),
    updateUser: set('user'),
    /** Documents and branch come only with a read that asks for them: a save's reply can lack them. */
    updateUserProfile: (state, { payload }: PayloadAction<UserProfile | null>) => {
      const { documents, branch } = state.userProfile ?? {}
      state.userProfile = payload && { documents, branch, ...payload }
    },
    /** The profile follows what becomes of its documents; a late reply can be about a former user's. */
    saveDocument: ({ userProfile }, { payload: saved }: PayloadAction<UserDocument>) => {
      if (userProfile?.userId !== saved.userId) return
      const documents = userProfile.documents ?? []
      const known = documents.find(({ id }) => id === saved.id)
      if (known) Object.assign(known, saved)
      else {
        const isReplaced = ({ type }: UserDocument) => type === saved.type && singleTypes.includes(type)
        userProfile.documents = [...documents.filter((document) => !isReplaced(document)), saved]
      }
    },
    removeDocument: ({ userProfile }, { payload: removed }: PayloadAction<Pick<UserDocument, 'id'>>) => {
      if (userProfile) userProfile.documents = userProfile.documents?.filter(({ id }) => id !== removed.id)
    },
    updateUserAvailableForWork: (state, { payload }: PayloadAction<User['availableForWork']>) => {
      if (state.user) state.user.availableForWork = payload
    },
    updatePaystubUrl: (state, { payload }: PayloadAction<string>) => {
      if (state.userProfile) state.userProfile.payStubUrl = payload
    },
    isAccountDeleted: set('isAccountDeleted'),
    tokenRefreshFailed: set('tokenRefreshFailed'),
    noop: same,
  },
})
