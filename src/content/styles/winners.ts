import { colours, corners, mainButton, texts } from '@/theme/looks';

import { centred } from './shared';

/** The winners of events and raffles, and the list of them that opens over the page. */
export const winners = {
  'styles.winners-landing': {
    mainContainer: { flex: 1, backgroundColor: colours.ground },
    scrollStyles: { flex: 1 },
    imageContainer: { padding: 16, paddingBottom: 0 },
    imageStyles: { height: 'auto', aspectRatio: 2, borderRadius: corners.card },
    contentContainer: { gap: 12, padding: 16 },
    ticketsTextContainer: { ...centred },
    ticketsTextStyles: { ...texts.sectionTitle, textAlign: 'center' },
    openModalButton: { ...mainButton, alignSelf: 'center', minWidth: 160 },
    rulesTextStyles: { ...texts.sectionTitle, marginTop: 12, color: colours.choice },
    rulesDynamicTextStyles: { ...texts.body, lineHeight: 20 },

    exitIconContainer: { alignSelf: 'flex-end' },
    webviewContainer: { flex: 1, backgroundColor: colours.ground },
  },
};
