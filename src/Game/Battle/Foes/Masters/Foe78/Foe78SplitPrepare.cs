namespace Game.Battle;

/// <summary>How a copy of the thief enters. It shows itself only while it stands.</summary>
public sealed class Foe78SplitPrepare : FoeSplitAwayPrepare
{
    protected override void Stand()
    {
        HideByState(false);
        base.Stand();
    }
}
