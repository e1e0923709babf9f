/*
 * Draws one search term as a chip that starts a search when pressed.
 */
import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { Button, Text } from '@/store/components/common/primitives';

interface ChipsItemsProps {
  /** The term. */
  name: string;
  onSubmitRecentSearches: (term: string) => void;
}

/** A term that many search for in the express store. */
export function ChipsItems({ name, onSubmitRecentSearches }: ChipsItemsProps) {
  const sheet = useStyles('chips-items');
  // Only the text on the chip gets a capital: "arroz" is shown as "Arroz", while the search and
  // the event receive "arroz".
  return (
    <Button
      accessibilityRole="link"
      style={sheet.containerChips}
      onPress={() => {
        onSubmitRecentSearches(name);
        logMarketingEvent(`af_${name}_click_search_vrumo_v3`);
      }}
    >
      <Text style={sheet.chipText} numberOfLines={1}>
        {name.charAt(0).toUpperCase() + name.slice(1)}
      </Text>
    </Button>
  );
}
