import { memo, type ReactNode, useDeferredValue, useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { settings } from '@/device/settings';
import { colours, texts } from '@/theme/looks';

import { Text } from '../primitives';
import { HtmlPicture } from './HtmlPicture';
import { HtmlTable } from './HtmlTable';
import { HtmlText, isLink } from './HtmlText';
import { readHtml } from './readHtml';
import type { Block, ListBlock } from './types';

interface HtmlProps {
  html: string;
  /** The address of the web page that it was written for, from where its links and pictures lead on. */
  page?: string;
  /** Begins with a big letter, whatever the author typed. */
  isSentence?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Stands there when the text shows nothing. */
  otherwise?: ReactNode;
}

/**
 * A text with HTML in it, such as the description of a product. It is drawn with the app's own views: nothing of it is
 * run. What stands around it is drawn first.
 */
export const Html = memo(function Html(props: HtmlProps) {
  const { page = settings.NORVANTA_WEB_STORE, isSentence, textStyle } = props;
  const html = useDeferredValue(props.html, '');
  const blocks = useMemo(() => readHtml(html, { page, isSentence }), [html, page, isSentence]);
  if (html === props.html && !blocks.length) return props.otherwise;
  return <Blocks blocks={blocks} textStyle={[styles.text, textStyle]} />;
});

interface BlocksProps {
  blocks: Block[];
  textStyle: StyleProp<TextStyle>;
}

const Blocks = ({ blocks, textStyle }: BlocksProps) => (
  <View style={styles.blocks}>
    {blocks.map((block, index) => {
      switch (block.kind) {
        case 'text':
          return <HtmlText key={index} {...block} style={textStyle} />;
        case 'picture':
          return <HtmlPicture key={index} {...block} />;
        case 'line':
          return <View key={index} style={styles.line} />;
        case 'list':
          return <HtmlList key={index} {...block} textStyle={textStyle} />;
        case 'table':
          return (
            <HtmlTable
              key={index}
              {...block}
              drawCell={({ blocks, isHeader }) => (
                <Blocks blocks={blocks} textStyle={[textStyle, isHeader && styles.header]} />
              )}
            />
          );
      }
    })}
  </View>
);

const HtmlList = ({ start, items, textStyle }: ListBlock & Pick<BlocksProps, 'textStyle'>) => (
  <View role="list" style={styles.list}>
    {items.map((item, index) => (
      <View
        key={index}
        role="listitem"
        style={[styles.item, item.length === 1 && isLink(item[0]!) && styles.linkItem]}
      >
        <Text style={textStyle} aria-hidden={start === undefined}>
          {start === undefined ? '•' : `${start + index}.`}
        </Text>
        <View style={styles.content}>
          <Blocks blocks={item} textStyle={textStyle} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  text: { ...texts.secondary, lineHeight: 18, color: colours.text },
  header: { fontFamily: texts.sectionTitle.fontFamily },
  blocks: { gap: 12 },
  line: { height: 1, backgroundColor: colours.line },
  list: { gap: 4 },
  item: { flexDirection: 'row', gap: 8 },
  linkItem: { alignItems: 'center' },
  content: { flex: 1 },
});
