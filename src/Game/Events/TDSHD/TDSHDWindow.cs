namespace Game.Events;

/// <summary>The event with the long trial: its entrance, and the abilities that the player learns between two attempts.</summary>
public sealed class TDSHDWindow : EventWindow
{
    private readonly TDSHDData data;

    public TDSHDWindow(TDSHDData data, string? tab = null) : base(data, tab)
    {
        this.data = data;
        AddPackages("TrialUI");
    }

    protected override string Rules => WithRun(data.config.Rules);

    protected override EventPage? MakePage(string module) => module switch
    {
        _ when data.trialDataRoot?.curTrialData == null => null,
        HDModule.Trial => TDSHDUI.TDSHDTrialNode.CreateInstance(),
        HDModule.Ability => TDSHDUI.TDSHDAbilityNode.CreateInstance(),
        _ => null,
    };
}
