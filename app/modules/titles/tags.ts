import type {SheetAction} from '#/app/components/ui/actionSheet';
import {formatString, getString, Words} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {alertOutcome, cancel} from '../reports';

interface Tagged {
  /** Of the show or movie. */
  title: string;
  /** The member's own, joined with ",". */
  tags: string;
  add: (tag: string) => Promise<unknown>;
  remove: (tag: string) => Promise<unknown>;
  /** Brings the tags as they are now. */
  reload: () => Promise<unknown>;
}

/** The service takes several tags at once, without blanks between them. */
const joined = (typed: string) =>
  typed
    .split(',')
    .map(tag => tag.trim())
    .filter(Boolean)
    .join(',');

const confirm = (onPress: (typed: string) => void) => [cancel(), {text: getString(Words.confirm), onPress}];

/** The action for tags in a title's options: adds one, or manages those that there are. */
export function tagActions(tagged: Tagged): SheetAction {
  const toAdd: SheetAction = {
    name: getString('Filters.tags.add.title'),
    icon: 'tag',
    onPress: () => addTags(tagged),
  };
  if (!tagged.tags) return toAdd;
  const toRemove: SheetAction = {
    name: getString('Filters.tags.remove.title'),
    icon: 'trash',
    destructive: true,
    onPress: () => removeTags(tagged),
  };
  return {name: getString('Filters.tags.manage.title'), icon: 'tag', items: [toAdd, toRemove]};
}

/** The member extends their list of tags. */
function addTags({title, tags, add, reload}: Tagged) {
  async function send(typed: string) {
    const added = (tags ? typed.replace(`${tags},`, '') : typed).trim();
    if (typed.length <= tags.length || !joined(added)) {
      return alertOutcome(formatString('Filters.tags.add.error2', title));
    }
    if (!(await add(joined(added)))) return;
    alertOutcome(formatString('Filters.tags.add.success', added, title));
    void reload();
  }
  showAlert({
    title: getString('Filters.tags.add.title'),
    message: formatString('Filters.tags.add.desc', title),
    field: {value: tags, isExtended: true},
    buttons: confirm(send),
  });
}

function removeTags({title, tags, remove, reload}: Tagged) {
  async function send(typed: string) {
    if (!joined(typed) || !(await remove(joined(typed)))) return;
    alertOutcome(formatString('Filters.tags.remove.success', typed, title));
    void reload();
  }
  showAlert({
    title: getString('Filters.tags.remove.title'),
    message: formatString('Filters.tags.remove.desc', title, tags),
    field: {},
    buttons: confirm(send),
  });
}
