namespace Game.Meta;

/// <summary>Anything that a window of rewards shall show among them.</summary>
public sealed class RewardMiscData
{
    public UIObject? instance { get; set; }

    public string? name { get; set; }

    /// <summary>Gets the cell that it stands in.</summary>
    public Action<UIComponent>? callback { get; set; }
}
