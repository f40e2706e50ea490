using TourUI;

namespace Game.Modes;

/// <summary>Lists the friend tasks that pay dice, when the player has none left.</summary>
public sealed class GetDiceWindow(Action? callback) : BattleWindow<GetDiceMainNode, GetDiceNode>
{
    private Action? onClose = callback;

    public override void CloseBtnEvent()
    {
        Interlocked.Exchange(ref onClose, null)?.Invoke();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.inviteBtn.Clicked.Add(educationNode.inviteByDeeplink);
        viewNode.taskList.Fill(
            educationData.friendData.taskList, (GetDiceTaskCellNode row, FriendTaskData task) => row.reload(educationNode, task));
    }
}
