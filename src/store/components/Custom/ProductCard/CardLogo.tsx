import type { ComponentProps } from 'react';

import { settings } from '@/device/settings';
import { Image } from '@/store/components/common/primitives';

interface CardLogoProps extends Pick<ComponentProps<typeof Image>, 'width' | 'height' | 'style'> {
  /** The chain's own credit card, not its partner's. */
  isOwn: boolean;
}

const own = `${settings.NORVANTA_ASSET_HOST}/arquivos/TC-norvanta.svg`;
const partner = `${settings.NORVANTA_IMAGE_HOST}/arquivos/Tcodensa.png`;

/** The logo of the credit card with which a customer pays the price beside it. */
export const CardLogo = ({ isOwn, width = 23, height = 18, style }: CardLogoProps) => (
  <Image
    src={isOwn ? own : partner}
    width={width}
    height={height}
    label="con tarjeta"
    style={style}
  />
);
