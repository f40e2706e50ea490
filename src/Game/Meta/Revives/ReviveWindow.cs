namespace Game.Meta;

// TODO: revives - the window
public sealed class ReviveWindow(ReviveObject reviveObj) : WindowWithoutLayout
{
    public ReviveObject reviveObj { get; } = reviveObj;

    protected override void Answer() => reviveObj.onCancelRevive();
}
