namespace Game.Events;

/// <summary>An event with a ranked trial: the trial's entrance, its packs, and the shop for its points.</summary>
public sealed class TrialHDWindow : EventWindow
{
    private readonly TrialHDData data;

    public TrialHDWindow(TrialHDData data, string? tab = null) : base(data, tab)
    {
        this.data = data;
        AddPackages("TrialUI", "HDUI");
    }

    protected override string Rules => WithRun(data.config.Rules);

    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Trial => data.trialData == null ? null : TrialHDUI.TrialHDTrialNode.CreateInstance(),
        HDModule.Store => StorePage(data.config.packList),
        HDModule.Reward => HDUI.HDRewardNode.CreateInstance(),
        _ => null,
    };

    /// <summary>Plays an additional effect when the first event's window opens.</summary>
    protected override void DoShowAnimation()
    {
        base.DoShowAnimation();
        if (data.id == 1)
            UIEffect.Play("eft_ui_22", viewNode.pageArea, viewNode.pageArea.Size * new Vector2(0.5f, 0.25f), scale: 2);
    }
}
