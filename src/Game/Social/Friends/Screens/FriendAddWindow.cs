using System.Globalization;
using FriendUI;
using Messages;

namespace Game.Social;

/// <summary>Finds a player by his number and sends him a friend request.</summary>
public sealed class FriendAddWindow : BattleWindow<FriendAddMainNode, FriendAddNode>
{
    private const int Digits = 9;

    private List<FriendModel> list = [];

    private static FriendGetUserHttpRequest? Search => HttpUtils.Instance?.friendGetUserRequest;

    private TextInput Field => viewNode.searchNode.inputLabel;

    public static bool HasRoomOrTell(EducationData hub)
    {
        if (hub.friendData.Friends.Count < Friend.MaxCount)
            return true;

        Toast.Show("好友人数已经到达上限");
        return false;
    }

    /// <summary>Tells why a request or its acceptance has failed.</summary>
    public static void OnRefused(HttpRequest call)
    {
        if (call.responseParam.status == Friend.OtherIsFull)
            Toast.Show("对方好友已经到达上限");
        else
            Toast.Show(call.responseParam is { isUnknown: false, message: not "" and var why } ? why : "网络不稳定，请稍后再试。");
    }

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(Search, it =>
        {
            it.requestSuccEvent += _ => OnSearched(it.answer.Data);
            it.requestFailEvent += _ => OnSearched(null);
        });
        Scope.Listen(HttpUtils.Instance?.friendApplyAddRequest, static it => it.requestFailEvent += OnRefused);
        Scope.Listen(educationData, it => it.friendGetSuccAction += _ => reloadList());
        viewNode.searchNode.okBtn.Clicked.Add(StartSearch);
        viewNode.ownLabel.Text = LocalizedUtils.Format("我的玩家ID：{0}", educationData.accountData?.orderId ?? 0);
        Field.Prompt = LocalizedUtils.StringForKey("请输入9位数玩家ID");
        Field.FocusGained.Add(() => ProhibitAppQuit = true);
        Field.FocusLost.Add(() => ProhibitAppQuit = false);
        reloadInput();
    }

    private void StartSearch()
    {
        if (Search is not { status: not HttpStatus.Send } search)
            return;

        var text = Field.Text;
        if (text.Length == 0)
            Toast.Show("该玩家ID不存在，请确认是否填写有误（安卓与iOS的玩家ID无法互通噢）");
        else if (text.Length != Digits || !int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
            Toast.Show("请输入9位数玩家ID");
        else if (number == educationData.accountData?.orderId)
            Toast.Show("需要填写他人的玩家ID");
        else
            search.request(number);
        reloadInput();
    }

    private void OnSearched(FriendModel? found)
    {
        reloadInput();
        if (string.IsNullOrEmpty(found?.UserId))
        {
            Toast.Show("查询玩家失败");
            return;
        }

        list = [found];
        reloadList();
    }

    private void reloadInput() =>
        viewNode.searchNode.status.SelectedPage = Search?.status == HttpStatus.Send ? "connnect" : "input";

    private void reloadList()
    {
        viewNode.hintLabel.Visible = list.Count == 0;
        viewNode.list.Fill(list, (FriendApplyAddCellNode row, FriendModel found) => row.reload(educationData, found));
    }
}
