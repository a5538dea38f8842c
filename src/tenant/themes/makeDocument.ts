/*
 * Expands a brand's short look into the large nested document of styles, page by page and then by
 * the size of the component. A few CSS values are composed first from the look and the brand's
 * name, and the returned literal spreads them, together with the neutral constants that all brands
 * share, over the members. It keeps no state and returns a fresh object on each call, over which
 * documents.ts merges what a brand does differently. A change of a constant here therefore reaches
 * every brand, while a change in a look reaches only its own.
 */
import { imagesBasePath } from '#/lib/addresses.ts'
import type { ThemeName } from '#/tenant/tenantTable.ts'
import type { Look } from '#/tenant/themes/looks.ts'

/**
 * Serves as a surface (cards, menus, inputs) and also as the text on strong fills, so tinting it
 * for the one use would change the other.
 */
const white = 'rgba(255, 255, 255, 1)'
/**
 * Text on light surfaces. The shadows below are made of the same colour: #1f2430 is 31, 36, 48 in
 * decimal, so change them together.
 */
const ink = '#1f2430'
/**
 * For secondary text and icons, such as footer labels and the notes beside checkboxes.
 */
const quiet = '#5b6272'
/**
 * Mostly borders, but also the fill of carousel buttons that aren't active and of the badge on
 * videos not yet viewed. That badge carries ink as its text, so this colour has to stay light.
 */
const line = '#d9dce3'
/**
 * The v1 button has this shadow both at rest and under the pointer, so its hover shows only in the
 * background, which goes from white to soft.
 */
const raisedShadow = '0 2px 4px rgba(31, 36, 48, 0.16), 0 6px 16px rgba(31, 36, 48, 0.16)'
/**
 * Half as opaque as the raised shadow (0.08 against 0.16), for application and notification cards.
 * The application card's copy also goes into the shared card look of documents.ts.
 */
const cardShadow = '0 1px 2px rgba(31, 36, 48, 0.08), 0 6px 20px rgba(31, 36, 48, 0.08)'

/**
 * The whole document of a brand. An empty text leaves a style unset; picture paths are relative to the app's pictures.
 * Some members keep the odd spelling under which screens know them.
 */
export const makeDocument = (name: ThemeName, look: Look) => {
  // The look's band isn't unpacked here, because the local name band stands for the finished CSS
  // value below and not for the pair of colours.
  const { primary, strong, deep, soft, radius, buttonRadius, font } = look
  // For borund this gives linear-gradient(100deg, #007a94 0%, #004a5c 100%).
  const gradient = `linear-gradient(100deg, ${look.band[0]} 0%, ${look.band[1]} 100%)`
  // CSS paints the first layer on top: the brand's picture sits at the right edge, as high as the
  // box, and the gradient fills the rest and still shows if the picture doesn't load. The result
  // is a value for the background shorthand. Members named color, such as header.primary.color and
  // notifications.color, carry it too, and as a background-color or a text colour it would be
  // invalid.
  const band = `url("${imagesBasePath}/home/${name}/header.svg") right center / auto 100% no-repeat, ${gradient}`
  // Unlike band, this leaves out imagesBasePath, so whoever reads it has to put that in front, as
  // withSharedLooks does for the backdrop. Several members start from this path but are separate
  // afterwards: borund replaces it for signIn and homePage, while its promiseRequestScreen and
  // splashNews keep background.svg. The splashNews copy also loses its leading slash and reads
  // home/borund/background.svg.
  const background = `/home/${name}/background.svg`
  // The members and value types written here decide what a brand may override. Where only some
  // brands need a value, the member still has to stand here with an empty text, as
  // changeTenant.backgroundUrl does, or the differences could not name it. The empty fontList
  // needs its cast for the same reason: an empty array would otherwise be inferred as one that
  // takes no elements, and halvexUS puts two font names into it.
  return {
    logo: {
      top: '18%',
      topWithBiometric: '',
      flexDirection: 'column',
      alignItems: 'center',
      width: '100%',
      transform: '',
    },
    colors: { primary, secondary: white },
    fonts: { fontFamily: font, button: { fontSize: '16px', fontWeight: '600' } },
    pages: {
      changeTenant: { backgroundUrl: '' },
      onboardingTemplate: {
        L1: strong,
        L2: soft,
        L3: white,
        pagePadding: '1.5rem',
        pagePaddingWithCircularButton: '1.5rem 1.5rem 7rem',
      },
      employmentHandbook: {
        buttonStyled: {
          borderRadius: buttonRadius,
          border: '',
          backgroundColor: strong,
          fontSize: '16px',
          marginTop: '1rem',
          padding: '',
          minWidth: '',
        },
        containerStyled: { border: `1px solid ${line}`, borderRadius: radius, padding: '1rem', marginTop: '1rem' },
        typographyStyled: { fontSize: '16px', fontWeight: '400' },
      },
      employeeHandbook: { color: ink },
      signIn: {
        backgroundImage: { url: background, urlCSS: 'center / cover no-repeat' },
        metaphoricImage: { url: `/home/${name}/people.svg`, urlCSS: 'center 95% no-repeat' },
        color: white,
      },
      header: {
        image: { url: '' },
        button: {
          borderRadius: buttonRadius,
          border: '',
          backgroundColor: '',
          marginTop: '',
          height: '',
          boxShadow: '',
          width: '',
        },
        primary: { color: band, imageUrl: '' },
        secondary: { color: white, imageUrl: '', borderBottom: `1px solid ${line}`, secondaryColor: soft },
        levels: { L2: band, L3: soft, L4: white },
        textColor: { color: ink },
        icon: { color: strong },
      },
      megaMenu: {
        fabLabel: { color: strong },
        header: { color: band, imageUrl: '', cardBackgroundColor: white, borderRadius: radius },
        backgroundColor: white,
        paperLabelColor: ink,
      },
      homePage: {
        backgroundImage: background,
        muiPaperbackgroundColor: white,
        muiPaperLabelColor: ink,
        muiPaperBorderRadius: radius,
        muiPaperFilter: 'drop-shadow(0 4px 10px rgba(31, 36, 48, 0.12))',
        svgHeaderWidth: '',
        svgHeaderHeight: '',
        svgHeaderMargin: '',
        showTraingle: { display: 'none' },
        paperLabelColor: ink,
        circularBackgroundColor: soft,
        circularBackgroundColorSecondary: line,
        circularProgressColorSecondary: strong,
        circularTextColor: strong,
        circularTextColorSecondary: strong,
      },
      footer: { paperLabelColor: quiet },
      chat: { closeButtonColor: '#ffffff', toolbarColor: strong, footerColor: strong },
      jobSearch: {
        backgroundImage: '',
        expandMoreIconColor: strong,
        searchIconDisplayProp: 'block',
        backgroundColor: soft,
        input: {
          backgroundColor: white,
          borderRadius: radius,
          outLineBorder: `1px solid ${line}`,
          muiErrorColor: '#c62828',
          padding: '',
        },
        inputPadding: '',
        filter: { textColor: ink },
      },
      myApplications: { background: soft, card: { background: white, boxShadow: cardShadow, borderRadius: radius } },
      myAssignments: { background: soft },
      notifications: { background: soft, color: band, imageUrl: '' },
      favouriteJobs: { backgroundColor: soft, background: soft, imageUrl: '', color: band },
      branchSearch: { variant: 'outlined', color: 'primary' },
      onboardingProgress: { circularBackgroundColor: strong, circularTextColor: strong },
      getStartedOnboarding: {
        arrowColor: strong,
        headerColor: ink,
        signaturePreviewBoxColor: line,
        signatureFontColor: ink,
        signaturePreviewColor: quiet,
        fontList: [] as string[],
      },
      onboarding: { disclosure: { californiaForms: { button: { width: '100%', boxShadow: '' } } } },
    },
    designSystem: {
      atoms: {
        linkButton: { version: [{ textDecoration: 'underline', color: strong }] },
        button: {
          height: '3rem',
          borderRadius: buttonRadius,
          buttonClosed: { buttonColor: strong, buttonHover: deep },
          activeTextColor: white,
          activeBorderColor: strong,
          textColor: strong,
          borderColor: strong,
          outlinedSecondary: { color: white, borderColor: white },
          hover: { color: white, backgroundColor: deep },
          disabled: { color: '#5f6573', backgroundColor: '#e4e6eb' },
          label: { fontSize: '16px', lineHeight: 1.25, letterSpacing: '0.01em' },
          v1: {
            backgroundColor: white,
            padding: '0.75rem 1.5rem',
            boxShadow: raisedShadow,
            width: 'auto',
            fontSize: '16px',
            hoverBackgroundColor: soft,
            hoverBoxShadow: raisedShadow,
          },
        },
        carousel: { buttonColor: line, buttonActive: strong, btnSize: '0.7rem', outline: false },
        borderContainer: { border: `1px solid ${line}`, bgColor: soft, radius },
        borderContainerNoBorders: { border: '', bgColor: '', radius: '' },
        checkbox: { width: '', height: '', colorOnCheck: strong },
        dialog: { borderRadius: radius, margin: '', bottom: '', position: '', padding: '' },
        toggleButton: {
          containerCss: {
            textAlign: 'center',
            display: 'flex',
            width: '100%',
            borderRadius: buttonRadius,
            backgroundColor: '#eceef2',
            height: '3rem',
          },
          buttonCss: {
            border: 'none',
            borderRadius: buttonRadius,
            width: '50%',
            letterSpacing: '',
            backgroundColorClicked: strong,
            backgroundColorNotClicked: 'transparent',
            fontColorClicked: white,
            fontColorNotClicked: ink,
            separatorColor: 'transparent',
          },
        },
      },
      molecules: {
        switchComponent: {
          switchBaseColor: white,
          checkedBackgroundColor: strong,
          unCheckedBackgroundColor: '#737988',
          checkedTrackColor: strong,
          unCheckedTrackColor: '#737988',
        },
        jobCard: {
          jobCardWrapper: {
            backgroundColor: white,
            backgroundColorHover: white,
            borderRadius: radius,
            marginTop: '1rem',
          },
          heartWrapper: {
            top: '0.5rem',
            right: '0.5rem',
            backgroundColor: 'transparent',
            backgroundColorHover: soft,
            iconHeartZIndex: 1,
          },
          headerPadding: '1rem',
          iconHeartColor: strong,
          iconJobDetailColor: quiet,
          displayHeaderDivider: 'none',
          displayFooterDivider: 'block',
        },
        notificationCard: {
          backgroundColor: white,
          borderRadius: radius,
          borderCard: '',
          iconColor: strong,
          borderShadow: cardShadow,
        },
        checkboxWithText: { greyNote: quiet },
        customList: { paddingInlineStart: '1.25rem', liPadding: '0.25rem 0' },
        bottomFixedBox: {
          boxPadding: '1rem',
          boxPaddingWithCircularBtn: '1rem',
          bottomPosition: 0,
          bottomPositionWithoutFooter: 0,
          boxShadowColor: '0 -4px 16px rgba(31, 36, 48, 0.1)',
          transparentBox: {
            left: '50%',
            transform: 'translateX(-50%)',
            boxShadowColor: 'none',
            boxBgColor: 'transparent',
            bottomPositionWithCircularBtn: 0,
          },
        },
        videoWrapper: {
          videoWidth: '100%',
          videoHeight: 'auto',
          videoStatusBox: {
            margin: '0.5rem 0',
            fontSize: '14px',
            padding: '0.25rem 0.75rem',
            borderRadius: '1rem',
            colorViewed: white,
            colorNotViewed: ink,
            backgroundColorViewed: '#1e7a46',
            backgroundColorNotViewed: line,
          },
        },
        helpDialog: { button: { backgroundColor: strong } },
        emptyList: { iconColor: 'none', iconStrokeColor: strong },
      },
      organisms: {
        languageSelect: { background: white, panelColor: white, optionColor: ink, selectedColor: strong },
        promiseRequestScreen: {
          backgroundUrl: background,
          backgroundColor: look.band[1],
          centerImageUrl: '',
          iconFillColor: '',
          textColor: 'secondary',
          buttonColor: 'secondary',
          buttonVariant: 'contained',
        },
        hintButton: { padding: '0.5rem', modalButtonColor: 'primary', colorIcon: strong, textColor: ink },
        splashNews: {
          landingPage: {
            backgroundUrl: background.slice(1),
            textColor: white,
            buttonColor: 'secondary',
            buttonColorSecondary: 'secondary',
            buttonVariant: 'contained',
            svgColor: white,
          },
        },
      },
    },
  }
}

/**
 * Inferred, so that a member added above can be overridden at once, and one that is renamed there
 * fails to compile in a difference that still spells out the old name. Texts are inferred as plain
 * strings, not as their literal values, which lets a brand put any other text in their place.
 */
export type BrandDocument = ReturnType<typeof makeDocument>
