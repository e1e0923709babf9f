import { Circle, Ellipse } from '@/device/svg';
import { Line, scaled } from '@/store/components/common/Icons/drawing';
import { colours } from '@/theme/looks';

export const InfoPicture = scaled(({ color = colours.text }) => (
  <>
    <Circle cx={12} cy={12} r={9} stroke={color} strokeWidth={2} />
    <Line d="M12 11v5.5M12 7.5v.1" stroke={color} strokeWidth={2} />
  </>
));

/** A magnifier that has found nothing. */
export const EmptySearchPicture = scaled(
  () => (
    <>
      <Circle cx={60} cy={60} r={56} fill="#EAF2F9" />
      <Ellipse cx={60} cy={101} rx={30} ry={3} fill="#BFD7EA" />
      <Line d="M72 70l20 20" stroke="#FFD54A" strokeWidth={11} />
      <Line d="M69.500 67.500l5 5" stroke={colours.choice} strokeWidth={5} />
      <Circle cx={53} cy={51} r={23} fill="#fff" stroke={colours.choice} strokeWidth={4} />
      <Line d="M45 43l16 16M61 43L45 59" stroke="#BFD7EA" strokeWidth={4} />
    </>
  ),
  { width: 120, height: 120 },
);
