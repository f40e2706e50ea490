namespace Game.Events.HD;

// TODO: events
public partial class HDGemRewardData
{
    public string desc { get; init; } = "";
}
