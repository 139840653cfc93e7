import {type DomHandler, DomUtils, ElementType} from 'htmlparser2';

type Node = DomHandler['dom'][number];
type Element = Extract<Node, {attribs: object}>;

/** What words and pictures stand in. */
const plain = new Set(
  `a abbr address article aside b bdi bdo blockquote br center cite code dd del div dl dt em figcaption figure font footer h1 h2 h3
  h4 h5 h6 header hr i img ins li main mark ol p picture pre q s section small span strong sub sup table tbody td th thead time
  tr u ul wbr`.split(/\s+/),
);

const isPlain = (node: Node) => node.type === ElementType.Text || ('attribs' in node && plain.has(node.name));

/**
 * The markup of a post from elsewhere, for a page of its own. All else than words and pictures is left out, as it could
 * run or lead away by itself.
 */
export function postMarkup(post: Element): string {
  for (const node of DomUtils.filter(node => !isPlain(node), post.children)) DomUtils.removeElement(node);
  for (const {attribs} of [post, ...DomUtils.getElementsByTagName('*', post.children)]) {
    for (const name in attribs) if (!/^(?!on)[\w-]+$/i.test(name)) delete attribs[name];
  }
  return DomUtils.getOuterHTML(post, {encodeEntities: 'utf8'});
}
