/*
 * Shows the current language on a button and the configured ones in a menu. The clicked button is
 * kept as the menu's anchor, and that anchor alone decides whether the menu is open. A choice
 * closes the menu, reports the event and hands the code to pickLanguage, together with the i18n
 * instance that the label and the selected entry are read from.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Translate from '@mui/icons-material/Translate'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { pickLanguage } from '#/data/language.ts'
import type { LanguageOption } from '#/lib/records/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Shared by all renders, so the fallback is the same array each time.
 */
const noLanguages: LanguageOption[] = []

/** Changes the language of the app, and of the signed-in user's messages and links. */
export function LanguageSelector() {
  const { i18n } = useTranslation()
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  const languages = useAppSelector((state) => state.featureConfiguration.localization?.languages) ?? noLanguages
  const { panelColor, optionColor } = useBrandTheme().designSystem.organisms.languageSelect
  // The codes must match exactly: if only en-US is listed and i18n has en, nothing is found and
  // the label falls back to Eng.
  const current = languages.find(({ code }) => code === i18n.language)?.short ?? 'Eng'

  const pick = async ({ code, long }: LanguageOption) => {
    // Comes before the await, so the menu doesn't stay open while the language is being changed.
    setAnchor(null)
    trackEvent(AnalyticsCategory.config, AnalyticsAction.headerLanguage, `${long} - pick`)
    await pickLanguage(i18n, code)
  }

  // Without languages the button is left out, so no anchor can be set and the menu stays closed.
  return (
    <Box id={PageLocators.homePageLocators.aLanguageSelector}>
      {languages.length > 0 && (
        <ButtonBase
          aria-haspopup="true"
          aria-expanded={Boolean(anchor)}
          onClick={(event) => setAnchor(event.currentTarget)}
          sx={{ minHeight: 44, padding: '0 0.5rem', gap: '0.25rem' }}
        >
          <Translate fontSize="small" />
          <AppTypography component="span" variant="h5">
            {current}
          </AppTypography>
          <ExpandMore fontSize="small" />
        </ButtonBase>
      )}
      <Menu
        open={Boolean(anchor)}
        anchorEl={anchor}
        onClose={() => setAnchor(null)}
        slotProps={{
          list: { id: 'menu-list-grow' },
          paper: { sx: { backgroundColor: panelColor, color: optionColor } },
        }}
      >
        {languages.map((language) => (
          <MenuItem key={language.code} selected={language.code === i18n.language} onClick={() => void pick(language)}>
            {language.long}
          </MenuItem>
        ))}
      </Menu>
    </Box>
  )
}
