namespace Game.State;

/// <summary>Other chances after a defeat.</summary>
// TODO: revives - how many are left today
public partial class EducationData
{
    private readonly ReviveData noRevives = new();

    public UnlockSystemData? reviveUnlockSystemData => unlockSystemDataRoot.reviveUnlockData;

    public ReviveData reviveData => ReviveDataHandler.Instance.dataRoot ?? noRevives;

    /// <summary>Seconds that the player gets when he buys time.</summary>
    public float reviveAddTime { get; set; } = 30;
}
