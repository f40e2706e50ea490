namespace Game.Modes;

/// <summary>The player chooses what the hero wears in a trial that lets him change nothing later.</summary>
// TODO: runs with choices - its window
public sealed class TrialSuitChooseWindow(BattleStageObject battleStageObject, Action callBack, Action backCallback) : WindowWithoutLayout
{
    public BattleStageObject battleStageObject { get; } = battleStageObject;

    /// <summary>He stays away.</summary>
    public Action backCallback { get; } = backCallback;

    protected override void Answer() => callBack();
}
