import {type ReactElement, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import type {IconName} from './icon';
import {Sheet} from './sheet';

export interface SheetAction {
  name: string;
  onPress?: () => void;
  /** Or a small picture, such as a platform's logo. */
  icon?: IconName | ReactElement;
  destructive?: boolean;
  /** Instead of acting, the entry shows these in place of the present ones. */
  items?: SheetAction[];
  /** Stands over those. */
  description?: string;
}

interface BottomActionSheetProps {
  isOpen: boolean;
  items: SheetAction[];
  description?: string;
  onClose: () => void;
}

/** A sheet of actions, which closes before the action starts. */
export const BottomActionSheet = ({isOpen, onClose, ...content}: BottomActionSheetProps) => (
  <Sheet isOpen={isOpen} onClose={onClose} label={content.description ?? getString('Show.options')} isLight>
    <Actions {...content} />
  </Sheet>
);

function Actions({items, description}: Pick<BottomActionSheetProps, 'items' | 'description'>) {
  const [openName, setOpenName] = useState<string>();
  const open = items.find(({name}) => name === openName);
  const shown = open?.items ? open : {items, description};
  return (
    <>
      <Sheet.Scroll>
        <Sheet.Header description={shown.description} />
        {shown.items?.map(({name, items: next, onPress, destructive, icon}) => (
          <Sheet.Row
            key={name}
            title={name}
            icon={icon}
            destructive={destructive}
            staysOpen={next !== undefined}
            onPress={() => (next ? setOpenName(name) : onPress?.())}
          />
        ))}
      </Sheet.Scroll>
      {platformKind === 'ios' && (
        <>
          <View style={styles.gap} />
          <Sheet.Row
            title={getString('ActionSheet.cancel.action')}
            textColor={Colors.ink}
            font="medium"
            onPress={() => {}}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({gap: {height: 8, backgroundColor: Colors.iosWhite}});
