namespace Game.Meta;

/// <summary>Any node that a reward window should show among the rewards.</summary>
public sealed class RewardMiscData
{
    public UIObject? instance { get; set; }

    public string? name { get; set; }

    /// <summary>Called with the cell that shows the node.</summary>
    public Action<UIComponent>? callback { get; set; }
}
