import { colours, texts } from '@/theme/looks';

import { button, buttonText, notice, pictureBox } from './noticeBox';
import { centred, closeButton, spacedRow } from './shared';

const message = { ...texts.body, fontSize: 13 };

const common = {
  containerModal: notice.overlay,
  contentModal: pictureBox,
  containerExitIcon: closeButton,
  containerImage: { ...centred, height: 132, backgroundColor: '#E8F1F8' },
  containerInfo: { paddingVertical: 16, paddingHorizontal: 20 },
  containerTitleAndDescription: { gap: 8, marginBottom: 16 },
  textTitle: { ...texts.screenTitle, fontSize: 15, textAlign: 'center' },
  textDescription: { ...message, lineHeight: 19, textAlign: 'center', color: colours.quiet },
  containerButton: { alignItems: 'center' },
  containerTextButton: {
    ...button,
    alignSelf: 'center',
    paddingVertical: 13,
    paddingHorizontal: 27,
  },
  textButton: { ...buttonText, fontSize: 13 },
};

const image = { width: '100%', height: 108 };

const delayed = { ...common, delayedImage: image };

/** The lines between the facts keep another distance in each store. */
const delivered = (paddingTop: number) => {
  const container = { ...spacedRow, flexWrap: 'wrap', columnGap: 12, paddingTop };
  const title = { ...message, color: colours.quiet };
  const text = {
    ...message,
    flexShrink: 1,
    fontFamily: '{fonts.primary.bold}',
    textAlign: 'right',
  };
  return {
    ...common,
    deliveredImage: image,
    containerContentInfo: { marginBottom: 16 },
    orderIdContainer: container,
    textOrderIdTitle: title,
    textOrderId: text,
    deliveredTimeContainer: container,
    deliveredTimeTitle: title,
    deliveredTimeText: text,
    deliveredHourContainer: container,
    deliveredHourTitle: title,
    deliveredHourText: text,
    deliveredDateContainer: container,
    deliveredDateTitle: title,
    deliveredDateText: text,
  };
};

/** What the customer is told of an order that has come, or should have. */
export const orderNotices = {
  'styles.delivered-order-modal': delivered(12),
  'styles.deleyed-order-modal': delayed,
  'styles.delivered-order-nrv-modal': delivered(0),
  'styles.deleyed-order-nrv-modal': delayed,
};
