/*
 * Remembers the menu's expanded groups, the FAQ address and the tips flag, and tracks the request
 * for the sick-leave address. That address is null until one is set, whereas the FAQ address
 * starts as an empty text.
 */
import { createSlice } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

export const megaMenu = createSlice({
  name: 'megaMenu',
  initialState: {
    /** The groups that are expanded; they survive leaving the menu. */
    showExpandedMenuItems: [] as string[],
    faqUrl: '',
    showTips: false,
    fetchSickLeaveUrlStatus: RequestStatus.none as RequestStatus,
    sickLeaveUrl: null as string | null,
  },
  reducers: {
    setStatus: status(),
    setMegaMenuExpandedItems: set('showExpandedMenuItems'),
    setFAQUrl: set('faqUrl'),
    setShowTips: set('showTips'),
    setGetSickLeaveUrl: set('sickLeaveUrl'),
    noop: same,
  },
})
