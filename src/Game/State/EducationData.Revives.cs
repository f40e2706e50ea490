namespace Game.State;

/// <summary>Other chances after a defeat.</summary>
// TODO: revives - how many are left today
public partial class EducationData
{
    /// <summary>Seconds that the player gets when he buys time.</summary>
    public float reviveAddTime { get; set; } = 30;
}
