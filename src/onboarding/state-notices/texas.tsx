/*
 * Defines the Texas compensation notice, spread over five pages and signed at the end. The fourth
 * page lists the counties by letter, built from plain data rather than from translated texts.
 */
import Box from '@mui/material/Box'
import { box, heading, link, list, rich } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'
import { texasCounties } from '#/onboarding/state-notices/texasCounties.ts'

/**
 * Built once when the module loads, in the order in which texasCounties lists its letters. The
 * heading gets a function because a plain string there is a text key, and the letter has no
 * translation. Names serve as React keys, so none may occur twice under one letter.
 */
const counties = Object.entries(texasCounties).map(([letter, names]) => (
  <Box key={letter} sx={{ display: 'grid', gap: '0.5rem' }}>
    {heading(() => letter, 3)}
    <Box
      component="ul"
      sx={{
        margin: 0,
        padding: 0,
        listStyle: 'none',
        display: 'grid',
        gridTemplateColumns: '1fr 1fr',
        gap: '0.25rem 1rem',
      }}
    >
      {names.map((name) => (
        <li key={name}>{name}</li>
      ))}
    </Box>
  </Box>
))

/**
 * The button reads ".next" until the last page, which replaces it with ".readyToESign"; a page
 * added at the end would have to take that text over.
 */
export const STATE_FORMS_COMPENSATION_TX = stateNotice('paymentCompensationTx', {
  title: '.title',
  subtitle: '.headerSubTitle',
  back: 'home',
  footer: 'button',
  button: '.next',
  reads: true,
  pages: [
    { items: [rich('.text1'), list('disc', '.list1'), rich('.text2')] },
    {
      items: [
        heading('.subtitle3'),
        rich('.text3'),
        heading('.subtitle4'),
        rich(
          '.text4',
          <u>underlineText</u>,
          'textBeforeFirstLink',
          link('.link4_1'),
          'textBetweenLinks',
          link('.link4_2'),
        ),
        rich('.text5'),
        list('disc', '.list2'),
        rich('.text6', 'text', box('textInContainer'), 'textBeforeLink', link('.link4_1'), 'textAfterLink'),
      ],
    },
    {
      items: [
        heading('.subtitle7'),
        rich('.text7', 'text', box('textContainer'), 'text'),
        heading('.subtitle8'),
        rich('.text8'),
        heading('.subtitle9'),
        rich('.text9'),
        heading('.subtitle10'),
        list('disc', '.list10'),
        rich('.text10'),
      ],
    },
    { items: [heading('.subtitle11'), ...counties] },
    { button: '.readyToESign', items: [rich('.text12'), list('decimal', '.list12')] },
  ],
  sign: 'onboardingCommon:signElectronicallyText',
})
