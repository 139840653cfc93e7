/*
 * Catches what is thrown while the components below it render, reports it as fatal and draws an
 * apology in their place. React calls `getDerivedStateFromError` for the state of the next render,
 * and `componentDidCatch` once that is on screen. Nothing sets `isNeeded` back, so the apology
 * stays until the boundary is mounted anew. Errors in event handlers or in promises don't come
 * here.
 */
import {Component, type ErrorInfo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/app/components/ui/emptyState';
import {getString} from '#/app/i18n';
import {crashReports} from '#/app/platform/crashReports';
import {restartApp} from '#/app/session/restart';
import {Colors} from '#/app/theme/colors';

/** Shows an apology with a restart button when something fails to render. */
export class ErrorBoundary extends Component<{children: ReactNode}, {isNeeded: boolean}> {
  override state = {isNeeded: false};
  static getDerivedStateFromError = () => ({isNeeded: true});

  override componentDidCatch(error: Error, {componentStack}: ErrorInfo) {
    // Added before the report, so that the component stack is already noted when the error is
    // sent.
    crashReports.addBreadcrumb({category: 'drawing', message: componentStack ?? undefined});
    crashReports.report(error, 'fatal');
  }

  override render() {
    if (!this.state.isNeeded) return this.props.children;
    return (
      <View style={styles.window}>
        <EmptyState
          icon="warning"
          title={getString('Modal.error.title')}
          text={getString('Modal.error.oups.message')}
          action={{title: getString('Modal.settings.cache.option1'), onPress: () => restartApp()}}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'center', backgroundColor: Colors.darkBackground},
});
