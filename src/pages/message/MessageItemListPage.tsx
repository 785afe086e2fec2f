/*
 * Lists the messages of one type and opens the one that is pressed. `SliceLoader` ties the list to
 * the message store: it requests pages by action and reads the results through `selectMessages`. A
 * press marks an unread message as read, records the click, then tries `JumpInterceptor` before
 * the page's own target. Without a usable type the page shows as failed and requests nothing.
 */
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { MessageActions } from '@/store/message/actions';
import type { MessageRecord } from '@/store/message/records';
import { unreadIn } from '@/store/message/unreadIn';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { MessageItemView } from './MessageItemView';
import { messageTarget } from './messageTarget';

const selectMessages = ({ MessageStore }: RootState) => ({
  items: MessageStore.MessageItemListData,
  showFoot: MessageStore.MessageItemListShowFoot,
  pageNo: MessageStore.MessageItemListPageNo,
});

type Props = RootPageProps<'MessageItemListPage'> & typeof MessageActions;

/** The messages of one type. */
class MessageItemListPage extends BasePage<Props> {
  /**
   * Field initialisers run after the base constructor, so `this.props` is already set here and in
   * the fields below, which also depend on one another's order.
   */
  private readonly nav = pageNavigator(
    this.props.navigation,
    'MessageItemListPage/',
    this.props.params.parentPageCodeTag,
  );
  // From a link or a push it may be text, or missing.
  private readonly Type = Number.parseInt(String(this.props.params.Type), 10);
  /**
   * "3" parses to 3, while a missing type becomes the text "undefined" and parses to NaN.
   */
  private readonly hasType = !Number.isNaN(this.Type);
  private readonly messages = new SliceLoader({
    select: selectMessages,
    reset: this.props.GetItemListData_Reset,
    request: PageIndex => this.props.GetItemListData_RequestStart({ Type: this.Type, PageIndex }),
  });

  override render() {
    return (
      <Page
        title={String(this.props.params.Title ?? '')}
        status={this.hasType ? 'ready' : 'failed'}
        backgroundColor={CommonStyle.bggray}
      >
        <PagedList loader={this.messages} emptyText="暂无消息" renderItem={this.renderMessage} />
      </Page>
    );
  }

  /**
   * An arrow function held in a field keeps `this` and stays the same function between renders.
   */
  private renderMessage = ({ item }: { item: MessageRecord }) => (
    <MessageItemView item={item} onPress={this.itemJump} />
  );

  override doSomeThingBeforeDidMount() {
    if (this.hasType) this.messages.reload();
  }

  /**
   * Marking as read isn't awaited, so a slow request doesn't hold up the jump.
   */
  private itemJump = (message: MessageRecord) => {
    if (!message.IsRead) this.markAsRead(message);
    this.nav.track({ remark: '点击消息详情', traceRoute: `${message.Title}?type=${message.Type}` });
    const { navigation } = this.props;
    // A rejected promise leads to the fallback, `messageTarget`. A message without a target there
    // opens nothing.
    JumpInterceptor.doJumpInterceptor(message, navigation).catch(() => {
      const target = messageTarget(message);
      if (target) navigation.open(target);
    });
  };

  /**
   * The type's unread count is lowered at once. The icon's badge waits for two successes in a row:
   * setting the message read, then fetching the message types again, whose unread total becomes
   * the new number.
   */
  private markAsRead({ Id }: MessageRecord) {
    const { ReduceUnReadCount_RequestStart, SetRead_RequestStart, GetListData_RequestStart } = this.props;
    ReduceUnReadCount_RequestStart({ messageParentType: this.Type });
    SetRead_RequestStart({
      messageId: Id,
      callBackSuccessFn: () =>
        GetListData_RequestStart({
          callBackSuccessFn: types => RNBridgeModuleUtil.setAppIconBadgeNumber(unreadIn(types)),
        }),
    });
  }
}

/**
 * No state is mapped to props; the list gets its data through the loader's `select`.
 */
export default connect(null, MessageActions)(MessageItemListPage);
