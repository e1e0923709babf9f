import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { addVarToString } from '@/framework/utilities/addVarToString';
import { useIsExpress } from '@/state/store/useIsExpress';
import { Text } from '@/store/components/common/primitives';
import { useChipInView } from '@/store/components/common/useChipInView';
import { boldLetters, colours, texts, touchSize } from '@/theme/looks';

import { NormalizeSubcategories, plainName } from './NormalizeSubcategories';
import { useGetData } from './useGetData';

interface CategoryListSliderNode extends BlockNode {
  props: {
    style?: string;
    /** The hook that answers with the tree of categories. */
    context?: string;
    /** The list that a chip opens, such as "/plp-search/{term}". Without it, that of the store. */
    redirectToSubcategory?: string;
  };
}

/** The categories that a list of products can be narrowed down to. */
export function CategoryListSlider({ props }: CategoryListSliderNode) {
  const sheet = useStyles(props.style);
  const { Navigation } = useCommons();
  const storePath = useIsExpress() ? '/vrumo' : '';
  const redirectTo = props.redirectToSubcategory || `${storePath}/plp-search/{term}`;
  const answer = useGetData(props);
  const tree = answer?.CategorySearch;
  const place = Navigation.route()?.params;
  const { data = [], path = '' } =
    place && Array.isArray(tree) ? NormalizeSubcategories(tree, place) : {};
  const [department, category, subCategory] = path.split('/');
  const current = subCategory
    ? data.findIndex(({ name }) => plainName(name) === plainName(subCategory))
    : -1;
  const { strip, noteChip } = useChipInView(current);

  // Chips on their way have their place, so that the list below doesn't jump when they come.
  const isComing = answer === undefined && !!place?.department;

  const open = (name: string) => {
    const places = [department, category, name].filter((part) => part !== undefined);
    const term = places.map(encodeURIComponent).join('/');
    // Who narrows a list down is still on one list: one step back leaves it.
    Navigation.linkTo(addVarToString(redirectTo, { term }), { replace: true });
  };
  return (
    <ScrollView
      // The chips of another category begin at the start of the strip.
      key={`${department}/${category}`}
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={data.length > 0 || isComing ? sheet.containerScroll : sheet.containerNull}
    >
      <View style={sheet.container}>
        {data.map(({ id, name }, index) => {
          const isCurrent = index === current;
          return (
            <View
              key={id}
              style={sheet.containerSlider}
              onLayout={({ nativeEvent: { layout } }) =>
                noteChip(index, layout.x + layout.width / 2)
              }
            >
              <TouchableOpacity
                style={[styles.chip, sheet.containerItem]}
                accessibilityRole="link"
                accessibilityState={{ selected: isCurrent }}
                aria-current={isCurrent}
                onPress={() => open(name)}
              >
                <Text
                  style={[
                    styles.name,
                    sheet.categoryName,
                    sheet.textSubcategorySlider,
                    boldLetters,
                    isCurrent && styles.current,
                  ]}
                >
                  {name}
                </Text>
              </TouchableOpacity>
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chip: { minHeight: touchSize, justifyContent: 'center' },
  name: { ...texts.secondary, color: colours.choice },
  current: { color: '#ffffff', backgroundColor: colours.choice },
});
