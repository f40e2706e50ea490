using Messages;

namespace EducationUI;

/// <summary>Shows a banner for each raid and ruin by other players, one after another.</summary>
public partial class EducationNode
{
    private const int MostWaitingFriendMsgs = 10;
    private const int FriendMsgOrder = 1001;

    private readonly Queue<FriendMsgModel> msgModels = [];
    private readonly HashSet<int> msgIds = [];

    public FriendMsgTipsNode msgTipsNode { get; private set; } = null!;

    private void startFriendMsg()
    {
        msgTipsNode = (FriendMsgTipsNode)UIRoot.Instance.AddChild(FriendMsgTipsNode.CreateInstance()!);
        (msgTipsNode.SortingOrder, msgTipsNode.Visible, msgTipsNode.callback) = (FriendMsgOrder, false, displayNextMsgModel);
        msgTipsNode.Scope.Listen(mainData, it => it.getReplyMsgAction += addFriendMsg);
        Scope.Defer(msgTipsNode.Dispose);
    }

    private void addFriendMsg(FriendMsgModel model)
    {
        if (!msgIds.Add(model.MsgId) || msgModels.Count >= MostWaitingFriendMsgs)
            return;

        msgModels.Enqueue(model);
        displayNextMsgModel();
    }

    private void displayNextMsgModel()
    {
        if (!msgTipsNode.displayAnime && msgModels.TryDequeue(out var next))
            msgTipsNode.reload(this, next);
    }
}
