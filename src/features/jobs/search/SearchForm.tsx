/*
 * Builds the search form from the configured fields and lays the behaviour of the title and place
 * fields over them. Title changes go straight to the store. The place field can't be typed in: a
 * tap opens the page for choosing places, and the chosen ones return through the store as its
 * text. While initialSearch holds, the form has a submit button; after that an icon in the place
 * field takes over, which calls rerunIfChanged instead of startNewSearch.
 */
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { type KeyboardEvent, type SyntheticEvent, useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { object, string } from 'yup'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { SearchIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { locationText, rerunIfChanged, startNewSearch } from '#/data/jobSearch.ts'
import { job } from '#/store/slices/job.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * The names of the form's values. The overrides below are a record over these keys, so a new key
 * without an override doesn't compile.
 */
interface SearchTexts {
  jobSearchTitle: string
  jobSearchLocation: string
}

/**
 * Counts characters and applies to each text by itself: 255 pass, 256 don't.
 */
const longest = 255
const placePattern = /^[\dA-Za-z\u00C0-\u017F\-' .,]*$/

/** Keeps a tap or key of the button inside a field from the field itself. */
const keep = (event: SyntheticEvent) => event.stopPropagation()

/** What and where to search. The place is chosen on a page of its own. */
export function SearchForm() {
  const { t } = useTranslation(['job-search', 'common', 'validation'])
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { formInputFields = [] } = useJobSearchConfig()
  const { jobTitle, locations, initialSearch } = useAppSelector((state) => state.job)
  const { searchIconDisplayProp, expandMoreIconColor, input, inputPadding } = useBrandTheme().pages.jobSearch
  // Made anew only when t changes, because the message for a wrong place is translated while the
  // rules are built.
  const rules = useMemo(
    () =>
      object({
        jobSearchTitle: string().max(longest),
        jobSearchLocation: string().max(longest).matches(placePattern, t('validation:special.locationNotValid')),
      }),
    [t],
  )

  const openPlaces = () => {
    trackEvent(AnalyticsCategory.navigation, AnalyticsAction.clickOnLocationFillIn)
    void navigate('/search/fillin-locations')
  }
  // Takes Enter in the title field away from the form. With an empty title the key does nothing,
  // so a search by place alone has to go through a button.
  const searchOnEnter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return
    // The form would send itself as well, and also without a title.
    event.preventDefault()
    if (jobTitle) void startNewSearch()
  }

  const overrides: Record<keyof SearchTexts, Partial<FormFieldDescription>> = {
    jobSearchTitle: {
      id: PageLocators.searchJobPageLocators.aSearchKeyword,
      className: 'input-custom-color',
      color: 'secondary',
      // Keeps the title in the store up to date with each change, so Enter can check it without
      // the form being sent.
      onChangeCallback: (_event, { field }) => dispatch(job.actions.setCurrentJobTitle(String(field.value))),
      onKeyDown: searchOnEnter,
    },
    jobSearchLocation: {
      id: PageLocators.searchJobPageLocators.aSearchLocationText,
      className: 'input-custom-color overflow-ellipsis',
      color: 'secondary',
      onGridClick: openPlaces,
      InputProps: {
        readOnly: true,
        endAdornment: !initialSearch && (
          <IconButton
            id={PageLocators.searchResultsPageLocators.aSearchIcon}
            aria-label={t('common:a11y.search')}
            onClick={(event) => {
              // Otherwise the click would go on to the field around the icon, whose onGridClick
              // opens the page of places.
              keep(event)
              void rerunIfChanged()
            }}
            onKeyDown={keep}
            edge="end"
            sx={{ width: 44, height: 44 }}
          >
            <SearchIcon stroke={expandMoreIconColor} />
          </IconButton>
        ),
      },
    },
  }
  return (
    <Box
      sx={{
        padding: inputPadding,
        '& .MuiInputBase-root': { backgroundColor: input.backgroundColor, borderRadius: input.borderRadius },
        '& .MuiInputBase-input': { padding: input.padding || undefined, textOverflow: 'ellipsis' },
        '& .MuiOutlinedInput-root:not(.Mui-focused, .Mui-error) fieldset': { border: input.outLineBorder },
        '& .Mui-error': { color: input.muiErrorColor },
      }}
    >
      <FormBuilder<SearchTexts>
        fields={translateFieldDescriptions(mergeFieldOverrides(formInputFields, overrides), t)}
        formValidationSchema={rules}
        initialValues={{ jobSearchTitle: jobTitle, jobSearchLocation: locationText(locations) }}
        isDirty={false}
        onSubmit={startNewSearch}
        showSubmitButton={initialSearch}
        submitButton={{
          id: PageLocators.searchJobPageLocators.aSearchJobButton,
          buttonText: t('job-search.search'),
          startIcon: searchIconDisplayProp !== 'none' && <SearchIcon stroke="#fff" />,
        }}
      />
    </Box>
  )
}
