import {
  type CustomBlockRenderer,
  type CustomMixedRenderer,
  defaultHTMLElementModels,
  type Element,
  HTMLContentModel,
  isDomElement,
  type MixedStyleDeclaration,
  type Node,
  RenderHTML,
} from '@native-html/render';
import { useState } from 'react';
import { View } from 'react-native';
import { ErrorUtility, TEST_IDS, useZudTheme, type ZudTheme } from '@/core';
import { openLink } from '@/sdk/links';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';
import { getItalicFamily } from '@/ui/text/getItalicFamily';
import { useZudFontSize } from '@/ui/text/useZudFontSize';
import { fixInlineSpacing } from './fixInlineSpacing';

interface EkRichTextProps {
  html?: string | null;
  /** Black by default. */
  color?: string;
  /** Other drawings of some elements. They keep their identity, or the text starts anew with each render. */
  renderers?: Partial<Record<'ul' | 'ol' | 'li' | 'br', CustomBlockRenderer>>;
  testID?: string;
}

/** A fragment of HTML, as tenants write it in the back office's editor, in the theme's colours and sizes. */
export function EkRichText({ html, color, renderers, testID }: EkRichTextProps) {
  const { colors, fonts } = useZudTheme();
  const window = useGetDeviceType();
  const [width, setWidth] = useState(window.width);
  const tagsStyles = useTagsStyles();
  const italic = getItalicFamily(fonts.light.fontFamily);
  const boldItalic = getItalicFamily(fonts.medium.fontFamily);
  if (!html) {
    return null;
  }

  return (
    <View testID={testID} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      <RenderHTML
        source={{ html: fixInlineSpacing(html) }}
        contentWidth={width}
        baseStyle={{ color: color ?? colors.black, fontFamily: fonts.light.fontFamily }}
        // The library leaves out families that it isn't told of.
        systemFonts={[fonts.light.fontFamily, fonts.medium.fontFamily, italic, boldItalic]}
        tagsStyles={tagsStyles}
        classesStyles={{
          ...ALIGNMENTS,
          italic: { fontFamily: italic, fontStyle: 'normal' },
          'bold-italic': { fontFamily: boldItalic, fontStyle: 'normal' },
        }}
        domVisitors={{
          onElement(element) {
            colorSpan(element, colors);
            markItalics(element);
          },
        }}
        customHTMLElementModels={ELEMENT_MODELS}
        renderers={renderers ? { ...RENDERERS, ...renderers } : RENDERERS}
        renderersProps={{ a: { onPress: (_, address) => leaveApp(address) } }}
      />
    </View>
  );
}

function useTagsStyles() {
  // The family is the bold face itself, which the devices would draw bolder still.
  const bold = useZudTheme().fonts.medium;
  const tag = (size: { fontSize: number; lineHeight: number }) => ({ margin: 0, ...size });
  const heading = (size: { fontSize: number; lineHeight: number }) => ({ ...tag(size), ...bold });
  return {
    strong: bold,
    b: bold,
    p: tag(useZudFontSize('p_old')),
    h1: heading(useZudFontSize('h1_old')),
    h2: heading(useZudFontSize('h2_old')),
    h3: heading(useZudFontSize('h3_old')),
    h4: heading(useZudFontSize('h4_old')),
    h5: heading(useZudFontSize('h5_old')),
    h6: heading(useZudFontSize('h6_old')),
  };
}

const ALIGNMENTS: Record<string, MixedStyleDeclaration> = {
  'ql-align-left': { textAlign: 'left' },
  'ql-align-center': { textAlign: 'center' },
  'ql-align-right': { textAlign: 'right' },
  'ql-align-justify': { textAlign: 'justify' },
};

/** Puts the theme's colour in place of whatever style a span has. */
function colorSpan(element: Element, colors: ZudTheme['colors']) {
  if (element.name === 'span') {
    const key = SPAN_COLORS[element.attribs.style ?? ''] ?? 'primary';
    element.attribs.style = `color: ${colors[key === 'white' ? key : getReadableColorKey(colors, key)]}`;
  }
}

const SPAN_COLORS: Record<string, 'primary' | 'accent' | 'white'> = {
  'color: var(--zud-color-primary);': 'primary',
  'color: var(--zud-color-secondary);': 'accent',
  'color: var(--zud-color-white);': 'white',
};

/** Both bold and italic letters are faces of their own, so whichever stands inside the other has to know of it. */
function markItalics(element: Element) {
  const around: string[] = [];
  for (let node: Node | null = element; isDomElement(node); node = node.parent) around.push(node.name);
  if (/^(em|i|strong|b)$/.test(element.name) && around.some(name => /^(em|i)$/.test(name))) {
    const face = around.some(name => /^(strong|b|h\d)$/.test(name)) ? 'bold-italic' : 'italic';
    element.attribs.class = `${element.attribs.class ?? ''} ${face}`;
  }
}

// The renderer's own line break takes no other drawing; as a block it does.
const ELEMENT_MODELS = { br: defaultHTMLElementModels.br.extend({ contentModel: HTMLContentModel.block }) };

const Span: CustomMixedRenderer = ({ TDefaultRenderer, ...props }) => (
  <TDefaultRenderer {...props} textProps={{ testID: TEST_IDS.RichText_Text_Children }} />
);

const List: CustomBlockRenderer = ({ TNodeChildrenRenderer, tnode }) => (
  <View testID={TEST_IDS.RichText_View_Children} style={{ width: '100%' }}>
    <TNodeChildrenRenderer tnode={tnode} />
  </View>
);

const ListItem: CustomBlockRenderer = ({ TNodeChildrenRenderer, tnode }) => {
  const { isOrdered, level, count } = getListPosition(tnode.domNode);
  return (
    <View
      testID={TEST_IDS.RichText_View_Children}
      style={{ flexDirection: 'row', width: '100%', marginVertical: 10, paddingLeft: 15 + 25 * level }}
    >
      {isOrdered ? (
        <EkText testID={TEST_IDS.RichText_EkText_IndentedCount}>{`${count}) `}</EkText>
      ) : (
        <EkText testID={TEST_IDS.RichText_EkText_BulletPoint} style={{ marginRight: 8, fontSize: 8, paddingTop: 3 }}>
          ⬤
        </EkText>
      )}
      <View style={{ flex: 1 }}>
        <TNodeChildrenRenderer tnode={tnode} />
      </View>
    </View>
  );
};

const LineBreak: CustomBlockRenderer = () => (
  <View testID={TEST_IDS.RichText_View_Container} style={{ width: '100%', height: 18 }} />
);

const RENDERERS = { span: Span, ul: List, ol: List, li: ListItem, br: LineBreak };

/** The editor writes nested lists as one flat list whose items name their level; each level counts on its own. */
function getListPosition(item: Node | null) {
  const list = item?.parent;
  if (!isDomElement(item) || !isDomElement(list)) {
    return { isOrdered: true, level: 0, count: 1 };
  }
  const level = getLevel(item);
  const items = list.children.filter(isDomElement);
  const upToItem = items.slice(0, items.indexOf(item) + 1);
  return {
    isOrdered: list.name !== 'ul',
    level,
    count: upToItem.filter(sibling => getLevel(sibling) === level).length,
  };
}

const getLevel = (item: Element) => Number(/ql-indent-(\d+)/.exec(item.attribs.class ?? '')?.[1] ?? 0);

/** Only addresses that leave the app: a text must not be able to run the app's own links. */
function leaveApp(address: string) {
  if (/^(https?|mailto|tel|sms):/i.test(address)) {
    openLink(address).catch(ErrorUtility.captureError);
  }
}
