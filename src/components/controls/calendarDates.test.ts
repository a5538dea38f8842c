/*
 * Checks, for English and each language in files, that a day written part by part is read back as
 * the same day. The language's names are loaded and made dayjs's global locale before anything is
 * formatted.
 */
import dayjs from 'dayjs'
import { afterEach, expect, test } from 'vitest'
import { CalendarDates } from '#/components/controls/calendarDates.ts'
import { files, loadNames } from '#/i18n/dateLocales.ts'
import { getLongDateFormat } from '#/i18n/dates.ts'

afterEach(() => void dayjs.locale('en'))

const patternsOfTenants = ['DD MMM YYYY', 'D MMM YYYY', 'MMM D, YYYY', 'DD.MM.YYYY', 'D MMMM YYYY']
/**
 * The 27th cannot be taken for a month, so swapped parts would show.
 */
const days = Array.from({ length: 12 }, (_, month) => dayjs(new Date(2026, month, 27)))

test.each(['en', ...Object.keys(files)])(
  'a date field reads in every month what it has written: %s',
  async (language) => {
    const locale = await loadNames(language)
    dayjs.locale(locale)
    const dates = new CalendarDates({ locale })
    for (const pattern of [getLongDateFormat(), ...patternsOfTenants])
      for (const day of days) {
        // The field writes each part by itself, and reads them in a row.
        const parts = dates
          .expandFormat(pattern)
          .replaceAll(/\[[^\]]*]/g, ' ')
          .match(/Do|D+|M+|Y+/g)!
        // In English, DD.MM.YYYY gives "27 01 2026" for January.
        const written = parts.map((part) => dates.formatByString(day, part)).join(' ')
        expect(dates.parse(written, parts.join(' '))?.isSame(day, 'day'), written).toBe(true)
      }
  },
)
