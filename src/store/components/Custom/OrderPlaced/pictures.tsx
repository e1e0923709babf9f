import { Line, scaled } from '@/store/components/common/Icons/drawing';
import { icons } from '@/store/components/common/Icons/icons';
import { colours } from '@/theme/looks';

export const CheckWithBgGreen = icons.IconCheckAddress;

export const BoxIcon = scaled(() => (
  <Line
    d="M12 3 20 7.25v9.5L12 21l-8-4.25v-9.5ZM4.25 7.5 12 11.75l7.75-4.25M12 11.75V21M8 5.25l7.9 4.3"
    stroke={colours.text}
  />
));
