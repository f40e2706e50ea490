using SignInUI;

namespace Game.Events;

/// <summary>The calendar in the middle of a month, and its two small windows.</summary>
public sealed class SignInPreview : PlayerPreview
{
    public SignInPreview() : base(SamplePlayer.Late, "2027-03-17T09:00")
    {
        SignInWindow window = null!;
        Open("the month", () => window = new SignInWindow());
        Step("a later chest", () => window.showRewardMask((SignInCellNode)window.viewNode.list.GetItem(20)!));
        Open("a missed day", () => new SignInCompleteWindow(Hub.signInDataRoot!.currData!.rewards[6], static () => { }));
        Open("the pass", () => new SignInPurchaseWindow());
    }
}
